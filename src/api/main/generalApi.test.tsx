/*
 * Exercises the generated API and its hooks against a fake server: optimistic edits and their
 * undoing, reads that overlap a save, the identity and lifetime of hook data, reloading by tag,
 * and the way arguments become requests. Most tests steer the order of events by holding answers
 * back as promises and settling them later. The real endpoint table is used where it has a fitting
 * endpoint; a small table on the game client covers the other cases, such as a mutation that
 * patches from its reply.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { otherRequests } from '../buildRequest';
import { apiGame } from '../clients';
import { rowsTagged, withPatches } from '../endpoint';
import { generateEndpoints } from '../generateEndpoints';
import { list, present, record } from '../replies';
import { resetQueryCaches } from '../resetQueryCaches';
import { type Answer, serve } from '../testing/fakeServer';
import { eachTestSignedIn } from '../testing/signedInStore';
import { generalApi, useGetData } from './generalApi';
import { useGetHeatmap, useGetPlayersRating, useUpdateRating } from './hooks';

/**
 * `p2` has no `rating_mantra`, so the rows differ in shape as well as in value.
 */
const ratings = [
  { player_id: 'p1', rating_classic: 1, rating_mantra: 1 },
  { player_id: 'p2', rating_classic: 2 },
];

const signedIn = eachTestSignedIn();
const { wrapper } = signedIn;

test('of two edits in flight on one row, the failing one takes back only its own', async () => {
  const answers: ((answer: Answer) => void)[] = [];
  // Reads are answered at once, saves are held. They queue up in the order they arrive, so
  // `answers[0]` belongs to the first update.
  serve(({ path }) =>
    path === '/main/player/ratings' ? [200, ratings] : new Promise<Answer>((answer) => answers.push(answer)),
  );
  const { result } = renderHook(() => ({ rows: useGetPlayersRating()[0], update: useUpdateRating() }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.rows?.p1).toEqual(ratings[0]));

  let first: Promise<unknown> = Promise.resolve();
  await act(async () => {
    // `unwrap` makes the promise reject when the save fails, which the test checks later. The
    // other two updates are not unwrapped.
    first = result.current.update({ player_id: 'p1', rating_classic: 5, xfmv: 6 }).unwrap();
    result.current.update({ player_id: 'p1', rating_mantra: 4 });
    result.current.update({ player_id: 'p3', rating_mantra: 3 });
  });
  // All three edits show before any save is answered. The hook gives the rows by `player_id`, and
  // `p3`, unknown until now, becomes a row of its own.
  expect(result.current.rows).toEqual({
    p1: { player_id: 'p1', rating_classic: 5, rating_mantra: 4, xfmv: 6 },
    p2: ratings[1],
    p3: { player_id: 'p3', rating_mantra: 3 },
  });

  await act(async () => {
    answers[0]?.(502);
    await expect(first).rejects.toMatchObject({ status: 502 });
  });
  // `rating_classic` returns from 5 to 1 and `xfmv` disappears, but `rating_mantra` stays 4.
  // Restoring a copy of the row taken before the first edit would have put it back to 1 and lost
  // the second edit.
  expect(result.current.rows).toEqual({
    p1: { player_id: 'p1', rating_classic: 1, rating_mantra: 4 },
    p2: ratings[1],
    p3: { player_id: 'p3', rating_mantra: 3 },
  });
  await act(async () => {
    // Settles the saves still open. The first was already answered with 502, and settling a
    // promise again has no effect.
    for (const answer of answers) answer(200);
  });
});

