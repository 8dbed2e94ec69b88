/*
 * Exercises leagues, squads and lineups over HTTP, with two ordinary accounts and two creators in
 * one shared sandbox. The tests build on state that lasts: the demo account comes with a full
 * league, and the import test gives it another, so the order of the tests matters. Each change is
 * checked by reading the league back through the routes, not by trusting the reply.
 */
import { randomUUID } from 'node:crypto';
import type { Season, SeasonTeam } from '@/store/records/seasons';
import { settings } from '../../settings';
import { openSandbox, type TestSandbox } from '../../testing';

let sandbox: TestSandbox;
let demo: string;
let ivo: string;
beforeAll(async () => {
  sandbox = await openSandbox();
  demo = (await sandbox.logIn()).id_token;
  const { password } = settings.demo;
  ivo = (await sandbox.logIn({ email: 'ivo.soldarelli@brivolo.example', password })).id_token;
});
afterAll(() => sandbox.close());

/**
 * Speaks for the demo account unless another token is given. Status and body both come back, so
 * refusals can be checked too.
 */
const send = (path: string, body?: unknown, token = demo) => sandbox.call(`/main/${path}`, body, { token });
const teamsOf = async (season_id: string, token?: string): Promise<SeasonTeam[]> =>
  (await send('season/teams', { season_id }, token)).body;

test('the demo account follows a league whose eight squads are full', async () => {
  const [season]: Season[] = (await send('seasons')).body;
  const teams = await teamsOf(season?.season_id ?? '');
  expect(teams.map(({ season_team_players }) => season_team_players.length)).toEqual(Array(8).fill(25));
  // Only the caller's own team carries a user id; the other seven are left out by this filter.
  const own = teams.filter(({ user_id }) => user_id);
  expect(own).toHaveLength(1);
  const ids = own[0]?.season_team_players.map(({ player_id }) => player_id);
  // Expects exactly one team for the whole account, so this has to run before the import below
  // adds a second league.
  expect((await send('season/players-by-team')).body).toEqual([
    { season_team_id: own[0]?.season_team_id, players: ids },
  ]);
});

test('a league made from scratch: its name, its squad, its end, and nobody else’s hands on it', async () => {
  // `p1` is named twice on purpose: after the single delete below, no copy of him may be left.
  const form = { name: 'Nuova', type: 'mantra', fantateam_name: 'Mia', players: ['p1', 'p2', 'p1'] };
  const { season_id }: Season = (await send('season/create', form, ivo)).body;
  const [team] = await teamsOf(season_id, ivo);
  const season_team_id = team?.season_team_id;

  const change = (type: string, player: object, token = ivo) =>
    send('season/team-player/update', { type, seasonTeamPlayer: { season_team_id, ...player } }, token);
  await change('create', { player_id: 'p3', price: 7 });
  // Adding `p3` again without a price must neither list him twice nor wipe out the 7 he cost.
  await change('create', { player_id: 'p3' });
  await change('update', { player_id: 'p2', price: 9 });
  await change('delete', { player_id: 'p1' });
  // An update does not add anybody: `p4` is not in the squad, so it is refused.
  expect((await change('update', { player_id: 'p4' })).status).toBe(404);
  // From p1 and p2, p3 joins at 7, p2 is repriced to 9 and p1 goes, which leaves p2 and p3 in that
  // order.
  expect((await teamsOf(season_id, ivo))[0]?.season_team_players).toEqual([
    { season_team_id, player_id: 'p2', price: 9 },
    { season_team_id, player_id: 'p3', price: 7 },
  ]);
  expect((await send('season/team/players', { season_team_id }, ivo)).body).toEqual(['p2', 'p3']);

  const attempts: [string, object][] = [
    ['season/teams', { season_id }],
    ['season/update', { season_id, name: 'Presa' }],
    ['season/delete', { season_id }],
  ];
  // Sent with the demo token: the league exists but belongs to the other account, so each attempt
  // gives 403.
  for (const [path, body] of attempts) expect((await send(path, body)).status).toBe(403);
  // A team of somebody else gives 404, not 403, because teams are searched among the caller's own
  // leagues.
  expect((await change('delete', { player_id: 'p2' }, demo)).status).toBe(404);

  // The foreign `user_id` must be ignored. Were it stored, the league would vanish from its
  // owner's list on the next line.
  await send('season/update', { season_id, name: 'Altra', user_id: 'x' }, ivo);
  expect((await send('seasons', undefined, ivo)).body).toEqual([
    { season_id, name: 'Altra', season_type: 'mantra', updated_at: expect.any(String) },
  ]);
  await send('season/delete', { season_id }, ivo);
  expect((await send('seasons', undefined, ivo)).body).toEqual([]);
});

