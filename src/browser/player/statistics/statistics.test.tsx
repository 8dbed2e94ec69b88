/*
 * Checks the places, prices, tints and presence colours of a player through the plain functions
 * that compute them, then presses the bars of the rendered charts. Tiles are built by
 * statisticTile from a few invented players and read through statisticText and tintOf, so a
 * failing row may stem from either step. Only the last test renders anything, and it alone sets
 * the language and fakes the timers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { darken, theme } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { createPlayerSeries } from '@/players/charts/createPlayerSeries';
import type { GamestatsRow } from '@/store/records/playerFile';
import type { ClassicRole, PlayerWithStats } from '@/store/records/players';
import { PlayerMainCharts } from './PlayerMainCharts';
import { presenceColor, presenceLegend } from './presence';
import { type GridContext, peersOf, statisticTile } from './statisticTile';
import { type SingleStatProps, statisticText, tintOf } from './tileLook';

/**
 * The name doubles as player_id, by which peersOf recognises the player himself, so the names have
 * to differ.
 */
const player = (name: string, role: ClassicRole, presenze: number, gol_fatti: number): PlayerWithStats => ({
  ...{ player_id: name, name, role, presenze, gol_fatti, giornate: 30 },
  ...{ mantra_roles: [], team_name_short: 'PIS' },
});

/**
 * Of the five forwards, `rare` with 9 matches is not regular while `third` with 10 is. That makes
 * four peers for the others and five for `rare`. The 20 goals of the last player must not count,
 * as his role is another.
 */
const first = player('BASTRELLI', 'A', 30, 10);
const level = player('ZOCCARIN', 'A', 28, 10);
const third = player('TREMALDO', 'A', 10, 8);
const last = player('GIUNCHIN', 'A', 25, 6);
const rare = player('PESCORI', 'A', 9, 9);
const players = [first, level, third, last, rare, player('VALSEDO', 'C', 30, 20)];

/**
 * Shows plain values without bounds, strategy or auction. `given` is spread last, so a test names
 * only what it is about.
 */
const context = (own: PlayerWithStats, given: Partial<GridContext> = {}): GridContext => ({
  player: own,
  type: 'allStats',
  minMax: undefined,
  peers: peersOf(own, players),
  isMantra: false,
  strategy: undefined,
  auction: {},
  ...given,
});
const goals = { id: 'gol_fatti', name: 'Gol' } as const;

// The expected total leaves out others who are level with the player: `first` shares 10 goals with
// `level`, so four peers give 3, while `third` is level with nobody and gets 4.
test.each([
  ['the best shares his place', first, '1º', 3],
  ['who follows two equals is third', third, '3º', 4],
  ['the last', last, '4º', 4],
  ['who has played little is ranked among the regular ones', rare, '3º', 5],
])('%s', (_, own, text, total) => {
  const tile = statisticTile(goals, context(own, { type: 'ranking' }));
  expect(statisticText(tile)).toBe(text);
  expect(tile.min).toBe(total);
});

test('prices are those of the rule set and of auctions like the open one', () => {
  // The prices all differ, so the text tells which field was read. The 0 makes sure that a price
  // of nothing reads "0%" and not as a missing one.
  const priced: PlayerWithStats = {
    ...first,
    ...{ quotazione: 20, quotazione_mantra: 22, classic_10_no_mod_median: 7.5, mantra_8_median: 0 },
  };
  const text = (id: 'quotazione' | 'pmal', given?: Partial<GridContext>) =>
    statisticText(statisticTile({ id, name: id }, context(priced, given)));
  expect([text('quotazione'), text('quotazione', { isMantra: true })]).toEqual(['20', '22']);
  expect([text('pmal'), text('pmal', { auction: { type: 'mantra', participants: 8 } })]).toEqual([
    '7.5%',
    '0%',
  ]);
});

test('a goalkeeper is not judged by his goals', () => {
  // Both roles get the same ten goals and the same bounds, so only the role can make the
  // difference between a tint and none.
  const minMax = { min: { gol_fatti: 0 }, max: { gol_fatti: 5 } };
  const tint = (role: ClassicRole) => tintOf(statisticTile(goals, context({ ...first, role }, { minMax })));
  expect([tint('A'), tint('P')]).toEqual([expect.anything(), undefined]);
});

