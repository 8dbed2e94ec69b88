/*
 * Checks the goalkeeper pairing from the level of a single attack up to the matrix of every two
 * clubs. Small builders make matches, ratings and selections; `sumUp` sends them through the
 * strategy data and the selection summary, and the tests compare the figures that come out.
 * Matches name clubs by their full names while ratings use codes, so test data has to keep both in
 * step through `mapTeams`.
 */
import type { CalendarMatch } from '@/store/records/matches';
import type { ClubGuide } from '@/store/records/strategies';
import { activeTeams, mapTeams } from '@/store/records/teams';
import { getCellColor, getDifficultyLevel, levelColors } from './difficulty';
import { getGoalkeeperMatchups } from './getGoalkeeperMatchups';
import { getGoalkeeperSelectionData } from './getGoalkeeperSelectionData';
import { getGoalkeeperStrategyData } from './getGoalkeeperStrategyData';
import { noClub } from './selection';

const match = (day: number, home_team: string, away_team: string) =>
  ({ day, home_team, away_team }) as CalendarMatch;
const guide = (team: string, attack: number, defense = 3) => ({ team, attack, defense }) as ClubGuide;
/**
 * The position of a code becomes its row; a code missing from `mapTeams` gives an emptied row.
 */
const choose = (...codes: string[]) =>
  codes.map((id, rowId) => ({ rowId, team: mapTeams[id] ? { id, name: mapTeams[id] } : noClub }));

/** Rivals of each level; the guide leaves Torino out. */
const ratings = [guide('VER', 3), guide('ROM', 4), guide('INT', 4.5), guide('LEC', 0)];
const rivals = { easy: 'Verona', medium: 'Roma', difficult: 'Inter' };

/** Atalanta's season: at home on every day. */
const seasonWith = (counts: Partial<Record<keyof typeof rivals, number>>) =>
  Object.entries(counts)
    .flatMap(([level, count]) => Array<string>(count).fill(rivals[level as keyof typeof rivals]))
    .map((rival, place) => match(place + 1, 'Atalanta', rival));

const sumUp = (selection: ReturnType<typeof choose>, calendar: CalendarMatch[], guides = ratings) =>
  getGoalkeeperSelectionData(
    selection,
    getGoalkeeperStrategyData(selection, calendar, guides).overviewData,
  )[0];
const valuesOf = (overview: ReturnType<typeof sumUp>) =>
  overview?.selectionOverview.map(({ value }) => value);

test.each([
  [1, 'easy'],
  [3, 'easy'],
  [3.5, 'medium'],
  [4, 'medium'],
  [4.5, 'difficult'],
] as const)('an attack of %d stars is %s', (attack, level) => {
  expect(getDifficultyLevel(attack)).toBe(level);
  expect(getCellColor(attack)).toBe(levelColors[level]);
});

// 34 easy and 4 medium days count 36 of 38, which is 94.7 and rounds to 95; 34.5 of 38 gives 91
// and 34 of 38 gives 89. The first three cases thus lie close to the limits 95 and 90, where the
// colour changes.
test.each([
  [{ easy: 34, medium: 4 }, '95', 'easy'],
  [{ easy: 33, medium: 3, difficult: 2 }, '91', 'medium'],
  [{ easy: 32, medium: 4, difficult: 2 }, '89', 'difficult'],
  [{ easy: 38 }, '100', 'easy'],
  [{}, '0', 'difficult'],
] as const)('a season of %j has the index %s in the colour of "%s"', (counts, index, level) => {
  const tile = sumUp(choose('ATA'), seasonWith(counts))?.selectionOverview[0];
  expect(tile).toMatchObject({ value: index, color: levelColors[level] });
});

type Chance = [rivalsAttack: number, ownDefense: number, place: 'home' | 'away'];

