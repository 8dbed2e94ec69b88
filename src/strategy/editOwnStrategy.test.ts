import { generalApi } from '@/api/main/generalApi';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import type { Strategy } from '@/store/records/strategies';
import { type AuthUser, setUser } from '@/store/slices/auth';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { isOwnStrategyOpen } from './editOwnStrategy';

const open = (user_id?: string) => store.dispatch(setStrategy({ strategy_id: 's', user_id } as Strategy));

afterEach(() => resetQueryCaches(store.dispatch));

test.each([
  ['me', undefined, undefined, false],
  [undefined, undefined, undefined, false],
  ['me', 'me', undefined, true],
  ['creator', 'me', ['other'], false],
  [undefined, 'me', ['other'], false],
  [undefined, 'me', ['s'], true],
])('a strategy of %s is open to %s, whose list is %j: his own? %p', async (user_id, uid, own, isOwn) => {
  store.dispatch(setUser({ user: uid ? ({ uid } as AuthUser) : null }));
  if (own) {
    const strategies = own.map((strategy_id) => ({ strategy_id }) as Strategy);
    await store.dispatch(generalApi.util.upsertQueryData('getStrategies', undefined, strategies));
  }
  open(user_id);
  expect(isOwnStrategyOpen(store.getState())).toBe(isOwn);
});
