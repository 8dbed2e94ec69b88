/*
 * Checks how the records of one player become the input of his score. A helper builds a player, of
 * Lecce unless told otherwise, from a few fields and match days, runs getDeployableValues with a
 * fixed lineup, two played matches and a next match at Inter's, and returns the single result. The
 * tests go from the probable lineup and the clubs' tiers to averages, recent form, clean sheets
 * and traits.
 */
import type { GamestatsRow, MatchDayFigures } from '@/store/records/playerFile';
import type { PlayerWithStats } from '@/store/records/players';
import type { ProbableLineup, ProbableLineupEntry } from '@/store/records/seasons';
import { getDeployableValues } from './deployableValues';
import { penaltyTakers } from './seasonPlayers';
import type { PlayedMatch } from './teamValues';

// Makes "away" unavailable although no list of the lineup names him. Jest lifts this call above
// the imports, so the real list is not loaded.
jest.mock('@/players/file/playersInAfrica', () => ({ playersInAfrica: ['away'] }));

/**
 * Has to equal the current season of the config, since rows and totals of other seasons are left
 * out.
 */
const season = 's_24_25';
const [penaltyTaker = ''] = penaltyTakers;

type Verdicts = ProbableLineupEntry['sky_state'][];

/**
 * Verdicts go to the sources in the order destructured here, and those not given stay undefined.
 * The first is also the state that isAway receives.
 */
function listed(player_id: string, ...verdicts: Verdicts): ProbableLineupEntry {
  const [revidazurid_state, gazzetta_state, sky_state, corriere_state, mediaset_state, vrenno_state] =
    verdicts;
  return {
    ...{ player_id, revidazurid_id: 1, name: '', team_name_short: '', role: 'A', mantra_roles: [] },
    ...{ revidazurid_state, gazzetta_state, sky_state, corriere_state, mediaset_state, vrenno_state },
  };
}

/**
 * Two players stand in two lists: "hurt" starts and is injured, "banned" is a substitute and
 * suspended. The null entries are places the search has to step over.
 */
const lineup: ProbableLineup = {
  ...{ lineup: {}, module: '4-3-3' },
  starters: [null, listed('starter', 'titolare', 'titolare'), listed('hurt', 'titolare')],
  substitutes: [
    null,
    listed('substitute', 'riserva', 'titolare', 'riserva', '', 'riserva'),
    listed('banned'),
  ],
  injured: [listed('hurt', 'injured', 'indisponibile')],
  suspended: [listed('banned', 'suspended')],
};

/**
 * Lecce met a top club on day 2 and a low one on day 3; with Inter next, day 2 alone counts for
 * the averages against the tier.
 */
const played: PlayedMatch[] = [
  { day: 2, home_team: 'Milan', away_team: 'Lecce', home_result: 1, away_result: 0 },
  { day: 3, home_team: 'Lecce', away_team: 'Pisa', home_result: 1, away_result: 0 },
];

type Given = Omit<Partial<PlayerWithStats>, 'gamestats'> & { days?: Record<number, MatchDayFigures> };

/** Lecce's next match is at Inter's. */
function inputOf({ days = {}, ...given }: Given) {
  const player_id = given.player_id ?? 'somebody';
  const gamestats = Object.entries(days).map(
    ([day, figures]): GamestatsRow => ({
      player_id,
      season,
      day: Number(day),
      state: 'titolare',
      ...figures,
    }),
  );
  // The row of the season before goes into each case: if it were let through, its day 38 would
  // become the last day and its 10 would lift the averages.
  const player: PlayerWithStats = {
    ...{ player_id, name: 'QUALCUNO', role: 'D', mantra_roles: ['Dc'], team_name_short: 'LEC' },
    ...given,
    gamestats: [...gamestats, { player_id, season: 's_23_24', day: 38, vote: 10, state: 'titolare' }],
  };
  const next = [{ home_team: 'Inter', away_team: 'Lecce' }];
  // Lineups go by the full club name and players by the short one, so a player given another short
  // name has no lineup.
  const [input] = getDeployableValues({ [player_id]: player }, { Lecce: lineup }, played, next, {});
  if (!input) throw new Error('There is no input');
  return input;
}

