/*
 * Plays random days with the app over a bad line and checks that no edit is lost without a word.
 * The seed's dice choose edits, waits, line changes, restarts and sign-outs, while `typed` records
 * what should end up saved. Each restart loads the app's modules anew, but the device's storage
 * and the fake services live on. At the end the line turns good, the waiting edits get time to go
 * out, and the account is compared with `typed`. A fault makes the test fail with the day's whole
 * log.
 */
import { type Dice, openDice } from '@/modules/shared/asta/evenings/planEvening';
import { goodLine, type Line, openServices, type Person, people, strategyOf } from './openServices';

// What the synchronous store holds outlives each run of the app.
jest.mock('react-native-mmkv', () => {
  const mmkv = jest.requireActual('react-native-mmkv');
  const device = globalThis as { stores?: Map<string, unknown> };
  // `jest.resetModules` makes this factory run again for each start of the app. The map therefore
  // hangs on `globalThis`; a local one would be empty after a restart, and kept edits would seem
  // lost.
  const stores = device.stores ?? new Map();
  device.stores = stores;
  return {
    ...mmkv,
    createMMKV({ id } = { id: 'default' }) {
      if (!stores.has(id)) stores.set(id, mmkv.createMMKV({ id }));
      return stores.get(id);
    },
  };
});
jest.mock('@/analytics', () => ({
  trackEvent() {},
  initUser() {},
  setUserProperties() {},
  mixpanel_events: {},
}));

/** `npm run lines` sets both. */
const { FIRST_SEED = '1', SEEDS = '8' } = process.env;

const SECOND = 1000;
const MINUTE = 60 * SECOND;

/**
 * `playDay` draws from these keys, so adding or removing an entry changes what a given seed plays.
 */
const lines: Record<string, Line> = {
  good: goodLine,
  poor: { breaks: 0.2, losesReply: 0.15, hangs: 0.05, fails: 0.05 },
  stumbling: { ...goodLine, fails: 0.5 },
  failing: { ...goodLine, fails: 1 },
  hanging: { ...goodLine, hangs: 1 },
  gone: { ...goodLine, breaks: 1 },
  'under repair': { ...goodLine, lacks: 'writes' },
  shut: { ...goodLine, isShut: true },
  'without lists': { ...goodLine, lacks: 'list of strategies' },
};

/** The app's code as it starts on the device. */
function loadApp() {
  // The order matters: first the reset, then the spy on the fresh `AppState`, then the app's
  // modules. That way their listeners are caught however early they are added, and `leave` can
  // call them.
  jest.resetModules();
  const { AppState } = require('react-native') as typeof import('react-native');
  const listeners: ((state: string) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener as (state: string) => void);
    return { remove() {} } as ReturnType<typeof AppState.addEventListener>;
  });
  return {
    leave() {
      for (const listener of listeners) listener('background');
    },
    ...(require('@/store/store') as typeof import('@/store/store')),
    ...(require('@/store/slices/appGeneral') as typeof import('@/store/slices/appGeneral')),
    ...(require('@/store/slices/player') as typeof import('@/store/slices/player')),
    ...(require('@/platform/storage') as typeof import('@/platform/storage')),
    ...(require('@/auth/restoreSignIn') as typeof import('@/auth/restoreSignIn')),
    ...(require('@/auth/signInCompletion') as typeof import('@/auth/signInCompletion')),
    ...(require('@/auth/signOut') as typeof import('@/auth/signOut')),
    ...(require('../useKeptEdits') as typeof import('../useKeptEdits')),
    savePlayerStrategy: (
      require('@/strategy/savePlayerStrategy') as typeof import('@/strategy/savePlayerStrategy')
    ).savePlayerStrategy,
    saveInterest: (require('@/browser/news/saveInterest') as typeof import('@/browser/news/saveInterest'))
      .saveInterest,
    saveForecast: (
      require('@/season/lineups/forecast/saveForecast') as typeof import('@/season/lineups/forecast/saveForecast')
    ).saveForecast,
  };
}

type App = ReturnType<typeof loadApp>;

const fields = ['price', 'tit_index', 'follow', 'target', 'goals'] as const;
type Field = (typeof fields)[number];

