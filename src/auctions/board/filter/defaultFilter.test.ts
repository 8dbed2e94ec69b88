/*
 * Checks where the default range ends, for starts late in the evening, in local time.
 */
import { defaultFilter } from './defaultFilter';

test.each([
  ['2025-08-20', '2025-11-04'],
  // February has no 31st.
  ['2025-12-31', '2026-03-15'],
])('a board filtered on %s looks ahead until %s', (dateFrom, dateTo) => {
  expect(defaultFilter(new Date(`${dateFrom}T23:30`))).toMatchObject({ dateFrom, dateTo });
});