// "substitute" has four verdicts once the blank is dropped, one of them "titolare", hence 0.25.
// "hurt" takes his verdict from the starters and keeps 1 although he cannot play; "banned" takes
// his from the suspended, not from the substitutes.
test.each([
  ['starter', { isAvailable: true, isTitolare: true, titolarita: 1 }],
  ['substitute', { isAvailable: true, isTitolare: false, titolarita: 0.25 }],
  ['hurt', { isAvailable: false, isTitolare: true, titolarita: 1 }],
  ['banned', { isAvailable: false, isTitolare: false, titolarita: 0 }],
  ['away', { isAvailable: false, isTitolare: false, titolarita: 0 }],
  ['unlisted', { isAvailable: true, isTitolare: false, titolarita: 0 }],
])('the probable lineup places the player "%s"', (player_id, chances) => {
  expect(inputOf({ player_id })).toMatchObject({ probabiliAvailable: true, ...chances });
});

test('without a lineup of the club everybody may play', () => {
  expect(inputOf({ player_id: 'away', team_name_short: 'INT' })).toMatchObject({
    ...{ isAvailable: true, probabiliAvailable: false, isTitolare: false, titolarita: 0 },
    ...{ myTeam: 'Inter', opponentTeam: 'Lecce', opponentTeamLevel: 'low' },
    ...{ levelsComparisonStatic: 1, team_level_static: 0.9 },
  });
  // Without tiers both clubs count 0 and compare as equals, 0.33 + 0.5 * 0.67 = 0.665, rounded to
  // 0.67, while the club's own level stays NaN.
  expect(inputOf({ team_name_short: 'MON' })).toMatchObject({
    ...{ levelsComparisonStatic: 0.67, team_level_static: Number.NaN },
    ...{ myTeam: undefined, opponentTeam: undefined, opponentTeamLevel: undefined },
  });
});

test('a figure without data, one computed from missing parts and a poor one differ', () => {
  // No totals leave mv undefined, whereas missing recent ratings are scaled like an average of 0
  // and land on the floor of 0.33.
  const unknown = inputOf({ role: 'P' });
  expect(unknown).toMatchObject({
    ...{ mv: undefined, mv_5: 0.33, fmv_layer: 0.33, numberOfVotes: undefined, availableInLast5: undefined },
    ...{ votesInLast5: 0, votesInAllMatches: 0, availableInAllMatches: undefined, limitMedie: false },
    ...{ perc_match_over_6: undefined, cleanSheets: 0, wasInjured: false, isTantiCartellini: false },
    ...{ levelsComparisonStatic: 0.33, team_level_static: 0.3 },
  });
  expect(Object.values(unknown.original).filter((figure) => figure !== undefined)).toEqual([]);

  // Totals with a null average give NaN. The day on the bench is available but unrated, and 0 of 1
  // is under 0.3, so limitMedie holds.
  const unrated = inputOf({ stats: [{ season, presenze: 0, mv: null }], days: { 4: { state: 'panchina' } } });
  expect(unrated).toMatchObject({
    ...{ mv: Number.NaN, mv_5: 0.33, numberOfVotes: 0, availableInLast5: 1, votesInLast5: 0 },
    ...{ limitMedie: true, perc_match_over_6: undefined, cleanSheets: undefined },
  });
  expect(unrated.original.mv).toBeNull();
});

