import { generalApi } from '@/api/main/generalApi';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { saveWaitingEdits } from '@/api/unsavedEdits';
import { signOut } from '@/auth/signOut';
import type { Strategy } from '@/store/records/strategies';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { setCredentials } from '@/store/slices/auth';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { savePlayerStrategy } from './savePlayerStrategy';
import { deleteOneStrategy } from './strategies/strategyActions';

const strategy = { strategy_id: 's', credits: 500 } as Strategy;
const ids = { player_id: 'uno', strategy_id: 's' };
const { getAllPlayerStrategyByRole: entries } = generalApi.endpoints;
const shown = () => entries.select({ strategy_id: 's' })(store.getState()).data?.[0];

/** Such an answer is asked for three times. */
const REFUSED = 400;

/** The strategy's credits, as another phone has left them. */
let credits: number;
let isListBroken: boolean;

/** Answers the updates one after the other, and carries out those that it accepts. */
async function start(...answers: (Answer | Promise<Answer>)[]) {
  const left = answers.flatMap((answer) => (answer === REFUSED ? [answer, answer, answer] : [answer]));
  let entry: object = { ...ids, price: 10, perc_price: 2, tit_index: 2 };
  const calls = serve(({ path, body }) => {
    if (isListBroken && path.endsWith('v2/strategy')) return 500;
    if (!path.endsWith('update'))
      return [200, path.endsWith('player-strategy') ? [entry] : [{ ...strategy, credits }]];
    const answer = left.shift() ?? REFUSED;
    if (answer === 200) entry = { ...entry, ...JSON.parse(body) };
    return answer;
  });
  await store.dispatch(entries.initiate({ strategy_id: 's' }));
  return () => {
    const sent = calls.filter(({ path }) => path.endsWith('update')).map(({ body }) => body);
    return sent.filter((body, place) => body !== sent[place - 1]).map((body) => JSON.parse(body));
  };
}

/** As the server gets it, of 500 credits. */
const priced = (price: number) => ({ price, percentage: price / 5, perc_price: price / 5 });

beforeEach(() => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
  store.dispatch(setStrategy(strategy));
  credits = 500;
  isListBroken = false;
});
afterEach(async () => {
  resetQueryCaches(store.dispatch);
  // The store tells its subscribers a frame later.
  await new Promise(requestAnimationFrame);
  jest.restoreAllMocks();
});

test.each<[string, Answer[], object]>([
  ['all are saved', [200, 200], { ...priced(40), tit_index: 5 }],
  ['the first is refused', [REFUSED, 200], { ...priced(40), tit_index: 5 }],
  ['the later ones are refused', [200, REFUSED], { ...priced(20), tit_index: 2 }],
  ['all are refused', [REFUSED, REFUSED], { price: 10, perc_price: 2, tit_index: 2 }],
])('quick edits of a player show at once, and what the server has when %s', async (_, answers, expected) => {
  const sent = await start(...answers);
  const changes = [{ price: 20 }, { price: 30 }, { tit_index: 5 }, { price: 40 }];
  const areSaved = changes.map((change) => savePlayerStrategy({ ...ids, ...change }));
  expect(shown()).toEqual({ ...ids, ...priced(40), tit_index: 5 });

  await Promise.all(areSaved);
  expect(shown()).toEqual({ ...ids, ...expected });
  expect(sent()).toEqual([
    { ...ids, ...priced(20) },
    { ...ids, ...priced(40), tit_index: 5 },
  ]);
});

test.each<[string, object, object]>([
  ['a price', { price: 50 }, { price: 50, percentage: 5, perc_price: 5 }],
  ['a share', { perc_price: 12 }, { percentage: 12, perc_price: 12 }],
])('%s stands as it was typed, though another phone has doubled the credits', async (_, typed, expected) => {
  const sent = await start(200);
  credits = 1000;
  expect(await savePlayerStrategy({ ...ids, ...typed })).toBe(true);
  expect(sent()).toMatchObject([expected]);
  expect(shown()).toMatchObject(expected);
});

test.each<[string, boolean, string[]]>([
  ['those that another phone has chosen meanwhile', false, ['esca', 'jolly', 'assistman']],
  ['those that are known, when the app is left at once', true, ['esca', 'assistman']],
])('tags are saved with %s', async (_, isLeft, notes) => {
  const replies: (Answer | Promise<Answer>)[] = [[200, [{ ...ids, notes: ['bonus', 'esca'] }]]];
  const calls = serve(({ path }) => (path.endsWith('update') ? 200 : (replies.shift() ?? 504)));
  const { getAllPlayerStrategy } = generalApi.endpoints;
  await store.dispatch(getAllPlayerStrategy.initiate({ strategy_id: 's' }));

  const present: Answer = [200, [{ ...ids, notes: ['bonus', 'esca', 'jolly'] }]];
  const never = new Promise<Answer>(() => {});
  replies.push(...(isLeft ? [never, never] : [present, present]));
  const isSaved = savePlayerStrategy({ ...ids, tags: { bonus: false, assistman: true } });
  await new Promise(requestAnimationFrame);
  if (isLeft) saveWaitingEdits();
  expect(await isSaved).toBe(true);
  const sent = calls.filter(({ path }) => path.endsWith('update')).map(({ body }) => JSON.parse(body));
  expect(sent).toEqual([{ ...ids, notes }]);
});

test('whoever signs out takes his last edits along, though one has no reply yet', async () => {
  const sent = await start(new Promise<Answer>(() => {}), 200);
  const first = savePlayerStrategy({ ...ids, tit_index: 5 });
  await new Promise(requestAnimationFrame);
  const second = savePlayerStrategy({ ...ids, price: 30 });
  await signOut();
  expect(await Promise.all([first, second])).toEqual([true, true]);
  expect(sent()).toEqual([
    { ...ids, tit_index: 5 },
    { ...ids, tit_index: 5, ...priced(30) },
  ]);
});

test('refused edits are told of, but not those of a strategy that the person has deleted', async () => {
  const message = () => Boolean(store.getState().appGeneral.showSnackbar);
  serve(({ path }) => (path.endsWith('strategy/update') ? 404 : 200));
  store.dispatch(setShowSnackbar(false));
  const last = savePlayerStrategy({ ...ids, price: 20 });
  await deleteOneStrategy(ids.strategy_id);
  expect(await last).toBe(false);
  expect(message()).toBe(false);

  serve(({ path }) => (path.endsWith('strategy/update') ? 404 : [200, [strategy]]));
  await savePlayerStrategy({ ...ids, strategy_id: 'deleted elsewhere', price: 20 });
  expect(message()).toBe(false);

  serve(({ path }) =>
    path.endsWith('strategy/update') ? 404 : [200, [{ ...strategy, strategy_id: 'there' }]],
  );
  await savePlayerStrategy({ ...ids, strategy_id: 'there', price: 20 });
  expect(message()).toBe(true);
});

test('a price is saved while the services fail on the list of strategies alone', async () => {
  const sent = await start(200);
  isListBroken = true;
  expect(await savePlayerStrategy({ ...ids, price: 30 })).toBe(true);
  expect(sent()).toMatchObject([priced(30)]);
});
