import { generalApi } from '@/api/main/generalApi';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, type Call, serve } from '@/api/testing/fakeServer';
import { saveWaitingEdits } from '@/api/unsavedEdits';
import { signOut } from '@/auth/signOut';
import { serverText, translation } from '@/i18n';
import type { Strategy } from '@/store/records/strategies';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { setCredentials } from '@/store/slices/auth';
import { setStrategy, setStrategyType } from '@/store/slices/strategy';
import { store } from '@/store/store';
import type { TierChanges } from '../tiers';
import { readStrategy } from './readStrategy';
import { saveStrategy } from './saveStrategy';
import { addStrategy, createOneNewStrategy, deleteOneStrategy } from './strategyActions';

const mine: Strategy = {
  strategy_id: 'mine',
  strategy_name: 'Amici',
  season: 's_25_26',
  strategy_type: 'mantra',
  credits: 500,
  budget: { P: 5, D: 15, C: 30, T: 10, A: 40 },
};
const openStrategy = () => store.getState().strategy.strategy;
const message = () => (store.getState().appGeneral.showSnackbar || undefined)?.message;

/** Unlike other failures it is not tried again. */
const FAILED = 504;
/** Unlike a lost one it is tried again by itself. */
const REFUSED = [400, 400, 400];

/** Answers the calls whose path ends so, one after the other; all others are accepted. */
function answer(end: string, ...answers: (Answer | Promise<Answer>)[]) {
  const calls = serve((call: Call) => (call.path.endsWith(end) ? (answers.shift() ?? 200) : [200, []]));
  return () => calls.filter(({ path }) => path.endsWith(end)).map(({ body }) => JSON.parse(body));
}

beforeEach(() => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
  store.dispatch(setStrategy(mine));
});
afterEach(async () => {
  resetQueryCaches(store.dispatch);
  // The store tells its subscribers a frame later.
  await new Promise(requestAnimationFrame);
  jest.restoreAllMocks();
});

test('edits of one strategy go out one at a time, the newest state last', async () => {
  let reply = (_answer: Answer) => {};
  const sent = answer('strategy/update', new Promise<Answer>((resolve) => (reply = resolve)));
  const names = ['T', 'To', 'Top!'].map((strategy_name) =>
    saveStrategy({ strategy_id: 'mine', strategy_name }),
  );
  expect(openStrategy()?.strategy_name).toBe('Top!');

  reply(200);
  await Promise.all(names);
  expect(sent().map(({ strategy_name }) => strategy_name)).toEqual(['T', 'Top!']);
});

test('a tier’s new name leaves alone those that another phone has given meanwhile', async () => {
  store.dispatch(setStrategy({ ...mine, custom_fasce: { 1: { name: 'Top' }, 6: { name: 'Via' } } }));
  const stored = { ...mine, custom_fasce: { 1: { name: 'Re' }, 2: { name: 'Fanti' }, 6: { name: 'Via' } } };
  const updates: object[] = [];
  serve(({ path, body }) => {
    if (path.endsWith('strategy/update')) updates.push(JSON.parse(body));
    return [200, [stored]];
  });
  const changes: TierChanges[] = [{ 3: { name: 'A' } }, { 3: { name: 'As' } }, { 6: null }];
  const edits = changes.map((tiers) => saveStrategy({ strategy_id: 'mine', tiers }));
  expect(openStrategy()?.custom_fasce).toEqual({ 1: { name: 'Top' }, 3: { name: 'As' } });
  expect(await Promise.all(edits)).toEqual([true, true, true]);
  expect(updates.at(-1)).toEqual({
    strategy_id: 'mine',
    custom_fasce: { 1: { name: 'Re' }, 2: { name: 'Fanti' }, 3: { name: 'As' } },
  });
});

test('refused edits give way to what the server has, whatever was typed since', async () => {
  const sent = answer('strategy/update', ...REFUSED, ...REFUSED);
  const first = saveStrategy({ strategy_id: 'mine', strategy_name: 'Ricca', mod: 'mod_classic' });
  await Promise.resolve();
  const second = saveStrategy({ strategy_id: 'mine', mod: 'no_mod' });
  expect(openStrategy()).toMatchObject({ strategy_name: 'Ricca', mod: 'no_mod' });

  expect(await first).toBe(false);
  expect(openStrategy()).toMatchObject({ strategy_name: 'Amici', mod: 'no_mod' });
  expect(serverText(message() ?? '')).toBe(translation.t('change_refused_text'));
  await second;
  expect(sent()).toHaveLength(6);
  expect(openStrategy()).toEqual(mine);
});

