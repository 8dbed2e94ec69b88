/*
 * Runs the loading modules against the real store, while network, document folder, device and
 * analytics are replaced. A typical test publishes a file, lets `checkPlayers` fetch it and
 * `loadCurrentPlayers` read it, then looks at the players in the store. The fake network and
 * folder are set up anew for each test. The store and the modules' own memory live on between
 * tests, so the setup resets what matters and some tests use a season of their own.
 */
import { gzipSync } from 'node:zlib';
import { waitFor } from '@testing-library/react-native';
import { generalApi } from '@/api/main/generalApi';
import type { useGetExtraPlayerStats } from '@/api/main/hooks';
import appConfig from '@/config';
import { asyncStorage } from '@/platform/asyncStorage';
import { playerOverridable } from '@/store/records/playerOverridable';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { setAllPlayers, updateAllPlayers } from '@/store/slices/player';
import { store } from '@/store/store';
import { checkPlayers } from './checkPlayers';
import { loadCurrentPlayers } from './loadCurrentPlayers';
import { requestPastPlayers } from './loadPastPlayers';
import { updateUsedPlayers } from './playerFigures';
import { importEuroleghePlayers, setSerieAPlayers } from './playerSets';
import { claimRoles, forgetRoleChoices, updatePlayersWithOverride } from './roleSources';

// The web version keeps documents through `caches`, which the setup replaces by a map in memory.
jest.mock('@/platform/documents', () => jest.requireActual('@/platform/documents.web'));
// The build limits further down are chosen around this 140.
jest.mock('@/platform/device', () => ({ device: { platform: 'ios', buildNumber: 140 } }));
jest.mock('@/analytics', () => ({ mixpanel_events: {}, trackEvent: jest.fn() }));

const season = appConfig.currentSeason;
const past = 's_23_24';
const [dual] = Object.values(playerOverridable);
if (!dual) throw new Error('The table of players with two roles is empty.');

type Answer = () => Response | Promise<Response>;
const json = (body: unknown) => () => new Response(JSON.stringify(body));
const failing = () => Promise.reject(new TypeError('Network request failed'));

/** By the end of the address. Whatever is missing cannot be reached. */
let answers: Record<string, Answer>;
let requests: string[];
/** Has the device room for no more than the files themselves? */
let isFull: boolean;

const record = (player_id: string) => ({ player_id, name: player_id, role: 'D', mantra_roles: ['Dc'] });
/**
 * Gives back a function, so that every request gets a new `Response`: a body can be read just
 * once.
 */
const fileOf =
  (...ids: string[]) =>
  () =>
    new Response(gzipSync(JSON.stringify(ids.map(record))));

/**
 * Undefined means that the season was never stored, which differs from an empty list.
 */
const idsOf = (code = season) => store.getState().player.allPlayers[code]?.map(({ player_id }) => player_id);

beforeEach(async () => {
  const documents = new Map<string, Response>();
  const folder = {
    // Reading uses up a body, so a copy is handed out and the stored one stays readable.
    match: async (name: string) => documents.get(name)?.clone(),
    put: async (name: string, content: Response) => {
      // Names with other endings are still stored, so a download can succeed while its unpacked
      // copy is refused.
      if (isFull && name.endsWith('.json')) throw new Error('No room');
      documents.set(name, content);
    },
    delete: async (name: string) => documents.delete(name),
  };
  Object.assign(global, { caches: { open: async () => folder } });
  jest.spyOn(console, 'log').mockImplementation();
  answers = {};
  requests = [];
  isFull = false;
  jest.spyOn(global, 'fetch').mockImplementation(async (input, init) => {
    const { url, method } = new Request(input, init);
    requests.push(`${method} ${url}`);
    // The first key that occurs in the address decides; without one, the request fails like a lost
    // connection.
    const [, answer = failing] = Object.entries(answers).find(([end]) => url.includes(end)) ?? [];
    // Rejects when the caller aborts, so that a time limit can end a request whose answer never
    // settles.
    const givenUp = new Promise<never>((_, reject) => init?.signal?.addEventListener('abort', reject));
    return Promise.race([answer(), givenUp]);
  });
  await asyncStorage.clear();
  // Comes before the store is emptied: after a test with the other leagues, the Serie A list would
  // otherwise still be set aside.
  setSerieAPlayers();
  store.dispatch(setAllPlayers({}));
});
afterEach(() => jest.restoreAllMocks());

