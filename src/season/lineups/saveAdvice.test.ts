/*
 * Runs `saveAdvice` against the app's store and a fake server whose table is the array `server`.
 * Each test starts with an empty table already read into the cache, so that an edit has a reply to
 * change. `shown` tells what a creator would see and `server` what was stored; the tests compare
 * both before and after a save settles.
 */
import { generalApi } from '@/api/main/generalApi';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import type { DeployabilityEntry } from '@/store/records/seasons';
import { store } from '@/store/store';
import { saveAdvice } from './saveAdvice';

const REFUSED = 400;

const table = { creator_id: 'zia', day: 24 };
const { getDeployability } = generalApi.endpoints;
/**
 * One text for each cached entry, such as "a up", so that a second entry for a player would show
 * as a second text.
 */
const shown = () =>
  getDeployability
    .select(table)(store.getState())
    .data?.map(({ player_id, advise }) => `${player_id} ${advise}`);

let server: DeployabilityEntry[];
let isRefusing: boolean;

beforeEach(async () => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  server = [];
  isRefusing = false;
  // Any path but an update answers with the whole table. A refusal comes before the change is
  // applied, so the table keeps its earlier advice.
  serve(({ path, body }) => {
    if (!path.endsWith('/update')) return [200, server];
    if (isRefusing) return REFUSED;
    const change = JSON.parse(body);
    // Entries are matched by id alone, not by player: a save under a new id would add a second row
    // for the same player, which the length check would catch.
    const known = server.find(({ deployability_id }) => deployability_id === change.deployability_id);
    if (known) Object.assign(known, change);
    else server.push(change);
    return 200;
  });
  await store.dispatch(getDeployability.initiate(table));
});
afterEach(async () => {
  resetQueryCaches(store.dispatch);
  // The store tells its subscribers a frame later.
  await new Promise(requestAnimationFrame);
  jest.restoreAllMocks();
});

test('however often and on however many phones a player is advised, he has one entry', async () => {
  const first = saveAdvice({ ...table, player_id: 'a', advise: 'up' });
  const second = saveAdvice({ ...table, player_id: 'a', advise: 'down' });
  // Looked at before either save is awaited, so this is the edit shown at once and not an answer
  // of the server.
  expect(shown()).toEqual(['a down']);
  expect(await Promise.all([first, second])).toEqual([true, true]);

  // Meanwhile on the other phone.
  const other = { ...table, deployability_id: 'other', player_id: 'b', deployability_value: 7, advise: 'up' };
  // Put into the table behind the store's back: the cache does not have this entry, and the next
  // save has to find its id by reading again.
  server.push(other as DeployabilityEntry);
  await saveAdvice({ ...table, player_id: 'b', advise: 'bet' });
  await saveAdvice({ ...table, player_id: 'b', advise: null });
  expect(server).toMatchObject([
    { player_id: 'a', advise: 'down' },
    { deployability_id: 'other', deployability_value: 7, advise: null },
  ]);
  expect(server).toHaveLength(2);
});

test('refused advice gives way to what the server has', async () => {
  await saveAdvice({ ...table, player_id: 'a', advise: 'up' });
  isRefusing = true;
  const refused = saveAdvice({ ...table, player_id: 'a', advise: 'down' });
  expect(shown()).toEqual(['a down']);
  // A refusal resolves to false and does not reject, so the caller needs no `catch`.
  expect(await refused).toBe(false);
  expect(shown()).toEqual(['a up']);
  expect(store.getState().appGeneral.showSnackbar).toMatchObject({ failed: true });
});