test.each(['before', 'after'])(
  'a list that was being read during an edit, and answers %s it is saved, is read again',
  async (order) => {
    let stored = ratings;
    const answers: Record<string, () => void> = {};
    serve(({ path }) => {
      // Built when the request arrives, not when it is answered. A read begun before the edit thus
      // carries the old ratings however late it is let through.
      const reply: Answer = [200, stored];
      return new Promise<Answer>((answer) => {
        // A later request on the same path replaces the earlier function, so answering a path
        // settles its latest request.
        answers[path] = () => answer(reply);
      });
    });
    const answer = (path: string) => act(async () => answers[path]?.());
    const { result } = renderHook(() => ({ list: useGetPlayersRating(), update: useUpdateRating() }), {
      wrapper,
    });
    const rating = () => result.current.list[0]?.p1?.rating_classic;
    // Lets the first request reach the server; otherwise there would be no function to call for it
    // yet.
    await act(async () => {});
    await answer('/main/player/ratings');
    await waitFor(() => expect(rating()).toBe(1));

    await act(async () => {
      // Starts a second read and leaves it open, so that the edit falls in the middle of it.
      result.current.list[2]();
    });
    await act(async () => {
      result.current.update({ player_id: 'p1', rating_classic: 5 });
    });
    // The save is the one path that is not the list's, so its url need not be written here.
    const [saving = ''] = Object.keys(answers).filter((path) => path !== '/main/player/ratings');
    const steps = ['/main/player/ratings', saving];
    stored = [{ player_id: 'p1', rating_classic: 5, rating_mantra: 1 }];
    // With `before` the stale list arrives first and the save second; with `after` it is the other
    // way round. In both cases the list still holds a rating of 1.
    for (const path of order === 'before' ? steps : steps.toReversed()) await answer(path);
    // Answers the extra read that the save has caused. Only this one was requested after `stored`
    // changed, so only it can bring the 5.
    await answer('/main/player/ratings');
    await waitFor(() => expect(rating()).toBe(5));
  },
);

test('transformed data keep their identity until the reply changes', async () => {
  serve(() => [200, ratings]);
  const { result, rerender } = renderHook(
    ({ star }: { star: number }) =>
      useGetData('getPlayersRating', undefined, [{ type: 'filter', key: 'rating_classic', value: star }]),
    { wrapper, initialProps: { star: 1 } },
  );
  expect(result.current[0]).toBeUndefined();
  await waitFor(() => expect(result.current[1]).toBe('fulfilled'));
  const [first] = result.current;
  expect(first).toEqual([ratings[0]]);
  rerender({ star: 2 });
  // `toBe` compares identity. The steps now ask for 2, but the reply is the same, so the hook must
  // hand back the very same array. The new steps count from the next reply on, which leaves `p2`.
  expect(result.current[0]).toBe(first);

  serve(() => [200, [ratings[1]]]);
  await act(async () => {
    await result.current[2]();
  });
  expect(result.current[0]).toEqual([ratings[1]]);
});

test('data: kept through a failed refetch, absent while skipped, for a new argument and after a reset', async () => {
  const calls = serve(() => [200, { points: [] }]);
  const { result, rerender } = renderHook(
    ({ player_id, skip }: { player_id: string; skip: boolean }) =>
      useGetHeatmap({ season: 's_24_25', player_id }, { skip }),
    { wrapper, initialProps: { player_id: 'p1', skip: true } },
  );
  expect(calls).toHaveLength(0);
  rerender({ player_id: 'p1', skip: false });
  await waitFor(() => expect(result.current[0]).toEqual({ points: [] }));

  serve(() => 502);
  await act(async () => {
    await result.current[2]();
  });
  // The failure shows in the status alone; the heatmap loaded before stays available beside it.
  expect(result.current.slice(0, 2)).toEqual([{ points: [] }, 'rejected']);

  rerender({ player_id: 'p1', skip: true });
  expect(result.current[0]).toBeUndefined();
  rerender({ player_id: 'p1', skip: false });
  // Checked without waiting: the entry of `p1` is still cached, so ending the skip shows it at
  // once.
  expect(result.current[0]).toEqual({ points: [] });
  rerender({ player_id: 'p2', skip: false });
  // The data of `p1` must not stand in while `p2` loads, or one player's heatmap would appear
  // under another.
  expect(result.current[0]).toBeUndefined();
  rerender({ player_id: 'p1', skip: false });
  await act(async () => resetQueryCaches(signedIn.store.dispatch));
  expect(result.current[0]).toBeUndefined();
});

test('a mutation’s tags are fetched again', async () => {
  const calls = serve(() => [200, { user_id: 'u1' }]);
  const { result } = renderHook(() => useGetData('getUserInfo', undefined), { wrapper });
  await waitFor(() => expect(result.current[1]).toBe('fulfilled'));
  // Dispatched outside the hook, so the second `/main/user` request can only come from the tag
  // that the query and the mutation share.
  await act(() => signedIn.store.dispatch(generalApi.endpoints.updateUser.initiate({ username: 'Pia' })));
  await waitFor(() =>
    expect(calls.map(({ path }) => path)).toEqual(['/main/user', '/main/user/update', '/main/user']),
  );
  await waitFor(() => expect(result.current[1]).toBe('fulfilled'));
});

