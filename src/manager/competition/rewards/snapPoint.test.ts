import { snapPoint } from './snapPoint';

test.each([
  ['a short drag brings the card back', 100, 0, 0],
  ['a long one takes it away', 210, 0, 400],
  ['so does a short and quick one', -60, -1200, -400],
  ['one that turns round at the end brings it back', 210, -600, 0],
])('%s', (_, offset, velocity, end) => {
  expect(snapPoint(offset, velocity, [-400, 0, 400])).toBe(end);
});
