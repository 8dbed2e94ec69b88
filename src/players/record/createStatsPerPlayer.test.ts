/*
 * Checks how a file record becomes the player that the app shows, and how his next match is found.
 * Small builders supply a valid record, its match days and its season totals, so that each test
 * states just the figures it is about. Most expectations match a part of the player only. Much of
 * it is about telling 0 from unknown: a figure that cannot be worked out has to be null or absent.
 */
import type { ConvertedPlayer, GamestatsRow, PlayerSeasonStats } from '@/store/records/playerFile';
import type { PlayerWithStats } from '@/store/records/players';
import { createStatsPerPlayer } from './createStatsPerPlayer';
import { nextMatch } from './nextMatch';

const current = 's_24_25';
const past = 's_23_24';

/**
 * A complete record without totals or match days. The mantra roles are out of display order on
 * purpose, which a later test relies on.
 */
const record = (fields: Partial<ConvertedPlayer> = {}): ConvertedPlayer => ({
  player_id: 'a',
  name: 'ROSSANTI',
  role: 'D',
  mantra_roles: ['E', 'Dc'],
  team_name_short: 'ATA',
  gamestats: [],
  ...fields,
});

const day = (number: number, figures: Partial<GamestatsRow>, season = current): GamestatsRow => ({
  player_id: 'a',
  season,
  day: number,
  ...figures,
});

/**
 * `season` is the one the figures are built for; a `season` among the fields belongs to the record
 * itself. The throw rules out undefined, so the tests can read the player directly.
 */
function build(fields: Partial<ConvertedPlayer>, season = current): PlayerWithStats {
  const player = createStatsPerPlayer(record(fields), season);
  if (!player) throw new Error('No player was built');
  return player;
}

/**
 * The past season comes first and has figures of 99, so totals taken from the wrong entry show up
 * at once.
 */
const withTotals = (stats: PlayerSeasonStats, fields: Partial<ConvertedPlayer> = {}) =>
  build({
    stats: [
      { season: past, gf: 99, presenze: 99 },
      { season: current, ...stats },
    ],
    ...fields,
  });

// With 8 appearances, 9 clearances give 1.125, shown as 1.1, whereas touches keep two decimals:
// 1.13. 500 minutes give 62.5, rounded to 63. An average of 1.005 becomes 1 and not 1.01, because
// the nearest binary number lies just below it. One goal from three shots is 33.3 percent; no
// shots from inside the box count as 0.
test.each<[string, PlayerSeasonStats, Partial<PlayerWithStats>]>([
  ['no totals', {}, { starts_eleven: null, gol_fatti: null, mv: null, penalties: '0/0', cartellini: null }],
  ['no starts', { presenze: 0 }, { starts_eleven: 0, min_playing_time_per_match: 0, bonus_malus: null }],
  ['goals unknown', { presenze: 3 }, { gol_fatti: null, amm: 0, cartellini: 0, bonus_frequency: null }],
  ['only penalties', { presenze: 3, r_plus: 2, r_minus: 1 }, { gol_fatti: 2, penalties: '2/3' }],
  ['one of two errors', { penalty_conceded: 1 }, { errors_lead_goal_or_penalty: 1 }],
  [
    'no errors known',
    { presenze: 3, fouls: null },
    { errors_lead_goal_or_penalty: null, fouls_per_match: null },
  ],
  [
    'counts without a rated match',
    { presenze: 0, fouls: 3, clearances: 3 },
    { fouls_per_match: 3, clearances_per_match: null, cartellini_per_match: null },
  ],
  [
    'ratios',
    { presenze: 8, clearances: 9, touches: 9, interceptions: 1, saves: 2, min_playing_time: 500 },
    {
      clearances_per_match: 1.1,
      touches_per_match: 1.13,
      recuperi_per_match: 1.5,
      min_playing_time_per_match: 63,
    },
  ],
  [
    'bonuses',
    { presenze: 7, gf: 1, r_plus: 1, rp: 1, assist: 1, r_minus: 1, au: 1 },
    { bonus_frequency: 1.43, bonus_malus: 4 },
  ],
  ['averages', { mv: 6.125, fmv: 1.005 }, { mv: 6.13, fmv: 1 }],
  ['crosses', { total_cross: 0, accurate_crosses_percentage: 33.33 }, { accurate_crosses_percentage: null }],
  [
    'shares of nothing and of three',
    { shots_from_inside_the_box: 0, shots_from_outside_the_box: 3, goals_from_outside_the_box: 1 },
    { accurate_from_inside_the_box: 0, accurate_from_outside_the_box: 33.3, rp_percentage: null },
  ],
])('season totals: %s', (_, stats, expected) => {
  expect(withTotals(stats)).toMatchObject(expected);
});

// The same zeros mean different things by role: null for the goalkeeper 'P', 0 for the defender.
// One goal is enough for the goalkeeper to have the figure.
test('a goalkeeper without goals and assists has no such figures; a defender has 0', () => {
  const totals = { presenze: 5, gf: 0, r_plus: 0, assist: 0 };
  expect(withTotals(totals, { role: 'P' })).toMatchObject({ gol_fatti: null, assist: null });
  expect(withTotals(totals)).toMatchObject({ gol_fatti: 0, assist: 0 });
  expect(withTotals({ ...totals, gf: 1 }, { role: 'P' }).gol_fatti).toBe(1);
});

// There are totals but no match days: the 2 starts are set against 2 matches, hence 100 percent.
test('without match days the figures taken from them are missing, and totals stand in for the matches', () => {
  const player = withTotals({ presenze: 4, starts_eleven: 2 });
  expect(player).toMatchObject({ presenze: 4, giornate: 2, perc_starts_eleven: 100 });
  for (const figure of [
    'presenze_5',
    'gol_fatti_5',
    'injured_5',
    'mv_5',
    'perc_match_with_vote',
    'perc_match_over_6',
    'perc_match_without_cards',
    'perc_match_without_injures',
  ] as const) {
    // Null and undefined both pass as missing; a 0 would not.
    expect(player[figure] ?? null).toBeNull();
  }
});

