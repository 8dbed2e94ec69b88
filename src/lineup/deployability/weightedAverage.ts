/** Values without data, absent or not-a-number, are left out with their weights; without any left there is none. */
export function weightedAverage(
  values: readonly (number | null | undefined)[],
  weights: readonly number[],
): number {
  let sum = 0;
  let total = 0;
  weights.forEach((weight, place) => {
    const value = values[place] ?? Number.NaN;
    if (Number.isNaN(value)) return;
    sum += value * weight;
    total += weight;
  });
  return sum / total;
}
