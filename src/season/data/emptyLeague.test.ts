/*
 * Tests when deleteIfEmpty asks for a deletion and which league is selected afterwards, with the
 * real store and a fake server that answers by the end of the path. Each test starts with 'vuota'
 * selected and looks at the recorded requests, the store's selection or both.
 */
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import { setSeason } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { deleteIfEmpty } from './emptyLeague';
import { resyncLeague } from './leagueSync';

const league = (season_id: string, updated_at: string) => ({
  season_id,
  name: season_id,
  season_type: 'classic' as const,
  updated_at,
});
/**
 * Has the latest date of the three, so it would be chosen as its own successor if it were not
 * filtered out first.
 */
const empty = league('vuota', '2026-01-03');
const older = league('vecchia', '2026-01-01');
const newer = league('nuova', '2026-01-02');
const someTeam = { season_team_id: 't', name: 'Tordi', season_team_players: [] };

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(async () => {
  resetQueryCaches(store.dispatch);
  jest.restoreAllMocks();
  await new Promise(requestAnimationFrame);
});

// isDeleted tells whether the deletion was requested, not whether it succeeded: with 403 it is
// true, yet 'vuota' stays selected because the rejection skips the step that selects another.
test.each([
  ['is deleted, and the newest other one selected', [empty, older, newer], [], 200, true, 'nuova'],
  ['stays if its teams are back', [empty, newer], [someTeam], 200, false, 'vuota'],
  ['stays if it is somebody else’s', [newer], [], 200, false, 'vuota'],
  ['stays selected if the service refuses', [empty, newer], [], 403, true, 'vuota'],
  ['leaves nothing selected if it was the only one', [empty], [], 200, true, undefined],
] as const)('a league without teams %s', async (_, leagues, teams, deletion, isDeleted, selected) => {
  const calls = serve(({ path }) => {
    if (path.endsWith('/seasons')) return [200, leagues];
    if (path.endsWith('/season/teams')) return [200, teams];
    return deletion;
  });
  store.dispatch(setSeason(empty));
  await deleteIfEmpty(empty.season_id);
  expect(calls.some(({ path }) => path.endsWith('/season/delete'))).toBe(isDeleted);
  expect(store.getState().persisted.season?.season_id).toBe(selected);
});

test('a league whose deletion got no answer is gone all the same', async () => {
  let leagues = [empty, newer];
  serve(async ({ path }) => {
    if (path.endsWith('/seasons')) return [200, leagues];
    if (path.endsWith('/season/teams')) return [200, []];
    // The league leaves the list before the answer is lost, so reading the list again shows it
    // gone.
    leagues = [newer];
    throw new TypeError('offline');
  });
  store.dispatch(setSeason(empty));
  await deleteIfEmpty(empty.season_id);
  expect(store.getState().persisted.season?.season_id).toBe('nuova');
});

test('a league whose teams are being brought over is not taken for empty', async () => {
  let finish = () => {};
  const synchronised = new Promise<number>((resolve) => (finish = () => resolve(200)));
  const calls = serve(({ path }) => {
    if (path.endsWith('/re-sync')) return synchronised;
    return path.endsWith('/seasons') ? [200, [empty]] : [200, []];
  });
  store.dispatch(setSeason(empty));
  // Not awaited: the count of running synchronisations is raised before the first await, so the
  // next call already finds one under way and returns without a request.
  const sync = resyncLeague(empty.season_id, 'lega');
  await deleteIfEmpty(empty.season_id);
  finish();
  await sync;
  expect(calls.some(({ path }) => path.endsWith('/season/delete'))).toBe(false);
  // The count is back at 0 once the synchronisation has ended, so the same call now goes through.
  await deleteIfEmpty(empty.season_id);
  expect(calls.some(({ path }) => path.endsWith('/season/delete'))).toBe(true);
});
