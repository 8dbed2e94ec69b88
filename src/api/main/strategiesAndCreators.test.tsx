/*
 * Checks on a fake server that edits of strategies and creators' data show in the cache at once
 * and vanish when the server refuses, and that the strategies hook sorts its list. The first test
 * runs one scenario a row: `list` reads a query, `before` is the server's reply, `edit` sends the
 * mutation and `shown` is the patched result. The answer to the edit is held back, which makes the
 * time before it observable. The read has to come first, since a patch needs a cached entry to
 * change.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import type { AdviceRequest } from '@/store/records/creators';
import type { Strategy } from '@/store/records/strategies';
import { type Answer, serve } from '../testing/fakeServer';
import { eachTestSignedIn } from '../testing/signedInStore';
import { generalApi } from './generalApi';
import { useGetStrategies } from './hooks';

const signedIn = eachTestSignedIn();

const { endpoints } = generalApi;

/**
 * The id doubles as the name. A blank name would be replaced on reading, and the cached list would
 * no longer equal what was served.
 */
const strategy = (strategy_id: string, more: Partial<Strategy> = {}): Strategy => ({
  strategy_id,
  strategy_name: strategy_id,
  season: 's_25_26',
  strategy_type: 'classic',
  credits: 500,
  ...more,
});
/**
 * `target` is absent from `change` below, so its survival proves that a patch merges into the row
 * and does not replace it.
 */
const entry = { player_id: 'p1', strategy_id: 's1', fascia: 2, target: true };
const live = { expert_id: 'e1', owner_id: 'u1', name: 'Zia', is_live: 'live' as const, last_live_time: 7 };
const request = (id: string): AdviceRequest => ({
  id,
  advice_id: `advice-${id}`,
  advice_type: 'ballottaggio',
  request_type: 'public',
  user_id: 'u1',
  request_user_id: 'u1',
  day: 24,
  season: 's_24_25',
  created_at: '2025-02-01',
  updated_at: '2025-02-01',
  app_user: { username: 'Pia', profile_image: 'pia.webp' },
  advice_data: {},
  mine: true,
});
const answer = { id: 'a1', advice_id: 'advice-r1', season: 's_24_25', day: 24, response_data: {} };
const byCreator = { ...answer, user_id: 'e1', response_user_id: 'e1' };

const rowsBefore = [entry, { player_id: 'p2', strategy_id: 's1' }];
const change = { player_id: 'p1', strategy_id: 's1', fascia: 5 };
/**
 * No row of `rowsBefore` has this player, which forces the adding half of `update_or_add`.
 */
const newcomer = { player_id: 'p3', strategy_id: 's1', fascia: 6 };