// From 5.4 to 6.3 the share runs from 0.33 to 1, so 6.1 gives 0.33 + 0.778 * 0.67 = 0.85. Outside
// the bounds it is cut.
test.each([
  [6.1, 0.85],
  [6.3, 1],
  [7, 1],
  [5.4, 0.33],
  [0, 0.33],
])('a defender’s average of %d counts %d', (mv, share) => {
  expect(
    inputOf({
      stats: [
        { season: 's_23_24', mv: 10 },
        { season, mv },
      ],
    }).mv,
  ).toBe(share);
});

test('form is counted back from the player’s own last day, and two ratings make none', () => {
  // The last day is 10, so days 6 to 10 are recent and hold two ratings, 6 and 7. The goal makes
  // the 6 a 9, hence (9 + 7) / 2 = 8 in `original`. The injured day does not count as available.
  const days = {
    2: { vote: 6.5 },
    8: { vote: 6, gol_fatti: 1 },
    9: { state: 'infortunato' },
    10: { vote: 7 },
  };
  expect(inputOf({ days })).toMatchObject({
    ...{ mv_5: 0.33, fmv_5: 0.33, numberOfVotes: 2, availableInLast5: 2, votesInLast5: 1 },
    ...{
      availableInAllMatches: 3,
      votesInAllMatches: 1,
      perc_match_over_6: 100,
      perc_match_with_bonus: 33.3,
    },
    // Milan, on the second day, is of the next opponent's tier.
    ...{ numberOfGamesPerLayer: 1, mv_layer: 1, fmv_layer: 0.78 },
    original: { mv_5: 6.5, fmv_5: 8, mv_layer: 6.5, fmv_layer: 6.5 },
  });
  // A third rating makes a form: (5.5 + 6 + 7) / 3 = 6.17 gives 0.9, and 21.5 / 3 = 7.17 lies over
  // the upper bound of 7.
  expect(inputOf({ days: { ...days, 7: { vote: 5.5 } } })).toMatchObject({ mv_5: 0.9, fmv_5: 1 });
});

// Five clean sheets in ten ratings reach the top; four are 0.8 of that, 0.33 + 0.8 * 0.67 = 0.87.
test.each([
  [10, 4, 0.87],
  [10, 5, 1],
  [10, 6, 1],
  [10, 0, 0.33],
])('a goalkeeper with %d ratings and %d clean sheets', (votes, cleanSheets, share) => {
  const days = Object.fromEntries(
    Array.from({ length: votes }, (_, day) => [day + 1, { vote: 6, gol_subiti: day < cleanSheets ? 0 : 1 }]),
  );
  expect(inputOf({ role: 'P', days }).cleanSheets).toBe(share);
});

test('traits', () => {
  const cards = (amm: number, esp: number, presenze?: number) =>
    inputOf({ stats: [{ season, amm, esp, presenze }] }).isTantiCartellini;
  // 6 / 15 = 0.4 is over the limit, 5 / 15 rounds to 0.3 and is not. Without appearances the
  // divisor is 1, so a single card is enough.
  expect([cards(5, 1, 15), cards(5, 0, 15), cards(1, 0)]).toEqual([true, false, true]);

  const places = (...mantra_roles: PlayerWithStats['mantra_roles']) => {
    const { isAttaccante, isAla, isTrequartista } = inputOf({ role: 'C', mantra_roles });
    return [isAttaccante, isAla, isTrequartista];
  };
  expect(places('T', 'A')).toEqual([true, false, true]);
  expect(places('E', 'W')).toEqual([false, false, false]);
  expect(inputOf({ role: 'A', mantra_roles: ['A'] }).isAttaccante).toBe(false);
  expect(inputOf({ name: penaltyTaker }).isRigorista).toBe(true);

  const injured = { state: 'infortunato' };
  // Injured days are looked for up to the day before the last: three in the first case, two in the
  // second.
  expect(inputOf({ days: { 5: injured, 6: injured, 7: injured, 8: { vote: 6 } } }).wasInjured).toBe(true);
  expect(inputOf({ days: { 6: injured, 7: injured, 8: injured } }).wasInjured).toBe(false);
});
