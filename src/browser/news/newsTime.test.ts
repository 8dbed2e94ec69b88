import { newsTime } from './newsTime';

test.each([
  ['2026-01-10T10:00:00', 10],
  ['2026-01-10 10:00:00.250', 10],
  ['2026-01-10T10:00:00.000Z', 10],
  ['2026-01-10T10:00:00+02:00', 8],
])('%s is %i o’clock UTC', (time, hour) => {
  expect(newsTime(time).getUTCHours()).toBe(hour);
});
