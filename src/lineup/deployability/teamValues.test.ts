/*
 * Checks club strength figures and the arithmetic under them with small seasons worked out by
 * hand. Standings, played matches and the next fixtures go into getTeamsValues, and the figures
 * for a club are compared with numbers that can be redone on paper. Further down, the balance
 * between two clubs and the weighted average are tested alone, since scores are built from both.
 * Absent data matters throughout: it has to come out as NaN or as 0, depending on the figure.
 */
import { calculateBalancedValue, getBalancedValueAttackDefense } from './balance';
import { type ClubGoals, getDaysForLayer, getTeamsValues, type PlayedMatch } from './teamValues';
import { weightedAverage } from './weightedAverage';

const match = (
  day: number,
  home_team: string,
  away_team: string,
  home: number,
  away: number,
): PlayedMatch => ({
  ...{ day, home_team, away_team, home_result: home, away_result: away },
});
/**
 * Goals scored stay fixed at 1, so the defence figure alone tells these clubs apart.
 */
const conceded = (name: string, scores_against: number): ClubGoals => ({
  name,
  scores_for: 1,
  scores_against,
});
const next = [{ home_team: 'Inter', away_team: 'Lecce' }];

// In the first row the scale runs from 40 - 2 = 38 down to 20 + 1 = 21, so 30 goals give 8 / 17,
// or 0.47, and 20 goals stop at 1. In the other two rows that scale would be empty or reversed, so
// the plain extremes are used: 1 goal between 2 and 0 gives 0.5.
test.each([
  ['forgives a few goals', [20, 21, 30, 38, 40], [1, 1, 0.47, 0, 0]],
  ['still tells the clubs apart early in the season', [0, 1, 2], [1, 0.5, 0]],
  ['never turns the scale round', [0, 0, 3], [1, 1, 0]],
])('the defence of a season %s', (_, goals, defenses) => {
  const clubs = ['Inter', 'Milan', 'Roma', 'Lecce', 'Pisa'].slice(0, goals.length);
  const values = getTeamsValues(
    clubs.map((club, place) => conceded(club, goals[place] ?? 0)),
    [],
    next,
  );
  expect(clubs.map((club) => values[club]?.defense)).toEqual(defenses);
});

test('form is what the last five match days hold, and goals against clubs like the next opponent count apart', () => {
  const standings = [
    { name: 'Inter', scores_for: 20, scores_against: 5 },
    { name: 'Lecce', scores_for: 0, scores_against: 20 },
  ];
  // Inter's last match is on day 10, so form takes in days 6 and 10 and just misses day 5. Two
  // matches are still divided by five: attack_5 is (1 + 1) / 5 = 0.4. Pisa shares Lecce's tier, so
  // days 1 and 5 make up the layer figures.
  const played = [
    match(1, 'Inter', 'Lecce', 2, 0),
    match(5, 'Pisa', 'Inter', 1, 1),
    match(6, 'Inter', 'Roma', 2, 0),
    match(10, 'Milan', 'Inter', 3, 2),
  ];
  const { Inter, Lecce, Verona } = getTeamsValues(standings, played, next);
  // In a match the goals run from 0 to 2 scored, and from 2 to 0.5 conceded. As stored, 0.835 is less than that.
  expect(Inter).toEqual({
    ...{ attack: 1, defense: 1, attack_5: 0.4, defense_5: 0.2 },
    ...{ attackLayer: 0.75, defenseLayer: 0.83, layerMatchesLayer: 2, winLoss: 0.625 },
  });
  expect(Lecce).toMatchObject({ attack: 0, attack_5: 0, attackLayer: 0, layerMatchesLayer: 1, winLoss: 0 });
  // Neither standings nor matches nor an opponent.
  expect(Verona).toEqual({
    ...{ attack: Number.NaN, defense: Number.NaN, attack_5: 0, defense_5: 0 },
    ...{ attackLayer: Number.NaN, defenseLayer: Number.NaN, layerMatchesLayer: 0, winLoss: Number.NaN },
  });
  expect(getTeamsValues(standings, played, [])).toEqual({});
  // Day 1 was at home and day 5 away; both sides of a fixture count.
  expect(getDaysForLayer(played, 'Inter', 'low')).toEqual([1, 5]);
  expect(getDaysForLayer(played, 'Inter', undefined)).toEqual([]);
});

test('only the five latest results count, whatever their order', () => {
  const results: [day: number, scored: number, conceded: number][] = [
    [3, 0, 1],
    [6, 1, 0],
    [1, 5, 0],
    [4, 0, 1],
    [5, 1, 1],
    [2, 2, 0],
  ];
  // Unlike attack_5, winLoss divides by the matches found: one loss and one win give 1 / 2. With
  // six, day 1 drops out and 1 + 0.5 + 0 + 0 + 1 over five is 0.5.
  const winLossOf = (count: number) =>
    getTeamsValues(
      [],
      results.slice(0, count).map(([day, home, away]) => match(day, 'Inter', 'Roma', home, away)),
      next,
    ).Inter?.winLoss;
  expect(winLossOf(6)).toBe(0.5);
  expect(winLossOf(2)).toBe(0.5);
  expect(winLossOf(3)).toBeCloseTo(2 / 3);
});

// An undefined side gives the same result as 0, whereas NaN passes through, so that
// weightedAverage can leave it out.
test.each([
  [1, 0, 0.33, 0.9, 0.9],
  [0, 1, 0.33, 0.9, 0.33],
  [0.5, 0.5, 0.33, 0.9, 0.61],
  [0.5, 0.5, 0.33, 1, 0.67],
  [undefined, 1, 0.33, 1, 0.33],
  [Number.NaN, 1, 0.33, 1, Number.NaN],
])('%d against %d, from %d to %d, is %d', (mine, theirs, low, high, balance) => {
  expect(calculateBalancedValue(mine, theirs, low, high)).toBe(balance);
});

test('each role compares its own part of the pitch', () => {
  const club = { attack: 1, defense: 0, attack_5: 0, defense_5: 0, attackLayer: 0, defenseLayer: 0 };
  const [mine, theirs] = [
    { ...club, layerMatchesLayer: 0, winLoss: 0 },
    { ...club, attack: 1, defense: 0, layerMatchesLayer: 0, winLoss: 0 },
  ];
  const balances = (['P', 'D', 'C', 'A'] as const).map((role) =>
    getBalancedValueAttackDefense(role, 'general', mine, theirs),
  );
  // A midfielder mixes both comparisons, 0.3 of defence and 0.7 of attack: 0.099 + 0.63 = 0.729.
  expect(balances).toEqual([0.33, 0.33, expect.closeTo(0.3 * 0.33 + 0.7 * 0.9), 0.9]);
  expect(getBalancedValueAttackDefense('A', 'last_5', undefined, undefined)).toBe(0.61);
});

// The first row is (0.8 + 2 × 0.5) / 3 = 0.6. In the second a real 0 counts, and the 7 has no
// weight and is ignored.
test.each([
  [[0.8, Number.NaN, 0.5], [1, 1, 2], 0.6],
  [[undefined, 0, null, 7], [1, 1, 1], 0],
  [[Number.NaN], [1], Number.NaN],
  [[0.5], [0], Number.NaN],
])('the average of %j weighted by %j is %d', (values, weights, average) => {
  expect(weightedAverage(values, weights)).toBe(average);
});
