import type { AppStateStatus } from 'react-native';

/** Starts the app afresh on a device that holds this saved record. */
async function startWith(saved: string | null) {
  jest.resetModules();
  const { asyncStorage } = require('@/platform/asyncStorage') as typeof import('@/platform/asyncStorage');
  await asyncStorage.clear();
  if (saved !== null) await asyncStorage.setItem('root', saved);
  const { store, startPersistence } = require('./store') as typeof import('./store');
  return { asyncStorage, store, startPersistence };
}

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation());

type App = Awaited<ReturnType<typeof startWith>>;

/** The gate is open; `waited` is how long, in ms, the storage has been given to answer. */
function restored({ startPersistence }: App, waited = 0): Promise<void> {
  jest.useFakeTimers();
  const persistor = startPersistence();
  jest.advanceTimersByTime(waited);
  jest.useRealTimers();
  return new Promise((resolve) => {
    const check = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(check);
    check();
  });
}

const record = (slices: Record<string, unknown>) =>
  JSON.stringify(
    Object.fromEntries(Object.entries(slices).map(([name, value]) => [name, JSON.stringify(value)])),
  );

test('a restart brings the saved slices back whole, without the members that are new since', async () => {
  const persisted = { tabValue: 2, creatorIs: 'someone' };
  const strategy = { strategyType: 'mantra' };
  const simulazione = { simulations: { s1: null } };
  const app = await startWith(record({ persisted, strategy, simulazione }));
  const fresh = app.store.getState();
  await restored(app);
  const state = app.store.getState();
  expect(state.persisted).toEqual(persisted);
  expect(state.persisted).not.toHaveProperty('tutorialChecked');
  expect(state.strategy).toEqual(strategy);
  expect(state.simulazione).toEqual(simulazione);
  expect(state.appGeneral).toBe(fresh.appGeneral);
});

test('a first start has the initial values and saves exactly three slices at the first change', async () => {
  const app = await startWith(null);
  const initial = app.store.getState().persisted;
  await restored(app);
  expect(app.store.getState().persisted).toBe(initial);

  app.store.dispatch({ type: 'persisted/setTabValue', payload: 3 });
  app.store.dispatch({ type: 'auth/setCredentials', payload: { token: 'secret' } });
  await app.startPersistence().flush();
  const saved = JSON.parse((await app.asyncStorage.getItem('root')) ?? '{}');
  expect(Object.keys(saved).sort()).toEqual(['_persist', 'persisted', 'simulazione', 'strategy']);
  expect(JSON.parse(saved.persisted).tabValue).toBe(3);
});

const healthy = {
  simulazione: { simulations: { s1: null } },
  persisted: { tabValue: 2, creatorIs: 'someone', tutorialChecked: ['welcome'] },
  strategy: { strategyType: 'mantra', strategy: null },
};
const { simulazione, persisted, strategy } = healthy;
const initially = {
  simulazione: { simulations: {} },
  strategy: { strategyType: 'classic' },
  persisted: expect.objectContaining({ tabValue: 0, tutorialChecked: [] }),
};

test.each([
  ['a text that breaks off', '{"persisted":"{', initially],
  ['null', 'null', initially],
  ['a list', '[]', initially],
  [
    'a slice whose text breaks off',
    JSON.stringify({ ...JSON.parse(record(healthy)), persisted: '{"tabValue":2' }),
    { ...initially, simulazione, strategy },
  ],
  ['slices of other types', { simulazione: null, persisted: [], strategy: 'text' }, initially],
  ['a slice that is a number', { ...healthy, strategy: 5 }, { ...healthy, strategy: initially.strategy }],
  [
    'members of the wrong kind',
    {
      simulazione: { simulations: { s1: { P: null } } },
      persisted: {
        ...persisted,
        tutorialChecked: null,
        tableFilterOrder: [null],
        playersToSkip: { a: 1 },
        reviewTime: '',
      },
      strategy: { strategyType: 'other', strategy: {}, playerStrategy: { a: null } },
    },
    {
      ...initially,
      persisted: { ...persisted, tutorialChecked: [], tableFilterOrder: null, playersToSkip: {} },
    },
  ],
])('of a saved record with %s the healthy parts come back', async (_case, saved, expected) => {
  const app = await startWith(typeof saved === 'string' ? saved : record(saved));
  await restored(app);
  const { simulazione, persisted, strategy } = app.store.getState();
  expect({ simulazione, persisted, strategy }).toEqual(expected);
  expect(console.log).toHaveBeenCalledWith(expect.stringMatching(/^The saved/), expect.any(Error));
});

