import type { RoleGroup } from '@/store/records/strategies';

const sumOf = (stars: readonly number[]) => stars.reduce((sum, star) => sum + star, 0);

/** Four good starters are worth more than their average, and fewer than four are worth less. */
function rateLine(stars: readonly number[], excellent: number): number {
  const starters = stars.slice(0, 4);
  const sum = sumOf(starters);
  const average = sum / starters.length;
  if (starters.length < 4) return average - 1;
  if (sum > excellent) return average + 0.5;
  if (sum >= 14) return average;
  if (sum >= 13) return average - 0.5;
  if (sum >= 12) return average - 1;
  return average - 1.5;
}

function rateAttack(stars: readonly number[]): number {
  const starters = stars.slice(0, 3);
  const [first = 0, second, third] = starters;
  let extra = first > 4.5 ? 0.5 : Math.min(first - 4, 0);
  if (second !== undefined) extra += Math.max(second - 4, 0) + Math.min(second - 3.5, 0);
  if (third !== undefined) extra += third - 3;
  extra = Math.max(extra, -1.5);
  if (starters.length < 3) extra -= 1;
  extra = Math.min(extra, 0.5);
  // Whoever fills the bench with the cheapest has put his credits into the starters.
  const bench = stars.slice(3);
  if (bench.length && sumOf(bench) / bench.length <= 1.5) extra += 0.5;
  return sumOf(starters) / starters.length + extra;
}

function rateStars(group: RoleGroup, stars: readonly number[]): number {
  switch (group) {
    case 'D':
      return rateLine(stars, 16);
    case 'C':
      return rateLine(stars, 15);
    case 'A':
      return rateAttack(stars);
    default:
      return stars[0] ?? 0;
  }
}

/** Of one role's players, given by their stars, the best first. */
export const calculateRating = (group: RoleGroup, stars: readonly number[]) =>
  Math.max(rateStars(group, stars), 0.5) * 20;