test('a league of the outside platform is found, imported and brought up to date', async () => {
  const lookUp = async (lega: string) => (await send('season/get-base-info-lega', { lega })).body;
  expect(await lookUp('nessuna')).toEqual({ notFound: true });
  // A league that is closed to outsiders is also reported as not found, but with a flag that sets
  // it apart from one that does not exist.
  expect(await lookUp('lega-a-porte-chiuse')).toEqual({ notFound: true, listone: true });
  const { teams: competitions, legaId } = await lookUp('lega-dei-cugini');
  const [{ id: competition_id, teams }] = competitions;

  // Picks the fourth team, not the first, so that an import which simply took the first as the
  // caller's would fail below.
  const request = { lega: 'lega-dei-cugini', competition_id, selectedTeam: teams[3] };
  const season: Season = (await send('season/import-league', request)).body;
  expect(season).toMatchObject({ revidazurid_lega_id: legaId, season_type: 'classic' });
  const imported = await teamsOf(season.season_id);
  expect(imported.findIndex(({ user_id }) => user_id)).toBe(3);

  const { season_team_id, season_team_players } = imported[3] ?? {};
  const gone = { season_team_id, player_id: season_team_players?.[0]?.player_id };
  // Removes one player by hand, so that the update has something to restore besides the trades.
  await send('season/team-player/update', { type: 'delete', seasonTeamPlayer: gone });
  expect((await teamsOf(season.season_id))[3]?.season_team_players).toHaveLength(24);
  await send('season/re-sync', { seasonId: season.season_id, revidazurid_lega_id: legaId });
  const synchronised = await teamsOf(season.season_id);
  const idsOf = (teams: SeasonTeam[]) =>
    teams.map((team) => team.season_team_players.map(({ player_id }) => player_id));
  // The comparison starts from the squads as imported, before the removal by hand.
  const [before, after] = [idsOf(imported), idsOf(synchronised)];
  // Each team has one new player, whom another one has given away.
  expect(after.map((ids, team) => ids.filter((id) => !before[team]?.includes(id)).length)).toEqual(
    Array(8).fill(1),
  );
  // Trades only move players between teams, so the league as a whole holds the same ones as
  // before. This also proves that the removed player is back.
  expect(after.flat().sort()).toEqual(before.flat().sort());
});

test('a lineup is kept by match day', async () => {
  const [season]: Season[] = (await send('seasons')).body;
  const season_id = season?.season_id ?? '';
  const [team] = await teamsOf(season_id);
  const lineup = { lineup_id: randomUUID(), season_id, season_team_id: team?.season_team_id, match_day: 24 };
  // Saves the same lineup twice with different modules; the second must replace the first, so one
  // entry is expected and not two.
  for (const module of ['4-3-3', '3-5-2']) {
    await send('season/lineup/update', { ...lineup, module, players: ['p1'] });
  }
  const kept = [{ ...lineup, module: '3-5-2', players: ['p1'] }];
  expect((await send('season/lineups', { season_id, match_day: 24 })).body).toEqual(kept);
  // Another match day of the same league has no lineup and gives an empty list, not an error.
  expect((await send('season/lineups', { season_id, match_day: 25 })).body).toEqual([]);
});

test('a creator sees the squad that somebody asks him about, and no other', async () => {
  const { password } = settings.demo;
  const signIn = async (name: string) =>
    (await sandbox.logIn({ email: `${name}@brivolo.example`, password })).id_token;
  const [palmira, radio] = [await signIn('ziapalmira'), await signIn('radiorigorino')];
  // A request is addressed by the creator's id, which differs from the token and has to be read
  // from the user's profile.
  const { creator_id } = (await send('user', undefined, palmira)).body;
  const [season]: Season[] = (await send('seasons')).body;
  const own = (await teamsOf(season?.season_id ?? '')).find(({ user_id }) => user_id);
  const season_team_id = own?.season_team_id;
  const squad = (token: string) => send('season/team/players', { season_team_id }, token);
  // Each call uses fresh ids, so the two requests below are separate ones about the same team.
  const ask = (token: string) =>
    send(
      'advice-request/create',
      {
        ...{ id: randomUUID(), advice_id: randomUUID(), advice_type: 'scambio', request_type: 'premium' },
        ...{ creator_id, day: 24, season: 's_24_25', advice_data: { season_team_id } },
      },
      token,
    );

  // Asking about a team that is not one's own must not open it: this account names the demo
  // account's squad, and the creator still gets a 404.
  await ask(ivo);
  expect((await squad(palmira)).status).toBe(404);
  await ask(demo);
  expect((await squad(palmira)).body).toEqual(own?.season_team_players.map(({ player_id }) => player_id));
  // The second creator was not asked, so being a creator is not enough to see the squad.
  expect((await squad(radio)).status).toBe(404);
});
