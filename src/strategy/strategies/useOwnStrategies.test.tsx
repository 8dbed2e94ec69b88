import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { generalApi } from '@/api/main/generalApi';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import appConfig from '@/config';
import type { Strategy } from '@/store/records/strategies';
import { type AuthUser, setCredentials, setUser } from '@/store/slices/auth';
import { setPlayerStrategy, setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { rereadPlan } from '../rereadPlan';
import { saveStrategy } from './saveStrategy';
import { addStrategy } from './strategyActions';
import { useOwnStrategies } from './useOwnStrategies';

const strategy_id = 'mine';
const known: Strategy = {
  strategy_id,
  strategy_name: 'Amici',
  season: 's_25_26',
  strategy_type: 'classic',
  credits: 500,
  period: 'all',
};
/** As another phone has left it. */
const renamed: Strategy = { ...known, strategy_name: 'Bar', strategy_type: 'mantra' };

let hook: { unmount(): void };
let stored: Strategy;
let published: Answer | undefined;
let replyWithList: (answer: Answer) => void;
let replyToSave: (answer: Answer) => void;

const open = () => store.getState().strategy.strategy;
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/** The store tells its subscribers a frame later. */
const frame = () => act(() => new Promise<number>(requestAnimationFrame));

/** What it brings is what the server has at the time of asking. */
async function askForList(listed = [stored]) {
  const request = { forceRefetch: true, subscribe: false };
  const isRead = store.dispatch(generalApi.endpoints.getStrategies.initiate(undefined, request));
  await frame();
  const reply: Answer = [200, listed];
  return async () => {
    replyWithList(reply);
    await isRead;
    await frame();
  };
}
const readList = async (listed?: Strategy[]) => (await askForList(listed))();

beforeEach(async () => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  stored = known;
  published = undefined;
  // A refused request is tried again, and gets the same reply.
  const replyToAll = new Promise<Answer>((resolve) => (replyToSave = resolve));
  serve(({ path }) => {
    if (path.endsWith('public')) return published ?? new Promise<Answer>(() => {});
    return path.endsWith('v2/strategy')
      ? new Promise<Answer>((resolve) => (replyWithList = resolve))
      : replyToAll;
  });
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
  store.dispatch(setStrategy(known));
  hook = renderHook(useOwnStrategies, { wrapper });
  await frame();
  replyWithList([200, [stored]]);
  await frame();
});
afterEach(async () => {
  await act(async () => resetQueryCaches(store.dispatch));
  jest.restoreAllMocks();
});

test('the open strategy follows a change made on another phone, with its rules', async () => {
  stored = { ...known, last_update: '2026-08-01T10:00:00.000Z' };
  await readList();
  expect(open()).toBe(known);

  stored = renamed;
  await readList();
  expect(open()).toEqual(renamed);
  expect(store.getState().strategy.strategyType).toBe('mantra');
});

test.each<[string, Answer, period: Strategy['period']]>([
  ['saved', 200, 'pre'],
  ['refused', 400, 'all'],
])(
  'a list that was read before an edit was %s does not undo it, a later one counts',
  async (_, answer, period) => {
    const isDone = saveStrategy({ strategy_id, period: 'pre' });
    stored = renamed;
    await readList();
    expect(open()).toMatchObject({ strategy_name: 'Amici', period: 'pre' });

    const answerList = await askForList();
    replyToSave(answer);
    await isDone;
    await answerList();
    expect(open()).toMatchObject({ ...known, period });

    stored = { ...renamed, period };
    await readList();
    expect(open()).toEqual(stored);
  },
);

/** As on a phone that knows two of the person's own, of which another phone has deleted the open one. */
const other: Strategy = {
  ...known,
  strategy_id: 'other',
  strategy_type: 'mantra',
  last_update: '2026-08-02',
};
const older: Strategy = { ...other, strategy_id: 'older', last_update: '2026-08-01' };
const app_user = { creator_id: 'zia', username: 'Zia Palmira', profile_image: null };

