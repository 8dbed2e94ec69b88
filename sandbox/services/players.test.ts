/*
 * Runs the player routes over HTTP against one sandbox and checks that their answers agree with
 * each other. The sandbox and a signed-in token are made once and shared, so a test that moves the
 * match day has to move it back. A typical test asks for the newest version number, downloads the
 * gzipped file of that version and compares its season totals with its figures per match day.
 * Others compare the file with the lists of absent, past and foreign players, or check who may
 * read and who may write.
 */
import { gunzipSync } from 'node:zlib';
import type { ConvertedPlayer, PlayerFileRecord, PlayerSeasonStats } from '@/store/records/playerFile';
import { playerOverridable } from '@/store/records/playerOverridable';
import { eurolegheTeams } from '@/store/records/teams';
import { settings } from '../settings';
import { openSandbox, type TestSandbox } from '../testing';

let sandbox: TestSandbox;
let token: string;
beforeAll(async () => {
  sandbox = await openSandbox();
  token = (await sandbox.logIn()).id_token;
});
afterAll(() => sandbox.close());

/**
 * The year is the one in which the season ends: the test of `s_23_24` reads 2024. No token is
 * sent, since the files are open to anybody.
 */
const fetchFile = (year: number, version: number, method = 'GET') =>
  fetch(`${sandbox.address}/content/players/serie_a/${year}/version_${version}.gz`, { method });

/**
 * The body has to arrive still compressed. Were it declared as gzip content encoding, `fetch`
 * would unpack it itself and `gunzipSync` would throw on plain JSON.
 */
async function readFile(year: number, version: number): Promise<PlayerFileRecord[]> {
  const content = await (await fetchFile(year, version)).arrayBuffer();
  return JSON.parse(gunzipSync(Buffer.from(content)).toString());
}

/**
 * Asked anew by each test instead of being kept, because the number moves with the match day.
 */
async function newestVersion(): Promise<number> {
  return (await sandbox.call('/main/players/version_new', { version: '6' })).body.players_version;
}

/**
 * `stats` may be one object or a list of them. Wrapping and flattening turns both into a list,
 * whose first entry counts; an empty list throws, so that no test passes on missing totals.
 */
function totals({ stats }: PlayerFileRecord): PlayerSeasonStats {
  const [season] = [stats].flat();
  if (!season) throw new Error('A record without totals');
  return season;
}

type Figure = keyof NonNullable<PlayerFileRecord['gamestats']>;
/**
 * Adds up one column of the match days. A missing column gives 0 and a day without a value adds 0,
 * so [1, null, 2] makes 3.
 */
const sum = ({ gamestats }: PlayerFileRecord, figure: Figure) =>
  (gamestats?.[figure] ?? []).reduce<number>((total, value) => total + Number(value ?? 0), 0);

test('signed out, a phone learns the newest version, its length, and fetches that file but no later one', async () => {
  const version = await newestVersion();
  const head = await fetchFile(2025, version, 'HEAD');
  const content = await (await fetchFile(2025, version)).arrayBuffer();
  expect(head.status).toBe(200);
  expect(Number(head.headers.get('content-length'))).toBe(content.byteLength);
  // Zero is asked for as well, so that the range is checked at both ends.
  for (const missing of [version + 1, 0]) expect((await fetchFile(2025, missing, 'HEAD')).status).toBe(404);
});

test('players have pictures of their own', async () => {
  const pictures = Object.keys(playerOverridable).map(async (id) => {
    const reply = await fetch(`${sandbox.address}/content/cartoon/${id}.webp`);
    expect(reply.headers.get('content-type')).toMatch(/^image/);
    return reply.text();
  });
  // Compares the pictures by content: one placeholder served for every id would leave a set of
  // size 1.
  expect(new Set(await Promise.all(pictures)).size).toBeGreaterThan(20);
});

test('the file has every squad, and everybody whose role can be switched', async () => {
  const players = await readFile(2025, await newestVersion());
  const byId = new Map(players.map((player) => [player.player_id, player]));
  // A map keeps one entry for each id, so equal sizes prove that no id occurs twice. The next line
  // does the same for names.
  expect(byId.size).toBe(players.length);
  expect(new Set(players.map(({ name }) => name)).size).toBe(players.length);
  for (const { player_id, name, role } of Object.values(playerOverridable)) {
    expect(byId.get(player_id)).toMatchObject({ name, role });
  }
  const clubs = new Set(players.map(({ team_name_short }) => team_name_short));
  expect(clubs.size).toBe(20);
  for (const club of clubs) {
    const count = (role: string) =>
      players.filter((player) => player.team_name_short === club && player.role === role).length;
    // The minimums add up to 25 players for a club. Gathering the four results in one list lets a
    // failure show which role falls short.
    expect([count('P') >= 3, count('D') >= 8, count('C') >= 8, count('A') >= 6]).not.toContain(false);
  }
});