test.each([
  {
    what: 'a new name',
    list: () => signedIn.store.dispatch(endpoints.getStrategies.initiate()),
    before: [strategy('s1'), strategy('s2')],
    edit: () =>
      signedIn.store.dispatch(
        endpoints.updateStrategy.initiate({ strategy_id: 's2', strategy_name: 'Nuova' }),
      ),
    shown: [strategy('s1'), strategy('s2', { strategy_name: 'Nuova' })],
  },
  {
    what: 'new credits',
    list: () => signedIn.store.dispatch(endpoints.getStrategies.initiate()),
    before: [strategy('s1')],
    // Sends no name: the expected row has the new credits and otherwise its old fields.
    edit: () =>
      signedIn.store.dispatch(
        endpoints.updateStrategyAndGetPlayerStrategy.initiate({ strategy_id: 's1', credits: 300 }),
      ),
    shown: [strategy('s1', { credits: 300 })],
  },
  {
    what: 'a deleted strategy',
    list: () => signedIn.store.dispatch(endpoints.getStrategies.initiate()),
    before: [strategy('s1'), strategy('s2')],
    edit: () => signedIn.store.dispatch(endpoints.deleteStrategy.initiate({ strategy_id: 's1' })),
    shown: [strategy('s2')],
  },
  {
    what: 'another tier',
    // The strategy's id has to equal the one in `change`, or the patch would look for another
    // cached entry.
    list: () => signedIn.store.dispatch(endpoints.getAllPlayerStrategyByRole.initiate({ strategy_id: 's1' })),
    before: rowsBefore,
    edit: () => signedIn.store.dispatch(endpoints.updatePlayerStrategy.initiate(change)),
    shown: [{ ...entry, fascia: 5 }, rowsBefore[1]],
  },
  {
    what: 'the first tier of a player',
    // The twin query on the same path. The same mutation has to patch this list too, though it is
    // cached apart from the one above.
    list: () => signedIn.store.dispatch(endpoints.getAllPlayerStrategy.initiate({ strategy_id: 's1' })),
    before: rowsBefore,
    edit: () => signedIn.store.dispatch(endpoints.updatePlayerStrategy.initiate(newcomer)),
    shown: [...rowsBefore, newcomer],
  },
  {
    what: 'the first simulation',
    // A single record and not a list: here the patch merges the simulation into the record itself.
    list: () => signedIn.store.dispatch(endpoints.getSimulation.initiate({ strategy_id: 's1' })),
    before: { strategy_id: 's1' },
    edit: () =>
      signedIn.store.dispatch(
        endpoints.updateSimulation.initiate({
          strategy_id: 's1',
          simulation: { P: [{}], D: [], C: [], T: [], A: [] },
        }),
      ),
    shown: { strategy_id: 's1', simulation: { P: [{}], D: [], C: [], T: [], A: [] } },
  },
  {
    what: 'the end of a live',
    list: () => signedIn.store.dispatch(endpoints.getCreator.initiate({ owner_id: 'u1' })),
    before: live,
    // The explicit `undefined` has to overwrite the 7 in `live`. `toEqual` takes an undefined
    // field for a missing one, but would still fail on a 7 left behind.
    edit: () =>
      signedIn.store.dispatch(
        endpoints.updateCreator.initiate({
          owner_id: 'u1',
          creator_id: 'e1',
          is_live: null,
          last_live_time: undefined,
        }),
      ),
    shown: { ...live, creator_id: 'e1', is_live: null, last_live_time: undefined },
  },
  {
    what: 'a new request',
    list: () =>
      signedIn.store.dispatch(endpoints.getAdviceRequests.initiate({ day: 24, user_id: 'u1', mine: true })),
    before: [request('r1')],
    // The request itself holds `day`, `user_id` and `mine`, the three fields under which the list
    // above is cached.
    edit: () => signedIn.store.dispatch(endpoints.createAdviceRequest.initiate(request('r2'))),
    shown: [request('r1'), request('r2')],
  },
  {
    what: 'a request that its asker takes back',
    // The asker's list is cached with `mine` and without a live time, the creator's in the next
    // row the other way round. One mutation has to reach either from its argument.
    list: () =>
      signedIn.store.dispatch(endpoints.getAdviceRequests.initiate({ day: 24, user_id: 'u1', mine: true })),
    before: [request('r1'), request('r2')],
    edit: () =>
      signedIn.store.dispatch(
        endpoints.deleteAdviceRequest.initiate({
          id: 'r1',
          day: 24,
          user_id: 'u1',
          mine: true,
          last_live_time: undefined,
        }),
      ),
    shown: [request('r2')],
  },
  {
    what: 'a request that a creator dismisses',
    list: () =>
      signedIn.store.dispatch(
        endpoints.getAdviceRequests.initiate({ day: 24, user_id: 'e1', last_live_time: 7 }),
      ),
    before: [request('r1'), request('r2')],
    edit: () =>
      signedIn.store.dispatch(
        endpoints.deleteAdviceRequest.initiate({ id: 'r2', day: 24, user_id: 'e1', last_live_time: 7 }),
      ),
    shown: [request('r1')],
  },
  {
    what: 'an answer',
    // Starts from an empty list, so the answer has to be added where no row exists yet.
    list: () => signedIn.store.dispatch(endpoints.getMyAdviceResponses.initiate({ day: 24, user_id: 'e1' })),
    before: [],
    edit: () => signedIn.store.dispatch(endpoints.createAdviceResponse.initiate(byCreator)),
    shown: [byCreator],
  },
  {
    what: 'an answer that is changed',
    list: () => signedIn.store.dispatch(endpoints.getMyAdviceResponses.initiate({ day: 24, user_id: 'e1' })),
    before: [byCreator],
    edit: () =>
      signedIn.store.dispatch(endpoints.updateAdviceResponse.initiate({ ...byCreator, comment: 'Anzi, no' })),
    shown: [{ ...byCreator, comment: 'Anzi, no' }],
  },
])('$what shows before the server has answered, and is gone when it refuses', async (given) => {
  // Stays undefined until the edit has reached the server, which is the sign that the test waits
  // for.
  let refuse: ((answer: Answer) => void) | undefined;
  let isEditing = false;
  // The flag is read at each request: reads get `before`, while anything sent during the edit
  // hangs until `refuse` is called.
  serve(() =>
    isEditing
      ? new Promise<Answer>((settle) => {
          refuse = settle;
        })
      : [200, given.before],
  );
  // Dispatching the query again returns the cached entry without a new request, so this shows the
  // cache as it stands.
  const cached = async () => (await given.list()).data;
  expect(await cached()).toEqual(given.before);

  // Has to precede the edit, which would otherwise be answered with 200 at once.
  isEditing = true;
  // Not awaited yet: it settles only after the refusal further down.
  const edit = given.edit();
  // The server has not answered at this point, so the new data can come only from the patch.
  expect(await cached()).toEqual(given.shown);

  // The request goes out asynchronously. Without this wait `refuse?.()` could do nothing, and
  // awaiting the edit would never end.
  await waitFor(() => expect(refuse).toBeDefined());
  // Reset before the refusal, so that a read sent afterwards gets `before` and does not hang.
  isEditing = false;
  refuse?.(502);
  // A refused mutation resolves with an error instead of rejecting, so this line does not throw.
  await edit;
  await waitFor(async () => expect(await cached()).toEqual(given.before));
});

test('strategies come by last change, then by creation', async () => {
  const at = (last_update?: string, created_at?: string) => ({ last_update, created_at });
  // Served out of order on purpose. The three ties changed on 2025-08-01 and precede the one of
  // 2025-07-01; among them 2025-02-01 comes before 2025-01-01, and the one without a creation date
  // comes last. A strategy that was never changed ends the list.
  serve(() => [
    200,
    [
      strategy('never changed'),
      strategy('old', at('2025-07-01', '2025-01-01')),
      strategy('tie, older', at('2025-08-01', '2025-01-01')),
      strategy('tie, newer', at('2025-08-01', '2025-02-01')),
      strategy('tie, undated', at('2025-08-01')),
    ],
  ]);
  const { wrapper } = signedIn;
  // Reduced to ids, so that the comparison is about order alone; the result is undefined until the
  // list has arrived.
  const { result } = renderHook(() => useGetStrategies()[0]?.map(({ strategy_id }) => strategy_id), {
    wrapper,
  });
  await waitFor(() =>
    expect(result.current).toEqual(['tie, newer', 'tie, older', 'tie, undated', 'old', 'never changed']),
  );
});
