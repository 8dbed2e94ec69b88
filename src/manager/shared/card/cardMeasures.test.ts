/*
 * Pins down sizes at full and at half width, and the room a price needs.
 */
import { cardMeasures } from './cardMeasures';

test('a small card keeps its texts legible', () => {
  expect(cardMeasures(230)).toMatchObject({ scale: 1, legible: 1, height: 315 });
  expect(cardMeasures(115)).toMatchObject({ scale: 0.5, legible: 0.6, height: 157.5 });
});

test('a longer price gets a wider ribbon', () => {
  // Both sides of each new digit: one digit takes 40, every further one 20 more.
  const widths = [9, 10, 99, 100, 999, 1000].map((price) => cardMeasures(230, price).priceWidth);
  expect(widths).toEqual([40, 60, 60, 80, 80, 100]);
  expect(cardMeasures(230, 100).ribbonWidth).toBe(110);
});