const { query, mutation, nonOptimisticMutation } = rowsTagged<never>();
/**
 * In the patch, `id` serves twice: it picks the cached list by its argument and then the row in
 * that list. `rename` is sent only `to`, so the `id` has to come from the reply.
 */
const table = withPatches(
  {
    tagged: query<{ tags?: string[]; day?: number; text?: string; none?: string } | undefined>({
      url: '/tagged',
      method: 'GET',
    }),
    list: query<{ id: number }, { id: number; name: string }[]>({ url: 'list', reply: list }),
    rename: nonOptimisticMutation<{ to: string }, { id: number; name: string }>({
      url: 'rename',
      reply: record({ id: present }),
      method: 'PUT',
    }),
    read: mutation<{ a: string }>({ url: 'read', method: 'GET' }),
  },
  { rename: [{ function: 'list', type: 'update', findKeys: ['id'], params: ['id'] }] },
);
const gameProbe = generateEndpoints(apiGame, table, otherRequests);

test('how arguments travel', async () => {
  // Not tried again.
  const calls = serve(() => 502);
  const { getPlayer, getExtraPlayerStats, updateToken, getPlayers, getUserInfo } = generalApi.endpoints;
  const { tagged } = gameProbe.endpoints;
  // Holds the awkward cases at once: a list, a slash, a space, an ampersand, an apostrophe and an
  // undefined field that must not be sent.
  const fields = { day: 3, tags: ['a', 'b/c'], text: "d & e's", none: undefined };

  await signedIn.store.dispatch(getPlayer.initiate(fields));
  await signedIn.store.dispatch(tagged.initiate(fields));
  await signedIn.store.dispatch(tagged.initiate(undefined));
  await signedIn.store.dispatch(tagged.initiate({}));
  await signedIn.store.dispatch(getExtraPlayerStats.initiate({ season: 's_24_25', league: 'serie_a' }));
  await signedIn.store.dispatch(updateToken.initiate('push-token'));
  await signedIn.store.dispatch(getPlayers.initiate({ last_active_year: 2024 }));
  await signedIn.store.dispatch(getUserInfo.initiate());

  // The same `tags` become path segments for `getPlayer`, with the slash inside `b/c` escaped, and
  // one comma-joined parameter for `tagged`. An empty argument leaves no question mark behind. The
  // token travels as bare text, not as quoted JSON. `trim` removes the space left by an empty
  // body.
  expect(calls.map(({ method, path, body }) => `${method} ${path} ${body}`.trim())).toEqual([
    'GET /main/player/a/b%2Fc?day=3&text=d%20%26%20e%27s',
    'GET /game/tagged?day=3&tags=a%2Cb%2Fc&text=d%20%26%20e%27s',
    'GET /game/tagged',
    'GET /game/tagged',
    'GET /main/missing-players?season=s_24_25&league=serie_a',
    'POST /main/token/update push-token',
    'POST /main/players {"last_active_year":2024}',
    'POST /main/user',
  ]);
  // A set of one value shows that every request has this content type, the bare token included.
  expect(new Set(calls.map(({ contentType }) => contentType))).toEqual(new Set(['application/json']));
});

test('a non-optimistic mutation patches the cache with its reply', async () => {
  const { list, rename } = gameProbe.endpoints;
  serve(({ path }) => [200, path.endsWith('list') ? [{ id: 1, name: 'old' }] : { id: 1, name: 'new' }]);
  await signedIn.store.dispatch(list.initiate({ id: 1 }));
  await signedIn.store.dispatch(list.initiate({ id: 2 }));
  // Not awaited yet: the next line must still find the old name, since this kind of mutation waits
  // for its reply.
  const pending = signedIn.store.dispatch(rename.initiate({ to: 'new' }));
  expect(list.select({ id: 1 })(signedIn.store.getState()).data).toEqual([{ id: 1, name: 'old' }]);
  await pending;
  expect(list.select({ id: 1 })(signedIn.store.getState()).data).toEqual([{ id: 1, name: 'new' }]);
  // This list contains the same row, yet it keeps the old name: it was read with `id: 2`, and the
  // reply's `id` of 1 selects only the other list.
  expect(list.select({ id: 2 })(signedIn.store.getState()).data).toEqual([{ id: 1, name: 'old' }]);
});
