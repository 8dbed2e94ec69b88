/*
 * Checks a player's score and the reasons given with it, starting from one well-rated defender and
 * changing a few of his figures per case. A helper runs calculateDeployability on the changed
 * input and hands back the printed value with lookups into its sub-values: the steps of the sum,
 * the reasons and the traits. A table pins the printed value for small changes. The tests after it
 * look at the range, at terms that drop out, at the chance to start, at goalkeepers and at the
 * order of the entries.
 */
import type { DeployabilityInput, TeamStrength } from '@/store/records/seasons';
import { calculateDeployability } from './calculateDeployability';
import { playerToBoost } from './seasonPlayers';

/**
 * Taken from the season's table, so a new season needs no change here as long as the first name in
 * it is lifted to 0.65 or more; with less, the row without ratings would not reach its cap of 6.5.
 */
const [boosted = ''] = Object.keys(playerToBoost);
const least = playerToBoost[boosted] ?? 0;

const averages = { mv: 1, fmv: 1, mv_5: 1, fmv_5: 1, mv_layer: 1, fmv_layer: 1 };

/** A defender who has played well against an opponent like his own club, and whose club has told nothing yet. */
const solid: DeployabilityInput = {
  ...{ player_id: 'a', name: 'QUALCUNO', role: 'D', isAvailable: true, probabiliAvailable: false },
  ...{ isTitolare: false, titolarita: 0, ...averages, original: averages, numberOfGamesPerLayer: 3 },
  ...{
    numberOfVotes: 5,
    availableInLast5: 5,
    availableInAllMatches: 20,
    votesInLast5: 1,
    votesInAllMatches: 1,
  },
  ...{
    limitMedie: false,
    isTantiCartellini: false,
    isAttaccante: false,
    isAla: false,
    isTrequartista: false,
  },
  ...{ isRigorista: false, wasInjured: false, team_level_static: 0.6, levelsComparisonStatic: 0.67 },
};

/**
 * Has to stand before the table of cases: noClubs reads it and is called while that table is
 * built.
 */
const strength: TeamStrength = {
  ...{ attack: 0.5, defense: 0.5, attack_5: 0.5, defense_5: 0.5, winLoss: 0.5 },
  ...{ attackLayer: 1, defenseLayer: 1, layerMatchesLayer: 2 },
};

function scoreOf(change: Partial<DeployabilityInput>) {
  // Spreading makes a new object on each call, so the score remembered per input object cannot
  // pass from one case to the next.
  const score = calculateDeployability({ ...solid, ...change });
  if (score === 0) throw new Error('He cannot play');
  const { value, subValues } = score;
  const step = (name: string) =>
    subValues.find((entry) => entry.type === 'prov' && entry.name === name)?.value;
  // Hands back the whole entry, as some cases read its weight, and undefined where weighedReasons
  // left it out.
  const reason = (name: string) => subValues.find((entry) => entry.type === 'normal' && entry.name === name);
  const traits = subValues.filter(({ type }) => type.startsWith('fixed')).map(({ name }) => name);
  return { value, subValues, step, reason, traits };
}

test('whoever cannot play has no score', () => {
  expect(calculateDeployability(undefined)).toBe(0);
  expect(calculateDeployability({ ...solid, isAvailable: false })).toBe(0);
});

// Averages of 1 weigh 0.5; clubs alike give 0.4 * (0.6 * 0.61 + 0.4 * 0.67), all over 0.9.
const weak = { ...averages, mv: 0.33, fmv: 0.33, mv_5: 0.33, fmv_5: 0.33, mv_layer: 0.33, fmv_layer: 0.33 };
/**
 * For `solid` the chance to start has no weight, hence the division by 0.9. Here it is 0 and pulls
 * the sum down as a third term with a weight of 1 would: 0.7536 / 1.9 = 0.397.
 */
const unlikely = { probabiliAvailable: true, votesInLast5: 0, votesInAllMatches: 0 };

