/*
 * Checks words after spaces and hyphens, an accented letter, inner capitals, a double space and
 * empty text.
 */
import { capitalizeFirstLetter } from './capitalizeFirstLetter';

test.each([
  ['de paul-rossi', 'De Paul-Rossi'],
  ['élan  McTest', 'Élan  McTest'],
  ['', ''],
])('capitalizeFirstLetter: "%s" gives "%s"', (text, expected) => {
  expect(capitalizeFirstLetter(text)).toBe(expected);
});
