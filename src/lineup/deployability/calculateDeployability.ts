import type { DeployabilityReason, DeployabilityScore } from '@/players/table/PlayerTableRow';
import type { ClassicRole } from '@/store/records/players';
import type { DeployabilityInput } from '@/store/records/seasons';
import { calculateBalancedValue, getBalancedValueAttackDefense } from './balance';
import { playerToBoost } from './seasonPlayers';
import { weightedAverage } from './weightedAverage';

type Term = number | undefined;
type Weights = readonly [mv: number, fmv: number];

/** What an average term, a comparison and a chance to start must reach to speak for a player. */
const NEUTRAL = 0.66;

/** The most that somebody with none, one or two ratings on the last five match days can reach. */
const capsByVotes = [0.65, 0.7, 0.75];

const seasonWeights: Readonly<Record<ClassicRole, Weights>> = {
  P: [0.5, 0.5],
  D: [0.5, 0.5],
  C: [0.4, 0.6],
  A: [0.3, 0.7],
};

const comparisonWeights = {
  attackDefenseGeneral: 0.15,
  attackDefenseLast5: 0.15,
  attackDefenseLevels: 0.15,
  balanceWinLoss: 0.15,
  levelsComparisonStatic: 0.4,
};

/** How much it pays to field a player on the next match day, and why. 0 for whoever cannot play. */
export function calculateDeployability(input: DeployabilityInput | undefined): DeployabilityScore | 0 {
  if (!input?.isAvailable) return 0;
  const terms = termsOf(input);
  const result = resultOf(input, terms);
  return {
    value: Number.isNaN(result) ? '0.0' : (result * 10).toFixed(1),
    subValues: [...weighedReasons(input, terms), ...steps(input, terms, result), ...traits(input)],
  };
}

/** A player without any match day has no count of ratings: it is neither 0 nor few nor many. */
const votesOf = ({ numberOfVotes }: DeployabilityInput) => numberOfVotes ?? Number.NaN;