// The unchanged case is (0.5 + 0.4 * 0.634) / 0.9 = 0.837, so a bonus of 0.03 prints 8.7 and an
// injury, at -0.1, prints 7.4. The midfielder who is both forward and winger gets 0.03 and not
// 0.05, since modifiersOf stops at the first place that holds. 80.1 and 40.1 lie just over limits
// that are exclusive. The boosted player without ratings ends at 6.5 because the cap comes after
// the boost.
test.each<[string, string, Partial<DeployabilityInput>]>([
  ['averages and the match', '8.4', {}],
  ['poor averages, which count 0.45', '5.3', weak],
  ['averages of whom nobody rates often', '6.7', { limitMedie: true }],
  ['the match alone', '6.3', { original: {} }],
  ['an unlikely starter, who loses half', '4.0', unlikely],
  ['a starter whatever his ratings say', '8.4', { ...unlikely, isTitolare: true }],
  ['no ratings lately', '6.5', { numberOfVotes: 0 }],
  ['one rating lately', '7.0', { numberOfVotes: 1 }],
  ['two ratings lately', '7.5', { numberOfVotes: 2 }],
  ['no match day at all', '8.4', { numberOfVotes: undefined, availableInLast5: undefined }],
  ['one of the boosted', (10 * least).toFixed(1), { ...weak, name: boosted }],
  ['one of the boosted without ratings', '6.5', { ...weak, name: boosted, numberOfVotes: 0 }],
  ['a steady defender', '8.7', { perc_match_over_6: 80.1 }],
  ['a defender with bonuses', '8.4', { perc_match_with_bonus: 90 }],
  ['a forward with bonuses', '8.7', { role: 'A', perc_match_with_bonus: 40.1 }],
  ['a midfielder who plays forward and on the wing', '8.7', { role: 'C', isAttaccante: true, isAla: true }],
  ['a penalty taker', '8.7', { isRigorista: true }],
  ['a rough one', '8.2', { isTantiCartellini: true }],
  ['somebody back from an injury', '7.4', { wasInjured: true }],
  [
    'figures that are all not-a-number',
    '0.0',
    { original: {}, levelsComparisonStatic: Number.NaN, ...noClubs() },
  ],
])('%s: %s', (_, value, change) => {
  expect(scoreOf(change).value).toBe(value);
});

/**
 * NaN and not an absent figure, because calculateBalancedValue counts an absent one as 0, and two
 * clubs without figures would still compare at 0.61. It is a function declaration so that the
 * table above can call it.
 */
function noClubs(): Partial<DeployabilityInput> {
  const unknown = { ...strength, attack: Number.NaN, defense: Number.NaN, winLoss: Number.NaN };
  const clubs = { ...unknown, attack_5: Number.NaN, defense_5: Number.NaN, attackLayer: Number.NaN };
  return { teamValues: { ...clubs, defenseLayer: Number.NaN }, opponentValues: clubs };
}

test('the score stays within its range', () => {
  const best = { ...strength, attack: 1, attack_5: 1, winLoss: 1 };
  const worst = { ...strength, defense: 0, defense_5: 0, winLoss: 0, defenseLayer: 0 };
  const star = {
    role: 'A',
    isRigorista: true,
    perc_match_with_bonus: 50,
    levelsComparisonStatic: 1,
  } as const;
  // Penalties and matches with a bonus add 0.03 each to a sum that is cut at 1.
  expect(scoreOf({ ...star, teamValues: best, opponentValues: worst }).value).toBe('10.0');
  // The injury takes the sum below 0, which becomes 0.01 and prints 0.1. The level of 0 keeps the
  // sum a number; NaN would print 0.0.
  const hopeless = { ...unlikely, ...noClubs(), original: {}, wasInjured: true };
  expect(scoreOf({ ...hopeless, levelsComparisonStatic: 0 }).value).toBe('0.1');
});

test('a term drops out of the score, not out of the reasons', () => {
  const [few, many] = [{ ...strength, layerMatchesLayer: 1 }, strength];
  const compare = (opponentValues: TeamStrength) =>
    scoreOf({ teamValues: { ...strength, defenseLayer: 0 }, opponentValues });
  // A defenseLayer of 0 against an attackLayer of 1 is (0 - 1 + 1) / 2 = 0, the low end of 0.33.
  // With layerMatchesLayer at 2 for the opponent the term leaves the sum and its 0.15 leaves the
  // divisor, which gives 0.638; at 1 it counts and gives 0.592.
  const dropped = compare(many);
  expect(dropped.reason('attackDefenseLevels')).toMatchObject({ value: 0.33 });
  expect(dropped.step('***** COMPARISON BETWEEN TEAMS')).toBeCloseTo((0.45 * 0.61 + 0.4 * 0.67) / 0.85);
  expect(compare(few).step('***** COMPARISON BETWEEN TEAMS')).toBeCloseTo(
    0.45 * 0.61 + 0.15 * 0.33 + 0.4 * 0.67,
  );
  // With two games against the tier the 0.5 leaves the averages, which stay at 1, but it is still
  // listed as a reason.
  const seldomMet = scoreOf({ numberOfGamesPerLayer: 2, mv_layer: 0.5, fmv_layer: 0.5 });
  expect([seldomMet.step('MEDIE VALUE'), seldomMet.reason('layerMedie')?.value]).toEqual([1, 0.5]);
});