test.each<[string, Strategy, Strategy[], string | undefined]>([
  ['makes way for the latest', known, [older, other], 'other'],
  ['leaves none open where there is none', known, [], undefined],
  ['stays if it is a creator’s', { ...known, app_user }, [other], strategy_id],
])('the open strategy that a list lacks %s', async (_, opened, listed, left) => {
  store.dispatch(setStrategy(opened));
  store.dispatch(setUser({ user: { uid: 'me' } as AuthUser }));
  await readList(listed);
  expect(open()?.strategy_id).toBe(left);
  if (left === 'other') expect(store.getState().strategy.strategyType).toBe('mantra');
});

test.each([
  ['', []],
  [', though other replies keep the next list waiting', ['getPublicStrategies'] as const],
])('a strategy stays open that was made while an older list was on its way%s', async (_, waitedFor) => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  const isReread = rereadPlan();
  await frame();
  const made = { ...known, strategy_id: 'made' };
  const isMade = addStrategy(made);
  replyToSave([200, made]);
  store.dispatch(setStrategy(await isMade));
  await frame();
  for (const name of waitedFor) store.dispatch(generalApi.endpoints[name].initiate());
  replyWithList([200, [other]]);
  await isReread;
  expect(open()?.strategy_id).toBe('made');
  await frame();
  replyWithList([200, [other, made]]);
  await frame();
  expect(open()?.strategy_id).toBe('made');
});

/** As when the app starts again with this strategy on the device. */
async function startWith(kept: Strategy, listed: Strategy[]) {
  hook.unmount();
  await frame();
  resetQueryCaches(store.dispatch);
  store.dispatch(setStrategy(kept));
  store.dispatch(setUser({ user: { uid: 'me' } as AuthUser }));
  await frame();
  hook = renderHook(useOwnStrategies, { wrapper });
  await frame();
  replyWithList([200, listed]);
  // The reply has to be read first.
  await frame();
  await frame();
}

test.each([
  ['the latest plan for the new one', [older, other], 'other'],
  ['none where there is no plan yet', [], undefined],
])('a start in a new season replaces last year’s strategy by %s', async (_, planned, left) => {
  const archived = { ...known, strategy_id: `archived before ${left}`, season: appConfig.currentSeason };
  await startWith(archived, [archived, ...planned]);
  expect(open()?.strategy_id).toBe(left);

  // Whoever opens it now wants to see it.
  act(() => void store.dispatch(setStrategy(archived)));
  await readList([archived, ...planned]);
  expect(open()).toEqual(archived);
});

test('who follows a creator gets the names and the budget of today, and keeps credits and rules of his own', async () => {
  const followed: Strategy = {
    ...known,
    strategy_id: 'hers',
    app_user,
    custom_fasce: { 1: { name: 'Top' } },
  };
  const now = {
    strategy_name: 'Di famiglia',
    custom_fasce: { 1: { name: 'Intoccabili' } },
    budget: { P: 5 },
  };
  published = [200, [{ ...followed, ...now, credits: 1000, strategy_type: 'mantra' }]];
  await startWith(followed, [other]);
  expect(open()).toEqual({ ...followed, ...now });

  published = [200, []];
  await act(async () => {
    const again = { forceRefetch: true, subscribe: false };
    await store.dispatch(generalApi.endpoints.getPublicStrategies.initiate(undefined, again));
  });
  await frame();
  expect(open()?.strategy_id).toBe('other');
});

test('prices go with their strategy', () => {
  const rows = { p1: { player_id: 'p1', strategy_id } };
  store.dispatch(setPlayerStrategy(rows));
  store.dispatch(setStrategy(renamed));
  expect(store.getState().strategy.playerStrategy).toEqual(rows);
  store.dispatch(setStrategy(other));
  expect(store.getState().strategy.playerStrategy).toBeUndefined();
});