test('some leave, a third seldom play, a few never do', async () => {
  const version = await newestVersion();
  const players = await readFile(2025, version);
  const share = (fits: (player: PlayerFileRecord) => boolean) => players.filter(fits).length / players.length;
  const states = (player: PlayerFileRecord) => player.gamestats?.state ?? [];
  // With one digit of precision the difference must stay below 0.05, so a share between 0.02 and
  // 0.12 passes here, and one between 0.35 and 0.45 on the next line.
  expect(share(({ season }) => season !== 's_25_26')).toBeCloseTo(0.07, 1);
  // The days played are one fewer than the version. At version 21 that is 20 days, and a player
  // with fewer than 6 appearances counts.
  expect(share((player) => (totals(player).presenze ?? 0) < 0.3 * (version - 1))).toBeCloseTo(0.4, 1);
  expect(share((player) => !states(player).some(Boolean))).toBeGreaterThan(0);
  expect(share((player) => states(player).includes('squalificato'))).toBeGreaterThan(0.1);
  expect(share((player) => states(player).includes('infortunato'))).toBeGreaterThan(0.2);
});

test('the players of the other European leagues are listed apart, for anybody', async () => {
  const serieA = new Set((await readFile(2025, await newestVersion())).map(({ player_id }) => player_id));
  const { body: players } = await sandbox.call('/main/euroleghe_players', undefined, { method: 'GET' });
  const clubs = new Set(players.map(({ team_name_short }: ConvertedPlayer) => team_name_short));
  // Both sides are sorted because `toEqual` compares lists in order, and the order of the clubs
  // does not matter.
  expect([...clubs].sort()).toEqual(Object.keys(eurolegheTeams).sort());
  for (const { player_id, stats, gamestats, mantra_10_median } of players as ConvertedPlayer[]) {
    expect(serieA.has(player_id)).toBe(false);
    const [season] = [stats].flat();
    // Here `gamestats` is a list with one row per match day, not an object of columns as in the
    // file. A row without a vote is no appearance.
    expect(gamestats.filter(({ vote }) => vote).length).toBe(season?.presenze);
    expect(mantra_10_median).toBeGreaterThan(0);
  }
});

test('totals, prices and match days agree', async () => {
  const version = await newestVersion();
  const players = await readFile(2025, version);
  for (const player of players) {
    const stats = totals(player);
    const { presenze = 0, starts_eleven, gf, r_plus, total_shots, shots_on_target } = stats;
    // Penalties are counted apart from other goals, so the two have to be added before they are
    // compared with the shots.
    const goals = Number(gf) + Number(r_plus);
    expect(stats).toMatchObject({
      gf: sum(player, 'gol_fatti'),
      r_plus: sum(player, 'rigori_fatti'),
      assist: sum(player, 'ass'),
      amm: sum(player, 'amm'),
      min_playing_time: sum(player, 'min_giocati'),
    });
    expect(presenze).toBeLessThan(version);
    expect(starts_eleven).toBeLessThanOrEqual(Number(presenze));
    expect(shots_on_target).toBeGreaterThanOrEqual(goals);
    expect(total_shots).toBeGreaterThanOrEqual(Number(shots_on_target));
    // The mean runs over the days he played, not over all days. Without an appearance it would be
    // 0 / 0, so the record must hold null.
    if (presenze) expect(stats.mv).toBeCloseTo(sum(player, 'vote') / presenze, 1);
    else expect(stats.mv).toBeNull();
    // Days without a price are skipped, and the first real price must be the starting one. A
    // player with no priced day must still stand at his starting price.
    const prices = (player.gamestats?.quotazione ?? []).filter((price) => price !== null);
    expect(prices[0] ?? player.quotazione).toBe(player.quotazione_start);
    expect(player.medians).toHaveLength(44);
  }
  const all = (figure: Figure) => players.reduce((total, player) => total + sum(player, figure), 0);
  // Holds for the league as a whole, not for one player: what goalkeepers concede is what others
  // score, penalties and own goals included.
  expect(all('gol_subiti')).toBe(all('gol_fatti') + all('rigori_fatti') + all('autogol'));
  expect(all('gol_subiti')).toBeGreaterThan(400);
  // Eleven starters for each of 20 clubs on each day played: at version 21 that is 20 × 20 × 11 =
  // 4400.
  expect(all('titolare')).toBe((version - 1) * 20 * 11);
});