test.each([
  ['refuses', () => Promise.reject(new Error('busy')), 0],
  ['never answers', () => new Promise<never>(() => {}), 20_000],
])('a storage that %s opens the gate in the end and keeps what it has', async (_case, answer, waited) => {
  const saved = record(healthy);
  const app = await startWith(saved);
  jest.spyOn(app.asyncStorage, 'getItem').mockImplementationOnce(answer);
  await restored(app, waited);
  app.store.dispatch({ type: 'persisted/setTabValue', payload: 3 });
  await app.startPersistence().flush();
  expect(await app.asyncStorage.getItem('root')).toBe(saved);
});

test('what a dialog request carries stays writable', async () => {
  const { store } = await startWith(null);
  const { setInputModal } = require('./slices/appGeneral') as typeof import('./slices/appGeneral');
  const reference: { current: unknown } = { current: null };
  const header = { type: 'View', props: { reference } };
  store.dispatch(setInputModal({ options: [header], handleRowClick: () => {} }));
  reference.current = 'mounted';
  expect(reference.current).toBe('mounted');
});

test('the query layer knows whether the app is in front', async () => {
  jest.resetModules();
  const { AppState } = require('react-native') as typeof import('react-native');
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { store } = require('./store') as typeof import('./store');
  const changes = listen.mock.calls.filter(([event]) => event === 'change');
  const focusedAfter = (state: AppStateStatus) => {
    for (const [, listener] of changes) listener(state);
    return store.getState().api.config.focused;
  };
  expect([focusedAfter('background'), focusedAfter('active'), focusedAfter('inactive')]).toEqual([
    false,
    true,
    true,
  ]);
});

test('what another tab has saved is not undone by what this one saves next', async () => {
  jest.resetModules();
  const onSavedElsewhere = jest.fn();
  jest.doMock('@/platform/savedElsewhere', () => ({ onSavedElsewhere }));
  const app = await startWith(record(healthy));
  await restored(app);
  const [, hear] = onSavedElsewhere.mock.lastCall ?? [];
  hear(
    record({
      persisted: { ...persisted, brvTeam: ['p1'] },
      simulazione,
      strategy: { strategyType: 'classic' },
    }),
  );
  app.store.dispatch({ type: 'persisted/setTabValue', payload: 3 });
  await app.startPersistence().flush();
  const saved = JSON.parse((await app.asyncStorage.getItem('root')) ?? '{}');
  expect(JSON.parse(saved.persisted)).toEqual({ ...persisted, brvTeam: ['p1'], tabValue: 3 });
  expect(app.store.getState().strategy.strategyType).toBe('mantra');

  const before = app.store.getState();
  hear(await app.asyncStorage.getItem('root'));
  expect(app.store.getState()).toBe(before);
});

test('a full storage is told of once', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const app = await startWith(null);
  await restored(app);
  jest.spyOn(app.asyncStorage, 'setItem').mockRejectedValue(new Error('Quota exceeded'));
  const told = () => app.store.getState().appGeneral.showSnackbar;
  for (const [payload, message] of [
    [1, 'storage_full_text'],
    [2, undefined],
  ] as const) {
    app.store.dispatch({ type: 'persisted/setTabValue', payload });
    await app.startPersistence().flush();
    await new Promise(setImmediate);
    expect(told() || {}).toEqual(message ? expect.objectContaining({ message }) : {});
    app.store.dispatch({ type: 'appGeneral/setShowSnackbar', payload: false });
  }
});