async function playDay(seed: number): Promise<string[]> {
  const dice: Dice = openDice(`bad line ${seed}`);
  const log: string[] = [];
  // Each entry starts with the seconds since the day began, such as "12.3".
  const note = (what: string) => log.push(`${((Date.now() - begin) / SECOND).toFixed(1)} ${what}`);
  const services = openServices(dice, note);
  const fault = (what: string) => {
    note(`FAULT ${what}`);
    services.faults.push(what);
  };
  /** What each has typed last and not been told to be lost, by player and field. */
  const typed = new Map<string, unknown>();
  let app: App;
  let person: Person = 'ada';

  /** In steps: each further timer of one step takes more of the stack. */
  async function pass(ms: number) {
    // A pass of 2500 ms goes in steps of 1000, 1000 and 500. One of 0 still makes a single step,
    // which runs what is due now and lets promises go on.
    for (let left = ms; left >= 0; left -= SECOND) {
      await jest.advanceTimersByTimeAsync(Math.min(left, SECOND));
    }
  }
  // Without a player the prefix is "ada/", which drops everything that person typed; with one it
  // is "ada/ada 2", which drops that player's fields.
  const forget = (who: string, player = '') => {
    for (const key of typed.keys()) if (key.startsWith(`${who}/${player}`)) typed.delete(key);
  };

  async function start() {
    const answer = services.openApp();
    // What the last run was about to do ends with it.
    await pass(0);
    // `clearAllTimers` also sets the fake clock back to its start, so the time is kept and put
    // back. Otherwise a restart would send the day back to its beginning.
    const now = Date.now();
    jest.clearAllTimers();
    jest.setSystemTime(now);
    app = loadApp();
    jest.spyOn(globalThis, 'fetch').mockImplementation(answer);
    const { store, setAllPlayers } = app;
    const players = people.flatMap((who) =>
      [1, 2, 3].map((number) => ({ player_id: `${who} ${number}`, name: `${who} ${number}.` })),
    );
    store.dispatch(setAllPlayers({ s_24_25: players } as never));
    let last: unknown;
    // The store calls this on each change, so `last` lets each message through once. One that
    // names a player tells that his edits were given up: it must concern the person signed in, and
    // the services must have refused that player. `delete` checks this and uses the refusal up.
    // The values then count as told, and are no longer expected.
    store.subscribe(() => {
      const { showSnackbar } = store.getState().appGeneral;
      if (showSnackbar === last) return;
      last = showSnackbar;
      if (!showSnackbar) return;
      note(`read: ${showSnackbar.message}`);
      const player = players.find(({ name }) => showSnackbar.message.includes(name))?.player_id;
      if (!player) return;
      if (!player.startsWith(person)) fault(`${person} reads of ${player}`);
      if (!services.refused.delete(player)) fault(`${player} was given up for nothing`);
      forget(person, player);
    });
    while (true) {
      // There are three outcomes: false means no sign-in is left, a truthy value means it is
      // restored, and undefined stands for a failed attempt. Only the last is tried again, after
      // five seconds, with a chance of 0.3 that the line has turned good.
      const isSignedIn = await settled(app.restoreSignIn().catch(() => undefined));
      if (isSignedIn === false) return false;
      if (isSignedIn) break;
      await pass(5 * SECOND);
      if (dice.chance(0.3)) services.line = goodLine;
    }
    await enter();
    return true;
  }

  // Time moves only when the test moves it, so awaiting a job that waits for a timer would hang.
  // The clock is pushed by 100 ms until the job ends, for about 200 seconds at most. The empty
  // `catch` only quiets the side chain; the returned job still rejects for the caller.
  async function settled<Result>(job: Promise<Result>): Promise<Result> {
    let isDone = false;
    job
      .finally(() => {
        isDone = true;
      })
      .catch(() => {});
    for (let waited = 0; !isDone; waited++) {
      if (waited > 2000) throw new Error('No end');
      await pass(100);
    }
    return job;
  }

  /** The signed-in pages are there, and nobody types before he has seen them. */
  async function enter() {
    app.sendKeptEdits();
    await pass(100);
  }

  async function signIn(next: Person) {
    note(`${next} signs in`);
    services.line = goodLine;
    // Edits of another person are no longer checked, but the same person signing in again still
    // expects his own. This has to come before `person` changes.
    if (next !== person) forget(person);
    person = next;
    await settled(app.handleSignIn(services.signIn(next)));
    app.store.dispatch(app.setSignInModal(false));
    await enter();
  }

  function valueFor(field: Field) {
    if (field === 'price') return dice.whole(1, 99);
    if (field === 'tit_index') return dice.whole(1, 6);
    // A forecast may be taken back.
    if (field === 'goals') return dice.chance(0.5) ? null : dice.whole(0, 9);
    return dice.chance(0.5);
  }

  function edit() {
    const player_id = `${person} ${dice.whole(1, 3)}`;
    const field: Field = dice.pick(fields);
    const value = valueFor(field);
    note(`${person} types ${field} ${value} for ${player_id}`);
    // A later value for the same player and field replaces the earlier one, so only the last one
    // typed is expected.
    typed.set(`${person}/${player_id}/${field}`, value);
    if (field === 'follow') app.saveInterest({ player_id, follow: value as boolean } as never);
    else if (field === 'target') app.saveInterest({ player_id, target: value as boolean } as never);
    else if (field === 'goals') {
      // The player's id serves as the match id too, so forecasts fit the same key of person, id
      // and field.
      const match = { calendar_match_id: player_id, creator_id: person, where: 'home' } as const;
      app.saveForecast({ ...match, goals: value as number | null });
    } else app.savePlayerStrategy({ player_id, strategy_id: strategyOf(person), [field]: value });
  }

  services.signIn('ada');
  app = loadApp();
  jest.spyOn(globalThis, 'fetch').mockImplementation(services.openApp());
  await settled(app.handleSignIn(services.signIn('ada')));
  // The first sign-in is followed at once by a restart, which has to find it in the device's
  // storage.
  if (!(await start())) fault('the sign-in is lost');

  // Each step draws one number: half of the steps are edits, 20% waits, 14% changes of the line,
  // 4% leaving the app, 5% restarts, 2% each an expired bearer or sign-in, and 3% sign-outs.
  for (let step = 0; step < 40; step++) {
    const chance = dice.random();
    if (chance < 0.5) edit();
    else if (chance < 0.7) await pass(dice.pick([50, 300, 3 * SECOND, 20 * SECOND, 3 * MINUTE, 15 * MINUTE]));
    else if (chance < 0.84) {
      const name = dice.pick(Object.keys(lines));
      note(`the line is ${name}`);
      services.line = lines[name] as Line;
    } else if (chance < 0.88) {
      note('the app is left');
      app.leave();
    } else if (chance < 0.93) {
      // In 40% of the restarts the sign-in has ended meanwhile. `start` then gives false, and
      // anyone may sign in next.
      if (dice.chance(0.4)) services.endSignIn(person);
      note('the app ends');
      if (!(await start())) await signIn(dice.pick(people));
    } else if (chance < 0.95) {
      note('the bearer runs out');
      services.expireBearer(person);
    } else if (chance < 0.97) {
      note('the sign-in runs out');
      services.endSignIn(person);
    } else {
      note(`${person} signs out`);
      await settled(app.signOut());
      forget(person);
      await signIn(dice.pick(people));
    }
  }

  note('the line is good for good');
  services.line = goodLine;
  // Taken only now, because each restart has replaced `app`, and with it the store.
  const { store, storage } = app;
  await pass(2 * MINUTE);
  const { auth, appGeneral } = store.getState();
  // Edits that wait behind an expired sign-in can't go out by themselves, so the sign-in dialog
  // has to be open by now.
  if (auth.isExpired && appGeneral.waitingEdits.length > 0 && !appGeneral.signInModal)
    fault('nobody asks for a sign-in');
  if (auth.isExpired) await signIn(person);
  await pass(2 * MINUTE);
  // What the services can't digest is given up only when others have been saved since.
  for (let left = 30; left > 0 && store.getState().appGeneral.waitingEdits.length > 0; left--) {
    // Player 4 is never drawn by `edit`, so these extra saves don't disturb the comparison below.
    // `left` counts down, which makes each value a new one.
    app.savePlayerStrategy({ player_id: `${person} 4`, strategy_id: strategyOf(person), tit_index: left });
    await pass(MINUTE);
  }

  const { entries, interests, forecasts } = services.accountOf(person);
  for (const [key, value] of typed) {
    const [who, player_id = '', field = ''] = key.split('/');
    if (who !== person) continue;
    const isPlanned = field === 'price' || field === 'tit_index';
    const row = (field === 'goals' ? forecasts : isPlanned ? entries : interests).get(player_id);
    // A missing row, null and false all count as nothing, so a forecast taken back matches one
    // that was never saved. A 0 is a value: 0 goals with no row is a fault.
    if ((row?.[field] ?? false) !== (value ?? false)) fault(`${key} is ${row?.[field]} for ${value}`);
  }
  if (store.getState().appGeneral.waitingEdits.length > 0) fault('something still waits');
  const kept = storage.getAllKeys().filter((name) => name.startsWith('waiting_edits'));
  if (kept.length > 0) fault(`still kept: ${kept.map((name) => storage.getString(name as never))}`);
  // An empty log stands for a good day.
  return services.faults.length > 0 ? log : [];
}

const begin = Date.UTC(2031, 8, 14, 18);

beforeEach(() => {
  jest.useFakeTimers({ now: begin });
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  // Emptied rather than replaced, since the mock holds on to this map. Without it a day would
  // start with the storage of the one before.
  (globalThis as { stores?: Map<string, unknown> }).stores?.clear();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * A first seed of 5 and 3 seeds play the days 5, 6 and 7. To repeat a single failing day, pass its
 * number with `SEEDS` at 1.
 */
const seeds = Array.from({ length: Number(SEEDS) }, (_, index) => Number(FIRST_SEED) + index);

test.each(seeds)('day %i', async (seed) => {
  const log = await playDay(seed);
  if (log.length > 0) throw new Error([`Day ${seed}:`, ...log].join('\n'));
});