const getExtraPlayers = ((body) =>
  store.dispatch(generalApi.endpoints.getExtraPlayerStats.initiate(body))) as ReturnType<
  typeof useGetExtraPlayerStats
>;

/**
 * Announces a version and serves its file. Publishing the same number again replaces the content,
 * which shows whether the app downloads a version it already knows.
 */
function publish(version: number, ...ids: string[]) {
  answers.version_new = json({ players_version: version });
  answers[`2025/version_${version}.gz`] = fileOf(...ids);
}

test('a new file during use keeps owners and roles, and the records that are the same in it', async () => {
  publish(1, 'a', dual.player_id);
  await checkPlayers();
  await loadCurrentPlayers();
  updateUsedPlayers({ a: { price: 12, owner: 'Rossa' } });
  updatePlayersWithOverride('league', { [dual.player_id]: { role: dual.change } });
  const before = store.getState().player.allPlayers[season];

  // Same two records and one more, under a new number, so the whole list is built again while the
  // owner and the role live in the store alone.
  publish(2, 'a', dual.player_id, 'new');
  await checkPlayers();
  await loadCurrentPlayers();
  const after = store.getState().player.allPlayers[season];
  // All three records say 'D', so the name decides the order. Sorting uses the records, hence the
  // changed role does not move its player.
  expect(after?.map(({ player_id, owner }) => [player_id, owner])).toEqual([
    [dual.player_id, 'Svincolato'],
    ['a', 'Rossa'],
    ['new', 'Svincolato'],
  ]);
  expect(after?.[0]?.role).toBe(dual.change);
  // Compared by reference: a rebuilt player who equals the stored one must be given up for the
  // stored object.
  expect(after?.slice(0, 2).every((player, place) => player === before?.[place])).toBe(true);
});

test('last season’s file is neither shown nor kept, whatever its version', async () => {
  publish(7, 'old');
  await checkPlayers();
  // Makes the file just fetched look like one from an earlier season. With no answers left, the
  // check cannot replace it, so it must count as absent.
  await asyncStorage.setItem('player_season', past);
  answers = {};
  await loadCurrentPlayers();
  await checkPlayers();
  expect(idsOf()).toBeUndefined();
  expect(store.getState().player.missing['serie-a']).toBe(true);

  // The number is 7 as before. It is fetched all the same, because the stored season differs from
  // the current one.
  publish(7, 'new');
  await checkPlayers();
  await loadCurrentPlayers();
  expect(idsOf()).toEqual(['new']);
});

test('a file that an earlier version of the app has fetched serves until there is a new one', async () => {
  publish(7, 'old');
  await checkPlayers();
  // Without a stored season the file does not count as another season's, so it may be shown. It
  // does not count as this season's either, so even an equal version 7 is downloaded at the next
  // opportunity.
  await asyncStorage.removeItem('player_season');
  answers = {};
  await checkPlayers();
  await loadCurrentPlayers();
  expect(idsOf()).toEqual(['old']);
  publish(7, 'new');
  await checkPlayers();
  await loadCurrentPlayers();
  expect(idsOf()).toEqual(['new']);
});

test('a device that has no room for the unpacked list still shows the new one', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  publish(1, 'a');
  await checkPlayers();
  isFull = true;
  publish(2, 'b');
  await checkPlayers();
  await loadCurrentPlayers();
  // An 'a' here would mean that the list of version 1 was served although version 2 had been
  // fetched.
  expect(idsOf()).toEqual(['b']);
});

test('a file without a player is fetched again, and the list that is there stays', async () => {
  publish(1, 'a');
  await checkPlayers();
  await loadCurrentPlayers();
  // An empty list counts as unreadable: the load marks the version '0' and returns before it
  // touches the store, so 'a' stays.
  publish(2);
  await checkPlayers();
  await loadCurrentPlayers();
  expect(idsOf()).toEqual(['a']);

  // Still version 2, but '0' is stored by now, so the numbers differ and the file is fetched
  // again.
  publish(2, 'b');
  await checkPlayers();
  await loadCurrentPlayers();
  expect(idsOf()).toEqual(['b']);
});

