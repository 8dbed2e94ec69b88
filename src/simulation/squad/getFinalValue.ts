/*
 * Turns a squad's indices, held at 20 points to the star, into one figure in stars. The role
 * ratings are averaged by weight, then four of the total indices each shift that average through a
 * step table of their own. An index without a count shifts nothing.
 */
import { weightedAverage } from '@/lineup/deployability/weightedAverage';
import type { RuleSet } from '@/store/records/players';
import type { IndexCell, Indici } from './Indici';

/** Stars that a squad loses or wins, for every index below so many stars. */
type Steps = readonly (readonly [below: number, adjustment: number])[];

const startingSteps: Steps = [
  [2, -1.5],
  [3, -1],
  [4, -0.5],
];
const reliabilitySteps: Steps = [
  [1.5, -1.5],
  [2.5, -1],
  [3.5, -0.5],
];
const fitnessSteps: Steps = [
  [1.5, -0.75],
  [2.5, -0.5],
  [3.5, -0.25],
];
const bonusSteps: Steps = [
  [1, -0.75],
  [2, -0.5],
  [3, -0.25],
  [4, 0],
  [4.5, 0.25],
  [Number.POSITIVE_INFINITY, 0.5],
];

function adjust({ val, count }: IndexCell, steps: Steps): number {
  if (!count) return 0;
  // The first bound above the index wins, so the steps must rise. An index of 50 is 2.5 stars: in
  // `reliabilitySteps` it is not below 2.5, goes on to 3.5 and costs 0.5.
  return steps.find(([below]) => val / 20 < below)?.[1] ?? 0;
}

/** A squad's worth in stars, from 0.5; undefined while nobody in it is rated. */
export function getFinalValue(indici: Indici | undefined, type: RuleSet): number | undefined {
  if (!indici) return undefined;
  const { P, D, C, T, A, tot } = indici;
  const roles = [P.rating, D.rating, C.rating, T.rating, A.rating];
  const weights = [0.4, 0.3, 0.6, type === 'mantra' ? 0.7 : 0, 1];
  const average = weightedAverage(
    roles.map(({ val, count }) => (count ? val : undefined)),
    weights,
  );
  if (Number.isNaN(average)) return undefined;
  const stars =
    average / 20 +
    adjust(tot.tit, startingSteps) +
    adjust(tot.aff, reliabilitySteps) +
    adjust(tot.inf, fitnessSteps) +
    adjust(tot.bonus, bonusSteps);
  return Math.max(stars, 0.5);
}
