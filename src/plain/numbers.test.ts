import { normalize, roundTo } from './numbers';

test.each<[Parameters<typeof normalize>, number | undefined]>([
  [[70, 50, 95, 2], 0.44],
  [[5, 5, 5, 2], 0],
  [[5, 5, 5, 2, 0.33, 1], 0],
  [[7, 4, 6, 2], 1],
  [[3, 4, 6, 2, 0.33, 1], 0.33],
  [[2, 10, 0, 1], 0.8],
  [[5, 0, 10, 1, 0.8], 0.5],
  [[null, 4, 8, 2, 0.33, 1], 0.33],
  [[5, undefined, 8, 2], undefined],
])('normalize of %j is %d', (args, expected) => {
  expect(normalize(...args)).toBe(expected);
});

test.each([
  [0.125, 0.13],
  [-0.125, -0.13],
  [6.125, 6.13],
  [1.005, 1],
  [2.675, 2.67],
])('%d has the two decimals %d', (value, rounded) => {
  expect(roundTo(value, 2)).toBe(rounded);
});

test('rounding agrees with the decimal digits of every quotient', () => {
  const quotients = Array.from({ length: 40_000 }, (_, index) => ((index % 1000) - 200) / ((index % 39) + 1));
  const wrong = [0, 1, 2, 3].flatMap((decimals) =>
    quotients.filter((value) => roundTo(value, decimals) !== Number(value.toFixed(decimals))),
  );
  expect(wrong).toEqual([]);
});