test('a broken record costs none of the others, and a player without a name can be searched for', async () => {
  const reported = jest.spyOn(console, 'error').mockImplementation();
  publish(1);
  // Three kinds of damage: an empty entry, statistics that make the conversion throw, and a null
  // name, which becomes an empty string.
  const records = [
    null,
    { ...record('broken'), stats: [null] },
    { ...record('unnamed'), name: null },
    record('a'),
  ];
  answers['2025/version_1.gz'] = () => new Response(gzipSync(JSON.stringify(records)));
  await checkPlayers();
  await loadCurrentPlayers();
  const players = store.getState().player.allPlayers[season] ?? [];
  expect(Object.fromEntries(players.map(({ player_id, name }) => [player_id, name]))).toEqual({
    unnamed: '',
    a: 'a',
  });
  // Just 'broken' is reported; the null entry is filtered out before anything is built from it.
  expect(reported).toHaveBeenCalledTimes(1);
});

test('a new file brings the matches that belong to it', async () => {
  answers['next-matches'] = json({ day: 24, nextMatches: [] });
  answers['played-matches'] = json([]);
  publish(1, 'a');
  await checkPlayers();
  const { getNextMatches, getPlayedMatches } = generalApi.endpoints;
  // The queries stay subscribed, because invalidating a tag refetches at once just those in use.
  const queries = [
    store.dispatch(getNextMatches.initiate({ season })),
    store.dispatch(getPlayedMatches.initiate({})),
  ];
  await Promise.all(queries);
  const reads = () => requests.filter((request) => /(next|played)-matches/.test(request)).length;
  // The version is unchanged, so the check returns before it invalidates anything and the count
  // stays at the two first reads.
  await checkPlayers();
  expect(reads()).toBe(2);
  publish(2, 'a');
  await checkPlayers();
  // Leaves time for the refetches to start. Two more reads make four.
  await new Promise(requestAnimationFrame);
  expect(reads()).toBe(4);
  for (const query of queries) query.unsubscribe();
});

test('the first list is no news, the next one is', async () => {
  const news = () => store.getState().appGeneral.showSnackbar;
  // The store outlives the tests, so a message from an earlier one has to be cleared first.
  store.dispatch(setShowSnackbar(false));
  publish(1, 'a');
  await checkPlayers();
  expect(news()).toBe(false);
  publish(2, 'a');
  await checkPlayers();
  expect(news()).toMatchObject({ message: 'Lista Giocatori Aggiornati', isAside: true });
});

test('two checks at once download a new file once', async () => {
  publish(1, 'a');
  await Promise.all([checkPlayers(), checkPlayers()]);
  // The second check waits for its turn on the file, then finds version 1 already stored and
  // returns without a download.
  expect(requests.filter((request) => /GET .*version_1/.test(request))).toHaveLength(1);
});

test('a host that never answers does not hold up the next check', async () => {
  publish(1, 'a');
  answers['2025/version_1.gz'] = () => new Promise(() => {});
  jest.useFakeTimers();
  const check = checkPlayers();
  // These 61 simulated seconds have to outlast the time limit of the request; the abort then ends
  // the download, and the check with it.
  await jest.advanceTimersByTimeAsync(61_000);
  jest.useRealTimers();
  await check;
  // Puts a real file in place of the hanging answer. The number can stay 1, since a failed
  // download stores no version.
  publish(1, 'a');
  await checkPlayers();
  await loadCurrentPlayers();
  expect(idsOf()).toEqual(['a']);
});

test('an old build stays out until the service lets it in, whatever fails in between', async () => {
  const isBlocked = async (answer: Answer) => {
    // No player file can be reached here. The block is set all the same, because it is dispatched
    // before the download starts.
    answers = { version_new: answer };
    await checkPlayers();
    return store.getState().appGeneral.blockAppForUpdate;
  };
  // 140 is below 150, so the build is blocked. The failure that follows dispatches nothing and
  // leaves the block as it is.
  expect(await isBlocked(json({ players_version: 1, min_ios_build: 150 }))).toBe(true);
  expect(await isBlocked(failing)).toBe(true);
  // A build equal to the minimum may run: 140 < 140 is false. The Android limit of 150 does not
  // count on iOS.
  expect(await isBlocked(json({ players_version: 1, min_ios_build: 140, min_android_build: 150 }))).toBe(
    false,
  );
  expect(await isBlocked(failing)).toBe(false);
});

