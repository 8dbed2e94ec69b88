/*
 * Checks what happens to a kept import when the administrator opens the league again. `comeBackTo`
 * fills the store, keeps a creation with outdated values, runs `bringMissingRosters`, and returns
 * the bodies of the requests that were sent. Either the auction is created again with its present
 * settings, or nothing is asked; in both cases the kept record must be gone.
 */
import { serve } from '@/api/testing/fakeServer';
import { storage } from '@/platform/storage';
import { setAsta } from '@/store/slices/asta';
import { setCredentials, setUser } from '@/store/slices/auth';
import { setPurchases } from '@/store/slices/purchases';
import { store } from '@/store/store';
import { substitutePurchases } from '../line/substitutePurchases';
import { sampleLeague } from '../testing/sampleLeague';
import { bringMissingRosters, keepImport } from './importedRosters';

// The rosters are not really replaced here: the test needs only the call, and a promise that can
// be awaited.
jest.mock('../line/substitutePurchases', () => ({ substitutePurchases: jest.fn(async () => {}) }));

const { fantaleague_id, admin_id: uid = '', fantateams } = sampleLeague();
const inTeams = (user_id: string | null) => ({
  fantateams: fantateams.map((team) => ({ ...team, user_id })),
});

/** What is asked of the services when the administrator comes back to this league. */
async function comeBackTo(league: Parameters<typeof sampleLeague>[0]) {
  const asked: { counter_time?: number; fanta_teams?: { team_name?: string }[] }[] = [];
  serve(({ body }) => {
    asked.push(JSON.parse(body));
    return [200, { fantaleague_id, fantateams, purchases: [] }];
  });
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
  // The user must be the league's administrator, or `bringMissingRosters` returns early and the
  // record stays.
  store.dispatch(
    setUser({ user: { uid, email: '', role: 'user', image: null, username: uid, creator_id: null } }),
  );
  store.dispatch(setAsta(sampleLeague(league)));
  store.dispatch(setPurchases([]));
  const fanta_teams = fantateams.map(({ fantateam_id }) => ({
    fantateam_id,
    team_name: 'old',
    user_id: null,
  }));
  // The kept values differ from the league's on purpose: a counter of 10 against 25, and 'old' for
  // each team name. The request shows which of them won.
  keepImport({ fantaleague_id, invitation_id: 'i', counter_time: 10, fanta_teams });
  await bringMissingRosters();
  return asked;
}

test('an auction whose rosters are still to come keeps what was changed since it was made', async () => {
  const [asked] = await comeBackTo({ ...inTeams(null), counter_time: 25 });
  expect(asked).toMatchObject({
    counter_time: 25,
    fanta_teams: fantateams.map(({ team_name }) => ({ team_name })),
  });
  expect(substitutePurchases).toHaveBeenCalled();
  expect(storage.getString('started_import')).toBeUndefined();
});

test('an auction that somebody has joined is not made anew', async () => {
  // One `user_id` other than the administrator's is enough to prevent the request, though the list
  // of purchases is empty.
  expect(await comeBackTo(inTeams('friend'))).toEqual([]);
  expect(storage.getString('started_import')).toBeUndefined();
});