test('settings go out when the app is left while the tiers that belong to them are still being read', async () => {
  const { getStrategies } = generalApi.endpoints;
  const never = new Promise<Answer>(() => {});
  const reads: Answer[] = [[200, [mine]]];
  const calls = serve(({ path }) => (path.endsWith('v2/strategy') ? (reads.shift() ?? never) : 200));
  await store.dispatch(getStrategies.initiate(undefined, { subscribe: false }));
  const change = { strategy_id: 'mine', strategy_name: 'Bar' };
  const isSaved = saveStrategy({ ...change, tiers: { 1: { name: 'Re' } } });
  await Promise.resolve();
  saveWaitingEdits();
  expect(await isSaved).toBe(true);
  const sent = calls
    .filter(({ path }) => path.endsWith('strategy/update'))
    .map(({ body }) => JSON.parse(body));
  expect(sent).toEqual([{ ...change, custom_fasce: { 1: { name: 'Re' } } }]);
});

test('an edit leaves the rules of an open auction in force, accepted or refused', async () => {
  answer('strategy/update', FAILED);
  store.dispatch(setStrategyType('classic'));
  const saved = saveStrategy({ strategy_id: 'mine', strategy_name: 'Bar' });
  expect(store.getState().strategy.strategyType).toBe('classic');
  await saved;
  expect(store.getState().strategy.strategyType).toBe('classic');
});

test('a refusal leaves alone the strategy that is open by then', async () => {
  answer('strategy/update', FAILED);
  const saved = saveStrategy({ strategy_id: 'mine', strategy_name: 'Ricca' });
  const other = { ...mine, strategy_id: 'other', credits: 300 };
  store.dispatch(setStrategy(other));
  await saved;
  expect(openStrategy()).toBe(other);
});

test('a server that does not answer keeps nobody from signing out, and nothing is said about his edits', async () => {
  const never = new Promise<Answer>(() => {});
  const sent = answer('strategy/update', never, never);
  store.dispatch(setShowSnackbar(false));
  const first = saveStrategy({ strategy_id: 'mine', strategy_name: 'Bar' });
  await new Promise(requestAnimationFrame);
  const second = saveStrategy({ strategy_id: 'mine', strategy_name: 'Bar Sport' });
  await signOut();
  expect(await Promise.all([first, second])).toEqual([false, false]);
  expect(sent()).toHaveLength(2);
  expect(message()).toBeUndefined();
});

test('a copy names its original, and the creator’s strategy behind it', async () => {
  const sent = answer('strategy/create', [200, mine], [200, mine]);
  const app_user = { creator_id: 'c', username: 'Radio', profile_image: null };
  const published = [{ ...mine, strategy_id: 'public', user_id: 'c', app_user }];
  const plan = { strategy_id: 'new', strategy_name: 'Copia', strategy_type: 'mantra', credits: 700 } as const;

  await createOneNewStrategy(plan, { ...mine, cloned: 'public' }, published);
  await createOneNewStrategy(plan, { ...mine, cloned: 'another of mine', budget: null }, published);
  const common = { ...plan, season: 's_25_26', cloned: 'mine' };
  expect(sent()).toMatchObject([
    { ...common, clonedFromYoutuber: 'public', budget: mine.budget },
    { ...common, clonedFromYoutuber: null, budget: { P: 9, D: 11, C: 21, A: 59 } },
  ]);
});

test('a new strategy is in the list at once, also when the reply to its creation was lost', async () => {
  const plan = { strategy_id: 'new', strategy_name: 'Nuova', credits: 500 };
  const created = { ...mine, ...plan };
  let stored: Strategy[] = [mine];
  let isListSlow = false;
  serve(({ path }) => {
    if (path.endsWith('v2/strategy')) return isListSlow ? new Promise<Answer>(() => {}) : [200, stored];
    isListSlow = true;
    return [200, created];
  });
  const { getStrategies } = generalApi.endpoints;
  await store.dispatch(getStrategies.initiate());
  await addStrategy(plan);
  expect(getStrategies.select()(store.getState()).data).toEqual([mine, created]);

  resetQueryCaches(store.dispatch);
  stored = [mine, created];
  serve(({ path }) => (path.endsWith('v2/strategy') ? [200, stored] : FAILED));
  expect(await addStrategy(plan)).toEqual(created);
  stored = [mine];
  await expect(addStrategy(plan)).rejects.toMatchObject({ status: FAILED });
});

test('a deletion without a reply has failed only if the strategy is still there', async () => {
  let stored: Strategy[] = [];
  serve(({ path }) => (path.endsWith('v2/strategy') ? [200, stored] : FAILED));
  await deleteOneStrategy('mine');
  stored = [mine];
  await expect(deleteOneStrategy('mine')).rejects.toMatchObject({ status: FAILED });
});

test('a name of blanks only is none', async () => {
  serve(() => [200, [mine, { ...mine, strategy_id: 'blank', strategy_name: '  ' }]]);
  expect([await readStrategy('mine'), await readStrategy('blank')]).toMatchObject([
    { strategy_name: 'Amici' },
    { strategy_name: 'Senza nome' },
  ]);
});