// In the first two cases the winner is worse off by the rules that come later, so a wrong order of
// the rules would pick another row.
test.each<[string, Chance[], number]>([
  [
    'against the weakest attack',
    [
      [4, 5, 'home'],
      [3.5, 3, 'away'],
    ],
    2,
  ],
  [
    'else behind the best defence',
    [
      [4, 3.5, 'away'],
      [4, 3, 'home'],
    ],
    1,
  ],
  [
    'else in the last row at home',
    [
      [4, 3, 'home'],
      [4, 3, 'home'],
      [4, 3, 'home'],
    ],
    3,
  ],
  [
    'else in the first row',
    [
      [4, 3, 'home'],
      [4, 3, 'away'],
    ],
    1,
  ],
])('the goalkeeper plays %s', (_, chances, row) => {
  const pairs = [
    ['ATA', 'ROM'],
    ['BOL', 'SAS'],
    ['CAG', 'MIL'],
  ] as const;
  // All matches fall on day 1, so the rows compete with one another; the place decides which club
  // is named first.
  const calendar = chances.map(([, , place], index) => {
    const [club = '', rival = ''] = (pairs[index] ?? []).map((code) => mapTeams[code] ?? '');
    return place === 'home' ? match(1, club, rival) : match(1, rival, club);
  });
  const guides = chances.flatMap(([attack, defense], index) => {
    const [club = '', rival = ''] = pairs[index] ?? [];
    return [guide(club, 3, defense), guide(rival, attack)];
  });
  const { rows, overviewData } = getGoalkeeperStrategyData(choose('ATA', 'BOL', 'CAG'), calendar, guides);
  expect(rows.filter(({ day1 }) => day1?.isEasiestDay).map(({ id }) => id)).toEqual([row]);
  expect(overviewData[0]).toEqual(rows[row - 1]?.day1);
  expect(overviewData.slice(1).every((day) => day === undefined)).toBe(true);
});

test('rivals that the guide leaves out or does not rate are easy', () => {
  // Day 2 stands first in the calendar, yet the row must come out by day. Torino has no rating and
  // Lecce has 0; both end up at 1 star.
  const calendar = [match(2, 'Torino', 'Atalanta'), match(1, 'Atalanta', 'Lecce')];
  const { rows } = getGoalkeeperStrategyData(choose('ATA'), calendar, ratings);
  expect(rows[0]).toMatchObject({
    day1: { rivalTeam: 'Lecce', attack: 1, difficultyLevel: 'easy', matchLocation: 'home' },
    day2: { rivalTeam: 'Torino', attack: 1, difficultyLevel: 'easy', matchLocation: 'away' },
    day3: {},
  });
});

test('a club chosen twice counts once, and emptied rows count nothing', () => {
  const calendar = [match(1, 'Atalanta', 'Inter'), match(2, 'Verona', 'Atalanta')];
  const twice = choose('ATA', 'ATA', '');
  expect(valuesOf(sumUp(twice, calendar))).toEqual(valuesOf(sumUp(choose('ATA'), calendar)));
  const { rows } = getGoalkeeperStrategyData(twice, calendar, ratings);
  // Both rows hold equal matches: at home on day 1 the later row wins the tie, away on day 2 the
  // first one stays.
  expect(rows.map(({ day1, day2 }) => [day1?.isEasiestDay, day2?.isEasiestDay])).toEqual([
    [false, true],
    [true, false],
    [undefined, undefined],
  ]);
  expect(valuesOf(sumUp(choose('', '', ''), calendar))).toEqual(['0', 0, 0, 0, 0, 0]);
});

test('every two clubs have the index that choosing them gives', () => {
  const names = activeTeams.map((code) => mapTeams[code] ?? '');
  // The rivals shift by one each round. The days are listed from 38 down to 1, so the calendar's
  // order is not the season's.
  const calendar = Array.from({ length: 38 }, (_, place) =>
    names.slice(0, 10).map((home, pair) => match(38 - place, home, names[10 + ((pair + place) % 10)] ?? '')),
  ).flat();
  // Attacks run from 1 to 5 in half stars, so easy, medium and difficult rivals all occur.
  const guides = activeTeams.map((code, place) => guide(code, 1 + (place % 9) / 2));
  const { columns, rows } = getGoalkeeperMatchups(calendar, guides);

  expect(columns.map(({ label }) => label).slice(13, 17)).toEqual(['Napoli', 'Parma', 'Pisa', 'Roma']);
  for (const row of rows) {
    for (const partner of activeTeams) {
      const [index] = valuesOf(sumUp(choose(row.id, partner), calendar, guides)) ?? [];
      expect([row.id, partner, row[partner]]).toEqual([row.id, partner, index]);
    }
  }
  // Without this, the loop could also pass on a matrix that holds the same figure everywhere.
  expect(new Set(rows.flatMap((row) => activeTeams.map((code) => row[code]))).size).toBeGreaterThan(5);
});
