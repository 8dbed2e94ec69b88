import { AppState } from 'react-native';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, type Call, serve } from '@/api/testing/fakeServer';
import { dropWaitingEdits, resumeKeptEdits } from '@/api/unsavedEdits';
import { storage } from '@/platform/storage';
import type { PlayerStrategy, Strategy } from '@/store/records/strategies';
import { setCredentials } from '@/store/slices/auth';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { savePlayerStrategy } from '../savePlayerStrategy';
import { changeCredits, saveStrategy } from './saveStrategy';
import { createOneNewStrategy } from './strategyActions';

/** What the app asks to be told when it comes to the front or is left. */
const listeners = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);

const mine: Strategy = {
  strategy_id: 'mine',
  strategy_name: 'Amici',
  season: 's_25_26',
  strategy_type: 'classic',
  credits: 500,
};
const ids = { strategy_id: 'mine', player_id: 'uno' };

interface Plan {
  record: Strategy;
  price: number;
}

/** What the services have. They move prices each time that they are asked, by what they are told. */
let plans: Record<string, Plan>;
/** How many requests the line still carries; the next one arrives only if `isReplyLost`, and no later one does. */
let carried: number;
let isReplyLost: boolean;
/** How long an answer takes, in ms. */
let delayOf: (call: Call) => number;

function carryOut({ path, body }: Call): Answer {
  if (path.endsWith('v2/strategy')) return [200, Object.values(plans).map(({ record }) => record)];
  if (!/(update|create)$/.test(path)) return [200, []];
  const sent = JSON.parse(body);
  const plan = plans[sent.strategy_id];
  if (path.endsWith('create')) {
    if (plan) return 409;
    const { price = 0 } = plans[sent.cloned] ?? {};
    plans[sent.strategy_id] = { record: sent, price };
    return [200, sent];
  }
  if (!plan) throw new Error('There is no such strategy');
  if (path.endsWith('player-strategy/update')) plan.price = (sent as PlayerStrategy).price ?? plan.price;
  else {
    const { old_credits, ...change } = sent;
    if (old_credits) plan.price *= change.credits / old_credits;
    plan.record = { ...plan.record, ...change };
  }
  return 200;
}

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

/** What somebody does who reads that it failed: he waits for the line and presses again. */
async function press(action: () => Promise<unknown>) {
  for (let presses = 1; presses < 5; presses++) {
    const end = jest.fn();
    action().then(
      () => end(true),
      () => end(false),
    );
    for (let waited = 0; end.mock.calls.length === 0; waited++) {
      if (waited > 200) throw new Error('No end');
      await pass(100);
    }
    carried = Infinity;
    if (end.mock.calls[0][0]) return presses;
  }
  throw new Error('It never succeeds');
}

beforeEach(async () => {
  jest.useFakeTimers();
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  plans = { mine: { record: mine, price: 10 } };
  carried = Infinity;
  delayOf = () => 0;
  serve(async (call) => {
    const delay = delayOf(call);
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
    if (--carried >= 0) return carryOut(call);
    if (carried === -1 && isReplyLost) carryOut(call);
    return Promise.reject(new TypeError('Network request failed'));
  });
  store.dispatch(setCredentials({ token: `h.${btoa(JSON.stringify({ sub: 'ada' }))}.s` }));
  store.dispatch(setStrategy(mine));
});
afterEach(async () => {
  dropWaitingEdits();
  resetQueryCaches(store.dispatch);
  await pass(100);
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const moments = Array.from({ length: 9 }, (_, place) =>
  [true, false].map((isLost) => [place, isLost] as const),
);

describe.each(moments.flat())(
  'the line is cut after %i requests, the next one arriving: %s',
  (place, isLost) => {
    beforeEach(() => {
      carried = place;
      isReplyLost = isLost;
      savePlayerStrategy({ ...ids, price: 100 });
      saveStrategy({ strategy_id: 'mine', strategy_name: 'Bar' });
    });

    test('new credits move the typed price once', async () => {
      await press(() => changeCredits('mine', 1000));
      await pass(60_000);
      expect(plans.mine).toMatchObject({ price: 200, record: { credits: 1000, strategy_name: 'Bar' } });
      expect(store.getState().strategy.strategy).toMatchObject({ credits: 1000, strategy_name: 'Bar' });
    });

    test('there is one copy, with the typed price', async () => {
      const plan = { ...mine, strategy_id: 'copy' };
      await press(() => createOneNewStrategy(plan, mine));
      expect(plans.copy?.price).toBe(100);
    });
  },
);

test.each([
  ['have not arrived', mine, 10],
  ['have arrived without an answer', { ...mine, credits: 1000 }, 20],
])(
  'credits that an earlier version has kept as an edit and that %s move the prices once',
  async (_, record, price) => {
    plans.mine = { record, price };
    // It has shown them already.
    store.dispatch(setStrategy({ ...mine, credits: 1000 }));
    const change = { strategy_id: 'mine', credits: 1000, old_credits: 500 };
    const priced = record === mine ? { player: [{ ...ids, price: 100 }] } : {};
    storage.set(
      'waiting_edits 1',
      JSON.stringify({ user_id: 'ada', edits: { strategy: [change], ...priced } }),
    );
    resumeKeptEdits(async () => {});
    await pass(60_000);
    expect(plans.mine).toMatchObject({ price: record === mine ? 200 : 20, record: { credits: 1000 } });
    expect(storage.getAllKeys().filter((name) => name.startsWith('waiting_edits'))).toEqual([]);
  },
);

describe('on a slow line', () => {
  /** The first change of credits arrives late. */
  function slowCredits() {
    let isFirst = true;
    delayOf = ({ path }) => {
      if (!path.endsWith('v2/strategy/update') || !isFirst) return 0;
      isFirst = false;
      return 3000;
    };
  }

  test.each([0, 1000])('of two changes of credits, %i ms apart, the later one counts', async (pause) => {
    slowCredits();
    const changes = [changeCredits('mine', 1000)];
    await pass(pause);
    changes.push(changeCredits('mine', 800));
    await pass(20_000);
    await Promise.all(changes);
    expect(plans.mine).toMatchObject({ price: 16, record: { credits: 800 } });
  });

  test.each(['active', 'background'] as const)(
    'a price typed while new credits are on their way stays as it was typed; the app is then %s',
    async (state) => {
      slowCredits();
      const change = changeCredits('mine', 1000);
      await pass(1000);
      savePlayerStrategy({ ...ids, price: 200 });
      for (const listener of listeners) listener(state);
      await pass(20_000);
      await change;
      expect(plans.mine?.price).toBe(200);
    },
  );

  test('a plan is copied and gets new credits although the list of strategies takes long', async () => {
    delayOf = ({ path }) => (path.endsWith('v2/strategy') ? 6000 : 0);
    const copy = createOneNewStrategy({ ...mine, strategy_id: 'copy' }, mine);
    await pass(60_000);
    await copy;
    expect(plans.copy?.price).toBe(10);
    expect(await press(() => changeCredits('mine', 1000))).toBe(1);
  });
});

test('a comment that the services can never digest holds up no new credits', async () => {
  delayOf = ({ body }) => {
    if (body?.includes('undigested')) throw new TypeError('Network request failed');
    return 0;
  };
  savePlayerStrategy({ ...ids, comment: 'undigested' });
  await pass(60_000);
  expect(await press(() => changeCredits('mine', 1000))).toBe(1);
  expect(plans.mine?.price).toBe(20);
});
