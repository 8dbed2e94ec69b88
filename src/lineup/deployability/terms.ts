import type { ClassicRole } from '@/store/records/players';
import type { DeployabilityInput } from '@/store/records/seasons';
import { calculateBalancedValue, getBalancedValueAttackDefense } from './balance';
import { weightedAverage } from './weightedAverage';

export type Term = number | undefined;
type Weights = readonly [mv: number, fmv: number];

/** What an average term, a comparison and a chance to start must reach to speak for a player. */
export const NEUTRAL = 0.66;

const seasonWeights: Readonly<Record<ClassicRole, Weights>> = {
  P: [0.5, 0.5],
  D: [0.5, 0.5],
  C: [0.4, 0.6],
  A: [0.3, 0.7],
};

export const comparisonWeights = {
  attackDefenseGeneral: 0.15,
  attackDefenseLast5: 0.15,
  attackDefenseLevels: 0.15,
  balanceWinLoss: 0.15,
  levelsComparisonStatic: 0.4,
};

/** A player without any match day has no count of ratings: it is neither 0 nor few nor many. */
export const votesOf = ({ numberOfVotes }: DeployabilityInput) => numberOfVotes ?? Number.NaN;

/** What a score is made of, each from 0 to 1. */
export function termsOf(input: DeployabilityInput) {
  const { role, original, teamValues, opponentValues } = input;
  const general = averageTerm(original.mv, original.fmv, input.mv, input.fmv, seasonWeights[role]);
  const last5 = averageTerm(original.mv_5, original.fmv_5, input.mv_5, input.fmv_5);
  const layer = averageTerm(original.mv_layer, original.fmv_layer, input.mv_layer, input.fmv_layer);

  const compare = (kind: Parameters<typeof getBalancedValueAttackDefense>[1]) =>
    getBalancedValueAttackDefense(role, kind, teamValues, opponentValues);
  const comparisons = {
    attackDefenseGeneral: compare('general'),
    attackDefenseLast5: compare('last_5'),
    attackDefenseLevels: compare('layer'),
    balanceWinLoss: calculateBalancedValue(teamValues?.winLoss, opponentValues?.winLoss, 0.33, 0.9),
    levelsComparisonStatic: input.levelsComparisonStatic,
  };

  return {
    general,
    last5,
    layer,
    ...comparisons,
    averages: averagesComponent(input, general, last5, layer),
    comparison: comparisonComponent(input, comparisons),
    starting: startingComponent(input),
  };
}

export type Terms = ReturnType<typeof termsOf>;

/** Of the two averages those count that exist as they are: the shares of absent ones say "poor". */
function averageTerm(
  rawMv: number | null | undefined,
  rawFmv: number | null | undefined,
  mv: Term,
  fmv: Term,
  weights: Weights = [0.5, 0.5],
): Term {
  if (!rawMv && !rawFmv) return undefined;
  const value = rawMv && rawFmv ? weightedAverage([mv, fmv], weights) : rawMv ? mv : fmv;
  return value === undefined ? undefined : Math.min(1, Math.max(0.45, value));
}

function averagesComponent(input: DeployabilityInput, general: Term, last5: Term, layer: Term): Term {
  const votes = votesOf(input);
  const terms = [
    general,
    votes < 3 ? undefined : last5,
    input.numberOfGamesPerLayer < 3 ? undefined : layer,
    input.role !== 'P' || votes === 0 ? undefined : input.cleanSheets,
  ];
  if (terms.every((term) => term === undefined)) return undefined;
  const component = weightedAverage(terms, [0.45, 0.45, 0.1, 0.5]);
  return input.limitMedie ? Math.min(0.7, component) : component;
}

function comparisonComponent(
  { teamValues, opponentValues }: DeployabilityInput,
  comparisons: Record<keyof typeof comparisonWeights, number>,
): number {
  const haveBothMetSuch = [teamValues, opponentValues].every((club) => (club?.layerMatchesLayer ?? 0) > 1);
  // In the order of the weights.
  const terms = [
    comparisons.attackDefenseGeneral,
    comparisons.attackDefenseLast5,
    haveBothMetSuch ? undefined : comparisons.attackDefenseLevels,
    comparisons.balanceWinLoss,
    comparisons.levelsComparisonStatic,
  ];
  return weightedAverage(terms, Object.values(comparisonWeights));
}

function startingComponent(input: DeployabilityInput): number {
  if (!input.probabiliAvailable || input.isTitolare) return 1;
  const wasSeldomFit = input.availableInLast5 !== undefined && input.availableInLast5 < 3;
  return weightedAverage(
    [
      input.titolarita,
      wasSeldomFit ? undefined : input.votesInLast5,
      input.availableInAllMatches ? input.votesInAllMatches : undefined,
    ],
    [0.2, 0.4, 0.4],
  );
}

/** A likely starter is judged by his averages and the match alone. */
export function startingWeight(starting: number): number {
  if (starting < 0.4) return 1;
  return starting < NEUTRAL ? 0.5 : 0;
}
