import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import type { PlayerInterest } from '@/store/records/news';
import { store } from '@/store/store';
import { saveInterest } from './saveInterest';

afterEach(async () => {
  resetQueryCaches(store.dispatch);
  await new Promise(requestAnimationFrame);
});

test('every wish reaches the service, and one whose reply was lost counts', async () => {
  const saved: PlayerInterest = { player_id: 'p' };
  const paths = serve(async ({ path, body }) => {
    if (path.endsWith('/interests')) return [200, [saved]];
    Object.assign(saved, JSON.parse(body));
    throw new TypeError('offline');
  });
  for (const isOn of [true, false]) {
    expect(await saveInterest({ player_id: 'p', follow: isOn })).toBe(true);
    expect(await saveInterest({ player_id: 'p', target: isOn })).toBe(true);
  }
  expect(paths.flatMap(({ path }) => path.match(/player\/(?!interests)(.*)/)?.[1] ?? [])).toEqual([
    'follow',
    'target',
    'unfollow',
    'untarget',
  ]);
  expect(store.getState().appGeneral.showSnackbar).toBe(false);
});
