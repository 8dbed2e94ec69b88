import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '../resetQueryCaches';
import { clientStore } from '../testing/clientStore';
import { serve } from '../testing/fakeServer';
import { useFollowPlayer, useGetAllPlayerInterests, useTargetPlayer, useUnFollowPlayer } from './hooks';

const store = clientStore('bearer');
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

afterEach(async () => {
  await act(async () => resetQueryCaches(store.dispatch));
  jest.restoreAllMocks();
});

test('one record per player gathers what the user wants with him, and forgets what failed', async () => {
  const calls = serve(({ path }) => {
    if (path.endsWith('/interests')) return [200, [{ player_id: 'p1', follow: true }]];
    return path.endsWith('/unfollow') ? 502 : 200;
  });
  const { result } = renderHook(
    () => ({
      list: useGetAllPlayerInterests()[0],
      byPlayer: useGetAllPlayerInterests({}, [{ type: 'unwrap', key: 'player_id' }])[0],
      follow: useFollowPlayer(),
      unFollow: useUnFollowPlayer(),
      target: useTargetPlayer(),
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.list).toHaveLength(1));
  expect(calls.map(({ path }) => path)).toEqual(['/serverless/production/news/player/interests']);

  await act(async () => {
    await Promise.all([
      result.current.target({ player_id: 'p1', target: true }),
      result.current.unFollow({ player_id: 'p1', follow: false }),
      result.current.follow({ player_id: 'p2', follow: true }),
    ]);
  });
  expect(result.current.byPlayer).toEqual({
    p1: { player_id: 'p1', follow: true, target: true },
    p2: { player_id: 'p2', follow: true },
  });
});
