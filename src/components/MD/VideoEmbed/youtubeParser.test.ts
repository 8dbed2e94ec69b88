/*
 * Checks which id is read from each form of link, and that links without one give false.
 */
import { youtubeParser } from './youtubeParser';

// In `list=v=no&v=vGh12_kL9aQ` the first `v=` belongs to another parameter's value; only one at
// the start or after `&` counts.
test.each([
  ['https://www.youtube.com/watch?v=abc123&t=10', 'abc123'],
  ['https://www.youtube.com/watch?feature=share&v=abc123#later', 'abc123'],
  ['https://www.youtube.com/watch?list=v=no&v=vGh12_kL9aQ', 'vGh12_kL9aQ'],
  ['https://youtu.be/vAbCdEfGhIj?t=5', 'vAbCdEfGhIj'],
  ['https://www.youtube.com/embed/vGh12_kL9aQ', 'vGh12_kL9aQ'],
  ['https://www.youtube.com/v/abc123&hl=it', 'abc123'],
  ['https://www.youtube.com/shorts/abc123/', 'abc123'],
  ['https://www.youtube.com/shorts/kLm9_xQ2pZv/?feature=share', 'kLm9_xQ2pZv'],
  ['https://www.youtube.com/watch?v=', false],
  ['https://www.youtube.com/watch?list=abc', false],
  ['https://example.com/abc123', false],
  [undefined, false],
])('%s leads to %s', (link, id) => {
  expect(youtubeParser(link)).toBe(id);
});
