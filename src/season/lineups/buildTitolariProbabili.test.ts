/*
 * Checks the tables that `buildTitolariProbabili` makes and, apart from them, the way `pitchOf`
 * spreads eleven players. `build` supplies a complete source for Atalanta against Roma, where Roma
 * alone has a lineup, and each case overrides the fields it is about. The deployability entries
 * belong to GROPPARO, so the cases look at his row, the second of the away starters.
 */
import { unwrap } from '@/plain/rows';
import { samplePlayers } from '@/players/list/samplePlayers';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { DeployabilityEntry, ProbableLineup, ProbableLineupEntry } from '@/store/records/seasons';
import { buildTitolariProbabili, type ProbabiliSource } from './buildTitolariProbabili';
import { pitchOf } from './pitchOf';

/**
 * The states go by position: `revidazurid_state`, `gazzetta_state`, `sky_state`. Those not given
 * are undefined.
 */
const listed = (player_id: string, ...states: ProbableLineupEntry['sky_state'][]): ProbableLineupEntry => ({
  ...{ player_id, revidazurid_id: 1, name: '', team_name_short: '', role: 'A', mantra_roles: [] },
  ...{ revidazurid_state: states[0], gazzetta_state: states[1], sky_state: states[2] },
});
/**
 * The null places and the unknown player `nobody` have to drop out: of four starters two remain,
 * and GROPPARO moves from index 3 to row 1.
 */
const roma: ProbableLineup = {
  starters: [
    listed('OSTERNI', 'injured', 'titolare'),
    null,
    listed('nobody'),
    listed('GROPPARO', 'titolare'),
  ],
  substitutes: [null, listed('BESTINÒ', 'titolare', 'riserva', 'indisponibile')],
  ...{ injured: [], suspended: [], lineup: {}, module: '4-3-3' },
};

/**
 * Advice and score are independent: `entry('up')` is a player with advice but no score,
 * `entry('up', 0)` one whose score is zero.
 */
const entry = (advise?: DeployabilityEntry['advise'], deployability_value?: number) => ({
  GROPPARO: {
    ...{ deployability_id: 'd', player_id: 'GROPPARO', creator_id: 'c', day: 3 },
    ...{ advise, deployability_value },
  },
});

const build = (given: Partial<ProbabiliSource> = {}, away_team = 'Roma') =>
  buildTitolariProbabili(
    {
      ...{ lineups: { Roma: roma }, playersMap: unwrap(samplePlayers, 'player_id'), sourceId: 'brivolo' },
      ...{ isCreator: false, isCreatorDeployability: false, showIS: true },
      ...{ deployability: undefined, deployabilityVarno: undefined, deployableValues: undefined },
      advices: undefined,
      ...given,
    },
    { home_team: 'Atalanta', away_team },
  );

test('known players come in the order of the source; a club without a lineup has empty tables', () => {
  const { casa, fuori } = build();
  expect(casa.titolari.rows).toEqual([]);
  // One `injured` beside a `titolare` is expected to bring OSTERNI down to 0, while a single
  // `titolare` gives GROPPARO 100.
  expect(fuori.titolari.rows).toMatchObject([
    { player_id: 'OSTERNI', titolaritaPercentage: 0, myTeam: 'Roma', opponent: 'Atalanta' },
    { player_id: 'GROPPARO', titolaritaPercentage: 100 },
  ]);
  expect(fuori.riserve.rows).toMatchObject([{ player_id: 'BESTINÒ', titolaritaPercentage: 50 }]);
});

const creator = { isCreator: true, sourceId: 'c' };

// Each case holds a name, the overrides, a part of GROPPARO's row, and the advice column if one is
// expected. In the third, the score 7 comes from `deployabilityVarno` but the advice `bet` from
// `advices`, so the two must not be mixed up. In the last, `isCreator` without `advices` must not
// bring the column, as advice could then be overwritten unseen.
test.each<[string, Partial<ProbabiliSource>, object, string]>([
  ['somebody who follows the house', { deployabilityVarno: entry('up', 7) }, { deployability: '7.0' }, ''],
  [
    'a follower of a creator',
    { sourceId: 'c', deployability: entry('up', 0), advices: entry('up') },
    { deployability: '0.0', advise: 'up' },
    '',
  ],
  [
    'a creator who follows the house',
    { ...creator, deployabilityVarno: entry('up', 7), advices: entry('bet') },
    { deployability: '7.0', advise: 'bet', deployability_id: 'd' },
    'advise',
  ],
  [
    'a follower while the table of a creator is read',
    { sourceId: 'c', isCreatorDeployability: true, deployabilityVarno: entry('up', 7) },
    { deployability: 'loading' },
    '',
  ],
  ['a creator whose own table is not there yet', creator, { advise: undefined }, ''],
])('%s sees the scores and the advice that are his', (_, given, row, advice) => {
  const { columns, rows } = build(given).fuori.titolari;
  expect(rows[1]).toMatchObject(row);
  // An empty `advice` is filtered out, so the same line serves tables with and without that
  // column.
  expect(columns.map(({ accessor }) => accessor)).toEqual(
    ['roles', 'name_next_match', advice, 'titolarita', 'deployability'].filter(Boolean),
  );
});

test('a creator who has given advice alone lends his name to no scores', () => {
  // The source also holds a score of 7 in `deployabilityVarno`. It must not stand in for the score
  // that the followed creator has not given.
  const given = { sourceId: 'c', isCreatorDeployability: true, deployabilityVarno: entry('up', 7) };
  const { columns, rows } = build({ ...given, deployability: entry('up'), advices: entry('up') }).fuori
    .titolari;
  expect(rows[1]).toMatchObject({ deployability: undefined, advise: 'up' });
  expect(columns.map(({ accessor }) => accessor)).not.toContain('deployability');
});

test.each([
  ['3-5-2', { P: 1, D: 3, E: 2, C: 3, A: 2 }, '3-5-2', '1 3 2 3 0 2'],
  ['4-3-2-1', { P: 1, D: 4, C: 3, T: 2, A: 1 }, '4-3-3', '1 4 0 3 2 1'],
  ['5-3-2', { P: 1, D: 5, C: 3, A: 2 }, '4-3-3', '1 4 0 3 2 1'],
  ['', {}, '4-3-3', '0 0 0 0 0 0'],
])('the eleven of a "%s" all find a place on the pitch', (modulo, counts, drawnAs, drawn) => {
  // One player can fill all places because the test compares the lengths of the lines, not who
  // stands in them.
  const player = samplePlayers[0] as PlayerTableRow;
  // A line missing from `counts` reads as undefined and becomes an empty array, as with E in
  // `4-3-2-1`.
  const line = (name: string) => Array(Reflect.get(counts, name) ?? 0).fill(player);
  const formazione = { P: line('P'), D: line('D'), E: line('E'), C: line('C'), T: line('T'), A: line('A') };
  const { moduloDefault, players } = pitchOf({ modulo, formazione });
  expect(moduloDefault).toBe(drawnAs);
  const lengths = (['P', 'D', 'E', 'C', 'T', 'A'] as const).map(
    (name) => Reflect.get(players, name)?.length ?? 0,
  );
  expect(lengths.join(' ')).toBe(drawn);
});
