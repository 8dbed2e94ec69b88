/*
 * Takes one repairAuctionMaker through three tries, against a fake server and a mocked realtime
 * client. The first try creates the auction but fails to write the rosters, the second only
 * writes, and the third, with another team, asks for the auction again. The same maker has to
 * serve all three, as it remembers what is done.
 */
import { realtimeClient } from '@/api/realtime';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import { setUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { repairAuctionMaker } from './repairAuction';

const teams = ['t1', 't2'].map((team_id) => ({ team_id, name: team_id.toUpperCase() }));
const me = { uid: 'me', email: '', role: 'user', image: null, username: null, creator_id: null };
const competition = { id: 'c', name: 'Campionato', type: 1, teams };
/**
 * Type 2 becomes mantra in the request, since only 1 gives classic.
 */
const league = { competitions: { c: competition }, slug: 'bar', legaName: 'Bar', type: 2, legaId: 7 };

afterEach(async () => {
  resetQueryCaches(store.dispatch);
  jest.restoreAllMocks();
  await new Promise(requestAnimationFrame);
});

test('a try after the room has refused the rosters creates no second auction', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  let count = 0;
  // Each creation gets a purchase id of its own, p1 and then p2, so the rosters show which one
  // they came from.
  const calls = serve(({ path }) => {
    if (!path.endsWith('fantaleague/create')) return 200;
    count += 1;
    return [200, { db: 3, purchases: [{ purchase_id: `p${count}` }] }];
  });
  const written = jest.spyOn(realtimeClient, 'update').mockImplementation(() => Promise.resolve());
  // Gives no promise the first time, which the first try has to end in a rejection.
  written.mockReturnValueOnce(undefined);
  const created = () =>
    calls.filter(({ path }) => path.endsWith('fantaleague/create')).map(({ body }) => JSON.parse(body));

  // Has to come before the first try, as the uid goes into the request as user_id of the own team.
  store.dispatch(setUser({ user: me }));
  const create = repairAuctionMaker();
  const choice = { league, competition, team: { team_id: 't2', name: 'T2' } };
  await expect(create(choice)).rejects.toThrow();
  const fantaleague_id = await create(choice);
  expect(created()).toHaveLength(1);
  expect(created()[0]).toMatchObject({
    fantaleague_id,
    asta_type: 'mantra',
    lega_slug: 'bar',
    type: 'import',
  });
  expect(created()[0].fanta_teams).toMatchObject([
    { team_id: 't1', team_name: 'T1', user_id: null },
    { team_id: 't2', team_name: 'T2', user_id: 'me' },
  ]);
  const rosters = { p1: { purchase_id: 'p1' } };
  // Both tries write the same rosters to the same place. The 3 is the db of the only reply so far,
  // kept for the second try.
  expect(written.mock.calls).toEqual(Array(2).fill([`purchases/${fantaleague_id}`, rosters, 3]));

  // Another own team: the same auction, without the rosters that it had before.
  await create({ ...choice, team: { team_id: 't1', name: 'T1' } });
  // Two requests, but one id: the maker draws it once and keeps it when the choice changes.
  expect(created().map((body) => body.fantaleague_id)).toEqual([fantaleague_id, fantaleague_id]);
  // The rosters of the earlier choice go out as null beside the new ones, so p1 does not stay in
  // the room.
  expect(written.mock.lastCall?.[1]).toEqual({ p1: null, p2: { purchase_id: 'p2' } });
});