test('the chance to start counts from what is known', () => {
  const shares = { titolarita: 0.2, votesInLast5: 0.4, votesInAllMatches: 0.5, probabiliAvailable: true };
  // All three shares count: 0.2 * 0.2 + 0.4 * 0.4 + 0.4 * 0.5 = 0.4.
  const doubtful = scoreOf({ ...shares, availableInLast5: 3, availableInAllMatches: 10 });
  expect(doubtful.step('TITOLARITA')).toBeCloseTo(0.4);
  expect(doubtful.reason('titolarita')?.specific?.weight).toBeCloseTo(-0.13);
  const starting = (change: Partial<DeployabilityInput>) =>
    scoreOf({ ...shares, ...change }).step('TITOLARITA');
  expect(starting({ availableInLast5: 2 })).toBeCloseTo((0.2 * 0.2 + 0.4 * 0.5) / 0.6);
  // The season's share of 0.5 no longer counts, while the recent 0 does, so 0.04 / 0.6 is left.
  const newcomer = { votesInLast5: 0, availableInLast5: undefined, availableInAllMatches: undefined };
  expect(starting(newcomer)).toBeCloseTo((0.2 * 0.2) / 0.6);
  expect(scoreOf({ ...shares, isTitolare: true }).reason('titolarita')).toBeUndefined();
});

test('clean sheets count for goalkeepers with ratings', () => {
  const keeper = { role: 'P', cleanSheets: 0.33 } as const;
  const averagesOf = (change: Partial<DeployabilityInput>) =>
    scoreOf({ ...keeper, ...change }).step('MEDIE VALUE');
  // Clean sheets weigh half as much as the averages of 1 beside them: 1.165 / 1.5 = 0.777.
  expect(averagesOf({})).toBeCloseTo((1 + 0.5 * 0.33) / 1.5);
  expect(averagesOf({ numberOfVotes: 0 })).toBe(1);
  expect(scoreOf({ ...keeper, numberOfVotes: 0 }).reason('cleanSheets')).toBeUndefined();
  // With no averages left the clean sheets stand alone, so their 0 is a result and not a missing
  // value.
  expect(averagesOf({ numberOfVotes: undefined, original: {}, cleanSheets: 0 })).toBe(0);
  expect(averagesOf({ role: 'D' })).toBe(1);
});

test('reasons without a value come first, then the highest, the steps of the sum and the traits', () => {
  const { subValues } = scoreOf({
    ...{ role: 'C', isAla: true, isTantiCartellini: true, wasInjured: true, perc_match_with_bonus: 41 },
    ...{
      levelsComparisonStatic: 0.83,
      mv: 0.5,
      fmv: 0.6,
      original: { ...averages, mv_layer: 0, fmv_layer: 0 },
    },
  });
  const named = (type: string) => subValues.filter((entry) => entry.type === type).map(({ name }) => name);
  // layerMedie leads because it has no value. The four entries at 0.61 keep the order in which
  // weighedReasons lists them, as sorting is stable.
  expect(named('normal')).toEqual([
    ...['layerMedie', 'last5Medie', 'levelsComparisonStatic', 'attackDefenseGeneral', 'attackDefenseLast5'],
    ...['attackDefenseLevels', 'balanceWinLoss', 'generalMedie'],
  ]);
  expect(named('prov')).toHaveLength(20);
  // Eight reasons and twenty steps come before the traits, so a new step moves this index.
  expect(subValues.slice(28)).toEqual([
    { type: 'fixed', name: 'offensivo' },
    { type: 'fixed-negative', name: 'tantiCartellini' },
    { type: 'fixed-negative', name: 'wasInjured' },
    { type: 'fixed', name: 'att_costante' },
  ]);
  expect(scoreOf({}).reason('levelsComparisonStatic')).toBeUndefined();
  // At 81 the defender already has his 0.03 in the score, but the trait takes more than 90.
  expect([81, 91].map((perc_match_over_6) => scoreOf({ perc_match_over_6 }).traits)).toEqual([
    [],
    ['dif_costante'],
  ]);
});