test('an earlier season is complete but for the players who are listed apart', async () => {
  const season = 's_23_24';
  const { body: versions } = await sandbox.call('/main/players/versions', { season, league: 'serie_a' });
  const players = await readFile(2024, versions.serie_a_24);
  const { body: missing } = await sandbox.call(
    `/main/missing-players?season=${season}&league=serie_a`,
    undefined,
    { method: 'GET' },
  );
  const ids = new Set([...players, ...missing].map(({ player_id }) => player_id));
  expect(missing.length).toBeGreaterThan(0);
  // The union is as large as both lists together only if nobody is in both and nobody is listed
  // twice.
  expect(ids.size).toBe(players.length + missing.length);
  for (const { stats, gamestats } of [...players, ...missing]) {
    expect(stats).toMatchObject({ presenze: expect.any(Number) });
    expect(gamestats.state.length).toBeLessThanOrEqual(39);
  }
  const current = await readFile(2025, await newestVersion());
  const registered = (list: PlayerFileRecord[]) =>
    new Set(list.filter((player) => player.season === 's_25_26').map(({ player_id }) => player_id));
  const registeredNow = registered(current);
  const stillRegistered = [...registered(players)];
  expect(stillRegistered.length).toBeGreaterThan(300);
  // Whoever the older file marks as registered for `s_25_26` must be marked so in the newer file
  // too. Listing the exceptions, not counting them, names the culprits when it fails.
  expect(stillRegistered.filter((id) => !registeredNow.has(id))).toEqual([]);
  const { body: known } = await sandbox.call('/main/players', { last_active_year: 2024 });
  const knownIds = new Set(known.map(({ player_id }: PlayerFileRecord) => player_id));
  expect([...ids].filter((id) => !knownIds.has(id))).toEqual([]);
  expect(knownIds.size).toBe(known.length);
});

test('each match day brings a new file', async () => {
  const version = await newestVersion();
  await sandbox.call('/control/match-day', { day: 5 });
  const players = await readFile(2025, await newestVersion());
  expect(Math.max(...players.map(({ gamestats }) => gamestats?.state?.length ?? 0))).toBe(5);
  // Returns the shared sandbox to where it was, with the version read at the start serving as the
  // day. The tests that follow rely on it.
  await sandbox.call('/control/match-day', { day: version });
});

test('what only signed-in people see is refused to others', async () => {
  const [player] = Object.values(playerOverridable);
  const body = { player_id: player?.player_id, season: 's_24_25' };
  const open = ['players/version_new', 'players/versions', 'players', 'player/ratings'];
  for (const path of open) expect((await sandbox.call(`/main/${path}`)).status).toBe(200);
  const closed = ['players/stats', 'players/games', 'player/heatmap', 'player/get-season-info'];
  for (const path of closed) {
    // The same body goes out twice, so the token alone makes the difference between 401 and 200.
    expect((await sandbox.call(`/main/${path}`, body)).status).toBe(401);
    expect((await sandbox.call(`/main/${path}`, body, { token })).status).toBe(200);
  }
});

test('a creator changes a rating for everybody, nobody else does', async () => {
  const [player] = Object.values(playerOverridable);
  const rating = { player_id: player?.player_id, rating_classic: 4.5 };
  const update = (token: string) => sandbox.call('/main/player/update-rating', rating, { token });
  const { body: before } = await sandbox.call('/main/player/ratings');
  // The token is the demo account's, which is no creator. This runs before the creator's update,
  // and a rating that slipped through would show in neither list, so the status is checked.
  expect((await update(token)).status).toBe(403);
  const creator = { ...settings.demo, email: 'radiorigorino@brivolo.example' };
  expect((await update((await sandbox.logIn(creator)).id_token)).status).toBe(200);
  const { body: after } = await sandbox.call('/main/player/ratings');
  // Only the row of this player may differ, and in it only the classic rating; the fields that
  // were not sent keep their values.
  expect(after).toEqual(
    before.map((row: typeof rating) => (row.player_id === rating.player_id ? { ...row, ...rating } : row)),
  );
});