// On the way from 5 to 7, 6.4 lies at 0.7 and 5.6 at 0.3, which are coloured, while 5.7 at 0.35 is
// not. For `amm` the bounds are turned round, so 9 is the bad end; the 0 at the good end stays
// without colour.
test.each<[SingleStatProps, string, 'success' | 'error' | undefined]>([
  [{ id: 'mv', value: 6.4, min: 5, max: 7 }, '6.4', 'success'],
  [{ id: 'mv', value: 5.6, min: 5, max: 7 }, '5.6', 'error'],
  [{ id: 'mv', value: 5.7, min: 5, max: 7 }, '5.7', undefined],
  [{ id: 'mv', value: 7, min: 5, max: 7, skipColor: true }, '7', undefined],
  [{ id: 'mv', value: 7 }, '7', undefined],
  [{ id: 'gol_fatti', value: 0, min: 0, max: 9 }, '0', undefined],
  [{ id: 'amm', value: 9, min: 9, max: 0 }, '9', 'error'],
  [{ id: 'amm', value: 0, min: 9, max: 0 }, '0', undefined],
  [{ id: 'xfmv', value: 2.1999999, append: '%', preappend: '+' }, '+2.2%', undefined],
  [{ id: 'penalties', value: '10/12' }, '10/12', undefined],
  [{ id: 'mv', value: null, min: 5, max: 7 }, '-', undefined],
  [{ id: 'mv', type: 'ranking', value: 1, min: 20, max: 1 }, '1', 'success'],
  [{ id: 'mv', type: 'ranking', value: 1, min: 1, max: 1 }, '-', undefined],
])('the tile of %j reads %s and is coloured %s', (tile, text, color) => {
  // The dash for a missing value needs a name, which the rows don't carry; without it the text
  // would be empty.
  expect(statisticText({ name: 'Media', ...tile })).toBe(text);
  // Only the first end of the gradient is compared. A row without a colour expects undefined,
  // since `&&` passes it through.
  expect(tintOf(tile)?.[0]).toBe(color && darken(theme.palette[color].main, 0.6));
});

test('an empty place shows nothing', () => {
  expect(statisticText({})).toBe('');
});

/**
 * Each row holds a state, its no_vote and the colour expected. "entrato" is there twice because
 * no_vote decides between its two colours, whereas a "titolare" stays green even with no_vote set.
 */
const states = [
  ['titolare', 1, 'success'],
  ['entrato', 0, 'warning'],
  ['entrato', 1, 'grey'],
  ['infortunato', 0, 'secondary'],
  ['squalificato', 0, 'error'],
  ['panchina', 0, 'grey'],
] as const;

test('each way to take part has its colour and its count', () => {
  const rows = states.map(([state, no_vote]) => ({ state, no_vote }));
  expect(rows.map(presenceColor)).toEqual(states.map(([, , color]) => color));
  expect(presenceColor(undefined)).toBe('grey');
  // Six rows give counts that add up to seven: the substitute without a rating is in both
  // "warning" and "grey".
  expect(presenceLegend(rows).map(({ color, count }) => [color, count])).toEqual([
    ['success', 1],
    ['warning', 2],
    ['secondary', 1],
    ['error', 1],
    ['grey', 2],
  ]);
});

test('a pressed match day shows its match, whichever chart is chosen', async () => {
  // The charts are found by their Italian names below.
  await translation.changeLanguage('it');
  jest.useFakeTimers();
  const season = appConfig.currentSeason;
  // The second day feeds the expected values: a vote of 5.5 with one `amm` gives 5 as FMV and -0.5
  // as both Bonus and Cartellini.
  const rows: GamestatsRow[] = [
    { player_id: 'a', season, day: 1, vote: 6.5, gol_fatti: 1, quotazione: 11 },
    { player_id: 'a', season, day: 2, vote: 5.5, amm: 1, quotazione: 14 },
  ];
  // Only day 2 has a match, so its bars are the ones whose label carries a result.
  const matches = [{ day: 2, home_team: 'Pisa', away_team: 'Como', home_result: 3, away_result: 1 }];
  render(
    <PlayerMainCharts
      player={first}
      series={createPlayerSeries(rows, matches, season, 'PIS', false) ?? []}
    />,
  );
  for (const [chart, value] of [
    ['FMV', '5'],
    ['MV', '5.5'],
    ['Bonus', '-0.5'],
    ['Cartellini', '-0.5'],
  ]) {
    // The chart has to be chosen first, as the label of the bar contains that chart's value. The
    // getBy queries throw when nothing is found, so they are the assertions here.
    fireEvent.press(screen.getByText(chart ?? ''));
    fireEvent(screen.getByLabelText(`2: ${value} PIS 3 - 1 COM`), 'pressIn');
    screen.getByText('PIS 3 - 1 COM');
    // Inside act, whatever the timers change is applied before the next chart is pressed.
    act(() => jest.advanceTimersByTime(1500));
  }
  // This chart stands outside the loop because its first bar is labelled as the initial price, the
  // 11 of day 1, and not with a match.
  fireEvent.press(screen.getByText('Quotazione'));
  fireEvent(screen.getByLabelText('11 quotazione iniziale'), 'pressIn');
  screen.getByText('quotazione iniziale');
  jest.useRealTimers();
});