function termsOf(input: DeployabilityInput) {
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

type Terms = ReturnType<typeof termsOf>;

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
  const matchesOfBoth = [teamValues, opponentValues].map((club) => club?.layerMatchesLayer ?? 0);
  const counted = matchesOfBoth.every((matches) => matches > 1)
    ? { ...comparisons, attackDefenseLevels: undefined }
    : comparisons;
  const names = Object.keys(comparisonWeights) as (keyof typeof comparisonWeights)[];
  return weightedAverage(
    names.map((name) => counted[name]),
    names.map((name) => comparisonWeights[name]),
  );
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
function startingWeight(starting: number): number {
  if (starting < 0.4) return 1;
  return starting < NEUTRAL ? 0.5 : 0;
}

function resultOf(input: DeployabilityInput, { averages, comparison, starting }: Terms): number {
  const base = weightedAverage([averages, comparison, starting], [0.5, 0.4, startingWeight(starting)]);
  const modified = modifiersOf(input).reduce((sum, modifier) => sum + modifier, base);
  const inRange = modified < 0 ? 0.01 : Math.min(1, modified);
  const boosted = Math.max(inRange, playerToBoost[input.name] ?? 0);
  return Math.min(boosted, capsByVotes[votesOf(input)] ?? 1);
}

function modifiersOf(input: DeployabilityInput): number[] {
  const { role, perc_match_over_6 = 0, perc_match_with_bonus = 0 } = input;
  const isSteady = role === 'D' && perc_match_over_6 > 80;
  return [
    input.isAttaccante ? 0.03 : input.isAla ? 0.02 : input.isTrequartista ? 0.01 : 0,
    input.isRigorista ? 0.03 : 0,
    input.isTantiCartellini ? -0.02 : 0,
    isSteady ? 0.03 : 0,
    bringsBonuses(role, perc_match_with_bonus) ? 0.03 : 0,
    input.wasInjured ? -0.1 : 0,
  ];
}

const bringsBonuses = (role: ClassicRole, percentage = 0) =>
  (role === 'A' || role === 'C') && percentage > 40;

/** The terms from the highest to the lowest, those without a value first. */
function weighedReasons(input: DeployabilityInput, terms: Terms): DeployabilityReason[] {
  const { role, myTeam, opponentTeam, opponentTeamLevel: opponentLevel, cleanSheets } = input;
  const { general, layer, last5, starting } = terms;
  const clubs = { myTeam, opponentTeam };
  const votes = votesOf(input);

  function reason(
    name: string,
    value: Term,
    factor: number,
    specific: DeployabilityReason['specific'],
  ): DeployabilityReason {
    const weight = ((value ?? Number.NaN) - NEUTRAL) * factor;
    return { type: 'normal', name, value, specific: { ...specific, weight } };
  }
  const comparison = (name: keyof typeof comparisonWeights, specific: DeployabilityReason['specific']) =>
    reason(name, terms[name], comparisonWeights[name] * 0.4, specific);

  const reasons = [
    reason('generalMedie', general, 0.45 * 0.5, { value: general, mv: input.mv, fmv: input.fmv }),
    reason('layerMedie', layer, 0.1 * 0.5, {
      value: layer,
      mv: input.mv_layer,
      fmv: input.fmv_layer,
      opponentLevel,
    }),
    comparison('attackDefenseGeneral', { role, ...clubs }),
    comparison('attackDefenseLast5', { role, ...clubs }),
    comparison('attackDefenseLevels', { role, ...clubs, value: terms.attackDefenseLevels, opponentLevel }),
    comparison('balanceWinLoss', clubs),
    votes > 2 && reason('last5Medie', last5, 0.45 * 0.5, { value: last5, mv: input.mv_5, fmv: input.fmv_5 }),
    role === 'P' && votes > 0 && reason('cleanSheets', cleanSheets, 0.5 * 0.5, { value: cleanSheets }),
    starting < NEUTRAL && reason('titolarita', starting, startingWeight(starting), { value: starting }),
    // Clubs of one tier.
    terms.levelsComparisonStatic !== 0.67 &&
      comparison('levelsComparisonStatic', { value: terms.levelsComparisonStatic }),
  ].filter((entry) => entry !== false);
  const place = ({ value = Number.NaN }: DeployabilityReason) => (Number.isNaN(value) ? 2 : value);
  return reasons.sort((one, other) => place(other) - place(one));
}

/** How the score came about, for whoever looks into it. */
function steps(input: DeployabilityInput, terms: Terms, result: number): DeployabilityReason[] {
  const { averages, comparison, starting } = terms;
  const named: [name: string, value: Term][] = [
    ['***** MEDIE VALUE', averages],
    ['General Medie', terms.general],
    ['Layer Medie', terms.layer],
    ['clean sheet', input.cleanSheets],
    ['***** COMPARISON BETWEEN TEAMS', comparison],
    ['attackDefenseGeneral', terms.attackDefenseGeneral],
    ['attackDefenseLast5', terms.attackDefenseLast5],
    ['attackDefenseLevels', terms.attackDefenseLevels],
    ['Levels Comparison Static', terms.levelsComparisonStatic],
    ['Balanced Win Loss', terms.balanceWinLoss],
    ['***** TITOLARITA', starting],
    ['Testate', input.titolarita],
    ['Votes Last 5', input.votesInLast5],
    ['Votes In All Matches', input.votesInAllMatches],
    ['*********', undefined],
    ['MEDIE VALUE', averages],
    ['COMPARISON BETWEEN TEAMS', comparison],
    ['TITOLARITA', starting],
    ['teamLevelStaticValue', input.team_level_static],
    ['Result', result],
  ];
  return named.map(([name, value]) => ({ type: 'prov', name, value }));
}

function traits(input: DeployabilityInput): DeployabilityReason[] {
  const { role, perc_match_over_6 = 0, perc_match_with_bonus } = input;
  const isOffensive = input.isAttaccante || input.isAla || input.isTrequartista;
  const named: [has: boolean, type: DeployabilityReason['type'], name: string][] = [
    [isOffensive, 'fixed', 'offensivo'],
    [input.isRigorista, 'fixed', 'rigorista'],
    [input.isTantiCartellini, 'fixed-negative', 'tantiCartellini'],
    [input.wasInjured, 'fixed-negative', 'wasInjured'],
    [role === 'D' && perc_match_over_6 > 90, 'fixed', 'dif_costante'],
    [bringsBonuses(role, perc_match_with_bonus), 'fixed', 'att_costante'],
  ];
  return named.flatMap(([has, type, name]) => (has ? { type, name } : []));
}