// Three match days without a rating. Shares of the season can be worked out: 0 of 3 with a vote,
// and 2 of 3 without injury, which is 66.7. Shares of his rated matches have nothing to divide by
// and are null.
test('a player who never had a rating has shares of the season, but none of his matches', () => {
  const player = withTotals(
    {},
    {
      gamestats: [
        day(1, { state: 'panchina' }),
        day(2, { state: 'infortunato' }),
        day(3, { state: 'panchina' }),
      ],
    },
  );
  expect(player).toMatchObject({
    presenze_5: 0,
    perc_match_with_vote: 0,
    perc_match_over_6: null,
    perc_match_without_cards: null,
    perc_match_without_injures: 66.7,
  });
});

test("prices change since the file's start price, or in an earlier season since the first priced match day", () => {
  const price = { quotazione: 14, quotazione_start: 11, quotazione_mantra: 9, quotazione_mantra_start: 0 };
  // 14 - 11 = 3. A mantra start price of 0 counts as unknown, so the change is null and not 9.
  expect(build(price)).toMatchObject({ diff_quotazione: 3, diff_quotazione_mantra: null });

  // Days 1 and 4 have no `quotazione`, 0 counting as none, so the change runs from day 2 to day 3:
  // 16 - 12 = 4. The mantra price follows the same two days. It is missing on day 2 and starts at
  // 1, so 8 - 1 = 7; the 5 and the 30 play no part.
  const gamestats = [
    day(1, { quotazione: 0, quotazione_mantra: 5 }, past),
    day(2, { quotazione: 12 }, past),
    day(3, { quotazione: 16, quotazione_mantra: 8 }, past),
    day(4, { quotazione: null, quotazione_mantra: 30 }, past),
  ];
  expect(build({ ...price, gamestats }, past)).toMatchObject({
    quotazione: 14,
    quotazione_start: 12,
    diff_quotazione: 4,
    quotazione_mantra_start: 1,
    diff_quotazione_mantra: 7,
  });
  // Without match days an earlier season starts at 1 and shows no change, whatever the file's
  // start price is.
  expect(build(price, past)).toMatchObject({ quotazione_start: 1, diff_quotazione: 0 });
});

test('average prices become percentages, and missing ones 0', () => {
  // The median is a fraction, so 0.0524 becomes 5.2; the purchase share is a percentage already
  // and is only rounded.
  const player = build({ classic_8_mod_median: 0.0524, perc_mantra_12: 12.35, mantra_8_median_pre: 0 });
  expect(player).toMatchObject({
    classic_8_mod_median: 5.2,
    perc_mantra_12: 12.4,
    mantra_8_median_pre: 0,
    classic_12_no_mod_median_1_set: 0,
    perc_classic_8_mod: 0,
  });
});

test('who he is: roles in display order, age at the start of the season, and whether he stays', () => {
  // The birthday falls after the start of the season, so he counts as 23 in 24/25, although he
  // turns 24 during it, and as 22 the season before.
  const fields = { date_of_birth: '2000-08-18', season: 's_25_26' };
  expect(build(fields)).toMatchObject({
    roles: ['D'],
    mantra_roles: ['Dc', 'E'],
    team: 'ATA',
    player_age: 23,
    active: true,
    owner: 'Svincolato',
    rating_classic: 0,
  });
  expect(build({ ...fields, season: current }, past)).toMatchObject({ player_age: 22, active: false });
});

test('what is written into one record does not turn up in the next', () => {
  // Writes into a finished player. If players shared one object of defaults, these values would
  // reach the next one built.
  Object.assign(build({}), { season: current, fmv_home: 7, price: 30 });
  const { season, fmv_home, price } = build({ player_id: 'b' });
  expect([season, fmv_home, price]).toEqual([undefined, undefined, undefined]);
});

test('the next match is that of his club, home club first', () => {
  // The matches carry club names while `nextMatch` is asked by code. Atalanta is the away club of
  // the second match, so both sides and more than the first entry have to be searched.
  const matches = [
    { home_team: 'Pisa', away_team: 'Roma' },
    { home_team: 'Bologna', away_team: 'Atalanta', state: 'postponed' },
  ];
  const shown = {
    next_match: 'BOL – ATA',
    next_match_full: 'Bologna – Atalanta',
    next_match_postponed: true,
  };
  expect(nextMatch('ATA', matches)).toMatchObject(shown);
  // A match without a state gives false, not undefined.
  expect(nextMatch('PIS', matches).next_match_postponed).toBe(false);
  // A club without a match still gets an object, only without the texts.
  expect(nextMatch('PSG', matches).next_match).toBeUndefined();
});

test('the players of all European leagues have their own prices', () => {
  // Each pair differs, so a Serie A price taken by mistake would be noticed.
  const fields = { quotazione: 9, el_quotazione: 3, quotazione_mantra: 8, el_quotazione_mantra: 4 };
  const player = createStatsPerPlayer(record(fields), current, 'euroleghe');
  expect(player).toMatchObject({ quotazione: 3, quotazione_mantra: 4 });
});

// Each case spoils one field of an otherwise valid record: an empty id, or no mantra roles. The
// outcome is undefined and not an error.
test.each([{ player_id: '' }, { mantra_roles: undefined }])(
  'no player comes of a record with %j',
  (fields) => {
    expect(createStatsPerPlayer(record(fields), current)).toBeUndefined();
  },
);
