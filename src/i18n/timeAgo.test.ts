/*
 * Checks three days' distance in words, and that French, without its own table, reads Italian.
 */
import { translation } from './index';
import { timeAgo } from './timeAgo';

test.each([
  ['it', '3 giorni fa'],
  ['en', '3 days ago'],
  ['fr', '3 giorni fa'],
])('in the language %s it was %s', async (code, words) => {
  await translation.changeLanguage(code);
  expect(timeAgo('2025-03-02T10:00:00Z', Date.parse('2025-03-05T10:00:00Z'))).toBe(words);
});
