import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import { store } from '@/store/store';
import { changeAuction, entriesFor } from './auctionMenu';

jest.mock('@/modules/shared/asta/league/notifyRooms');

const league = { fantaleague_id: 'friends', fantaleague_name: 'Amici', num_credits: 500, admin_id: 'ada' };
const common = { elementId: 'friends', elementType: 'asta', oldCredits: 500 } as const;

afterEach(async () => {
  resetQueryCaches(store.dispatch);
  await new Promise(requestAnimationFrame);
});

test.each([
  ['ada', ['update', 'update_credits', 'delete']],
  ['bice', ['delete']],
  [undefined, ['delete']],
])('%s is offered %j', (uid, ids) => {
  expect(entriesFor(uid, league).map(({ id }) => id)).toEqual(ids);
});

test('only what was changed is sent', async () => {
  const calls = serve(({ path }) => (path.endsWith('fetch') ? [200, league] : 200));
  await changeAuction(league, { ...common, type: 'update', name: 'Amici miei', credits: 500 });
  await changeAuction(league, { ...common, type: 'update_credits', name: 'Amici', credits: 600 });
  const updates = calls.filter(({ path }) => path.endsWith('update'));
  expect(updates.map(({ body }) => JSON.parse(body))).toEqual([
    { fantaleague_id: 'friends', fantaleague_name: 'Amici miei' },
    { fantaleague_id: 'friends', num_credits: 600 },
  ]);
});