test('an earlier season is fetched once for all who want it, and again for a new version', async () => {
  const leave = jest.fn();
  const want = (version: number) => requestPastPlayers({ season: past, version, getExtraPlayers }, leave);
  const fetched = (version: number) =>
    requests.filter((request) => request.startsWith('GET') && request.includes(`version_${version}`)).length;
  answers['2024/version_7.gz'] = fileOf('a', 'b');
  answers['missing-players'] = json([record('late')]);
  // The first caller loses interest at once, the second joins the load already under way. That
  // load must go on for the second and download just once.
  want(7)();
  want(7);
  await waitFor(() => expect(idsOf(past)).toEqual(['a', 'b', 'late']));
  const shown = store.getState().player.allPlayers[past];
  want(7);
  expect(fetched(7)).toBe(1);

  // Version 8 cannot be had, so the local file of version 7 serves again. The extra players cannot
  // be had either, which is why 'late' is gone.
  answers = {};
  want(8);
  await waitFor(() => expect(idsOf(past)).toEqual(['a', 'b']));
  expect(store.getState().player.allPlayers[past]).not.toBe(shown);
  // Nobody is sent away as long as a local file can be read.
  expect(leave).not.toHaveBeenCalled();
});

test('whoever still wants a season that cannot be had is told to leave it', async () => {
  const [gone, waiting] = [jest.fn(), jest.fn()];
  // A season that no other test loads: players already in the store would keep `leave` from being
  // called.
  const lost = { season: 's_19_20', version: 1, getExtraPlayers };
  // Withdrawn in the same breath, so this callback is no longer in the set when the load fails.
  requestPastPlayers(lost, gone)();
  requestPastPlayers(lost, waiting);
  await waitFor(() => expect(waiting).toHaveBeenCalledTimes(1));
  expect(gone).not.toHaveBeenCalled();
});

describe('with the other leagues', () => {
  const foreign = { ...record('foreign'), gamestats: [] };
  // Dispatches straight to the store, as a finished load would, without files or network.
  const load = (...ids: string[]) => {
    const players = ids.map((id) => ({
      ...record(id),
      role: 'D' as const,
      mantra_roles: [],
      team_name_short: '',
    }));
    store.dispatch(updateAllPlayers({ season, players: { [season]: players } }));
  };
  beforeEach(() => {
    answers.euroleghe_players = json([foreign]);
    load('a');
  });

  test('an answer after the return to Serie A comes too late', async () => {
    // Not awaited yet: the return to Serie A must happen while the answer is still on its way.
    const loading = importEuroleghePlayers();
    setSerieAPlayers();
    await loading;
    expect(idsOf()).toEqual(['a']);
  });

  test('Serie A comes back after two wishes in a row, and with the players loaded meanwhile', async () => {
    await importEuroleghePlayers();
    // The second import finds foreign players on show. It must not set these aside as the list to
    // return to.
    await importEuroleghePlayers();
    setSerieAPlayers();
    expect(idsOf()).toEqual(['a']);

    await importEuroleghePlayers();
    // A load that ends while the other leagues are shown must not replace them, yet its players
    // must be there on the return.
    load('a', 'new');
    expect(idsOf()).toEqual(['foreign']);
    setSerieAPlayers();
    expect(idsOf()).toEqual(['a', 'new']);
  });

  test('a failure changes nothing', async () => {
    answers = {};
    await importEuroleghePlayers();
    expect(idsOf()).toEqual(['a']);
  });
});

test('the roles are those of the source in force, whoever else hears of new ones', () => {
  const { player_id, name, role, change } = dual;
  const player = { player_id, name, role, mantra_roles: [], team_name_short: '' };
  store.dispatch(updateAllPlayers({ season, players: { [season]: [player] } }));
  const present = () => store.getState().player.allPlayers[season]?.[0]?.role;
  // Starts without remembered choices, since earlier tests have given some to the 'league' source.
  forgetRoleChoices();
  const changed = { [player_id]: { role: change } };

  // 'auction' is not in force, so its change is remembered but not shown until that source is
  // claimed.
  updatePlayersWithOverride('auction', changed);
  expect(present()).toBe(role);
  claimRoles('auction');
  expect(present()).toBe(change);
  // An empty set from 'league' must not undo the roles of 'auction', which is in force.
  updatePlayersWithOverride('league', {});
  expect(present()).toBe(change);
  // 'game' has supplied no changes, so the player's own role returns. Claiming 'auction' again
  // brings its remembered change back.
  claimRoles('game');
  expect(present()).toBe(role);
  claimRoles('auction');
  expect(present()).toBe(change);
  forgetRoleChoices();
  expect(present()).toBe(role);
});
