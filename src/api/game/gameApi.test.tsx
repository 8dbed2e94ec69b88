/*
 * Runs the game API against a fake server with a signed-in store for each test. It pins down which
 * replies count as refusals, how an optimistic change is undone, which queries an action fetches
 * again, and how incomplete replies are filled in. A refusal arrives here with status 200, so the
 * reply's body decides, whereas a bare 502 stands for an answer that was lost.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type Answer, serve } from '../testing/fakeServer';
import { eachTestSignedIn } from '../testing/signedInStore';
import { gameApi } from './gameApi';
import { useGetBRVInfo, useGetBRVPacks, useOpenPack } from './hooks';
import { refusalOf } from './refusal';

const refusal = { errorCode: 'NO_PACK', errorText: 'Pacchetto già aperto' };

const signedIn = eachTestSignedIn();
const { wrapper } = signedIn;

// Only a truthy `errorCode` or `error` makes a refusal. `{ errorCode: 12 }` has no text and falls
// back to "Errore", while `errorCode: 0` with `error: null` is no refusal even though a text comes
// along. `alreadyExists`, an empty list and null pass as carried out.
test.each([
  [refusal, 'Pacchetto già aperto'],
  [{ error: true, errorText: 'Rosa incompleta' }, 'Rosa incompleta'],
  [{ errorCode: 12 }, 'Errore'],
  [{ errorCode: 0, error: null, errorText: 'una nota' }, undefined],
  [{ alreadyExists: 'Siete già amici' }, undefined],
  [[], undefined],
  [null, undefined],
])('%j is refused with the text %j', (reply, text) => {
  expect(refusalOf(reply)).toBe(text);
});

test('a refused pack comes back, the other one in flight stays open, and the caller gets the reply', async () => {
  const answers: ((answer: Answer) => void)[] = [];
  const packs = ['a', 'b', 'c'].map((id) => ({ id, brv_consumable_contents: [] }));
  // The list is answered at once; each other request stays open until the test calls its entry in
  // `answers`, which are kept in the order of sending.
  serve(({ path }) =>
    path === '/game/get-brv-packs' ? [200, packs] : new Promise<Answer>((answer) => answers.push(answer)),
  );
  const { result } = renderHook(() => ({ packs: useGetBRVPacks()[0], open: useOpenPack() }), { wrapper });
  const shown = () => result.current.packs?.map(({ id }) => id);
  await waitFor(() => expect(shown()).toEqual(['a', 'b', 'c']));

  const replies: Promise<unknown>[] = [];
  // The replies are collected but not awaited, since neither can settle before the test answers
  // it. Both packs leave the list before any answer.
  await act(async () => {
    for (const id of ['a', 'b']) replies.push(result.current.open({ id }).unwrap());
  });
  expect(shown()).toEqual(['c']);

  // Refusing "a" puts it back in its old place and leaves "b" out. The promise still resolves,
  // with the refusal as its value, so a caller has to look into the reply.
  await act(async () => {
    answers[0]?.([200, refusal]);
    expect(await replies[0]).toEqual(refusal);
  });
  expect(shown()).toEqual(['a', 'c']);

  await act(async () => {
    answers[1]?.([200, {}]);
    await replies[1];
  });
  // The fake server would still list all three packs, so a finished reload would bring "b" back.
  // Its absence shows that the local removal stands.
  expect(shown()).toEqual(['a', 'c']);
});

describe('what is fetched again', () => {
  const { getBrvPacks, getBrvChoiceUser, getBrvTeam, getBrvCredits } = gameApi.endpoints;
  const { getBrvInfo, saveBrvTeam, updateChoice, respondFriendReq } = gameApi.endpoints;
  const PACKS = '/game/get-brv-packs';
  const CHOICES = '/game/get-brv-choice-user';
  const TEAM = '/game/get-brv-team';
  const CREDITS = '/game/get-brv-credits';
  const INFO = '/game/get-brv-info';
  const watched = [PACKS, CHOICES, TEAM, CREDITS, INFO];

  const team = { formation: '4-3-3', selectedPlayers: [] };
  const choice = { title: 't', description: 'd', type: 'EXTRA_PACKS', index: 0 };
  const saveTeam = () => signedIn.store.dispatch(saveBrvTeam.initiate(team));
  // Returns a function, as the rows of the table are built before any test runs and the store must
  // be read when the action is sent.
  const choose = (type: string) => () =>
    signedIn.store.dispatch(updateChoice.initiate({ choice_id: '1', choice: { ...choice, type } }));
  const accept = () =>
    signedIn.store.dispatch(
      respondFriendReq.initiate({ friendship_id: 'f', user_one: 'a', user_two: 'b', status: 'accepted' }),
    );

  // Each row gives the action, its answer and the watched paths expected afterwards. A refused
  // team yields no tags, so nothing is fetched; after a 502 there is no reply,
  // `isRefused(undefined)` is false and the tags apply. The friend's 502 also invalidates
  // `Friends`, but that query is not watched, which leaves INFO alone.
  test.each([
    ['after a granted team', saveTeam, [200, {}], [TEAM, CREDITS, INFO]],
    ['after a refused team', saveTeam, [200, { error: true }], []],
    ['after a team that may have been saved', saveTeam, 502, [TEAM, CREDITS, INFO]],
    ['after a friend who may have brought credits', accept, 502, [INFO]],
    [
      'after extra packs, even refused ones',
      choose('EXTRA_PACKS'),
      [200, refusal],
      [PACKS, CHOICES, CREDITS, INFO],
    ],
    ['after another choice, which may cost credits', choose('STADIUM'), [200, {}], [CHOICES, CREDITS, INFO]],
  ] as const)('%s', async (_, act, answer, expected) => {
    const calls = serve(({ path }) => {
      if (!watched.includes(path)) return answer as Answer;
      if (path === INFO) return [200, {}];
      // Credits are read as a record and the other lists as arrays, so each path needs a reply of
      // its own shape.
      return [200, path === CREDITS ? { used_credits: 0 } : []];
    });
    // These subscriptions are never released, and that matters: an invalidated tag refetches only
    // queries that still have a subscriber.
    await signedIn.store.dispatch(getBrvPacks.initiate());
    await signedIn.store.dispatch(getBrvChoiceUser.initiate());
    await signedIn.store.dispatch(getBrvTeam.initiate());
    await signedIn.store.dispatch(getBrvCredits.initiate());
    await signedIn.store.dispatch(getBrvInfo.initiate());
    // Empties the very array that the fake server goes on filling, so the first loads are not
    // counted.
    calls.length = 0;
    await act();
    // Waits for the refetches that the action has set off; without it the paths would be compared
    // too early.
    await Promise.all(signedIn.store.dispatch(gameApi.util.getRunningQueriesThunk()));
    // The first call is the action itself. Sets make the order of the refetches irrelevant.
    expect(new Set(calls.slice(1).map(({ path }) => path))).toEqual(new Set(expected));
  });
});

test('whoever has no team has null, which is not the same as no answer yet', async () => {
  let info: object = {};
  const calls = serve(() => [200, info]);
  const { result } = renderHook(() => useGetBRVInfo(), { wrapper });
  expect(result.current[0]).toBeUndefined();
  await waitFor(() => expect(result.current[0]).toBeNull());

  // The server's handler reads `info` at each request, so the refetch through the third entry of
  // the result meets the new record.
  info = { username: 'Pia', created_at: '2024-08-20 21:00:00', items: [] };
  await act(async () => {
    await result.current[2]();
  });
  expect(result.current[0]?.username).toBe('Pia');
  expect(calls.map(({ method, path, body }) => `${method} ${path} ${body}`.trim())).toEqual([
    'POST /game/get-brv-info',
    'POST /game/get-brv-info',
  ]);
});

test('what a scout or a level lacks takes no page along', async () => {
  const { getBrvScouting, getPurchasesByCategory } = gameApi.endpoints;
  const untold = { id: 'a', directions: { role: 'D', price: null } };
  // Of three scouts the one without an `id` is dropped. The null price and the absent team of "a"
  // become empty texts, and "b" gets a whole set of empty directions.
  serve(({ path }) => [200, path.endsWith('scouting') ? [untold, { id: 'b' }, {}] : [{ level: 1 }]]);
  const scouts = await signedIn.store.dispatch(getBrvScouting.initiate()).unwrap();
  expect(scouts.map(({ directions }) => directions)).toEqual([
    { role: 'D', price: '', team: '' },
    { role: '', price: '', team: '' },
  ]);
  // A level without `items` gets an empty list, so that a page can go through it unchecked.
  const levels = await signedIn.store.dispatch(getPurchasesByCategory.initiate({ type: 'hq' })).unwrap();
  expect(levels).toEqual([{ level: 1, items: [] }]);
});
