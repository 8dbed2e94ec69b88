import { sampleLeague, samplePurchase } from '../testing/sampleLeague';
import { listenPurchases } from './listenPurchases';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a sale shows at once, and an import in few steps instead of one for each player', () => {
  const counts: number[] = [];
  const store = {
    dispatch: ({ payload }: { payload?: unknown }) => counts.push((payload as unknown[]).length),
  };
  let hear = (_: { val(): unknown }) => {};
  const client = {
    onValue: (_: string, callback: typeof hear) => {
      hear = callback;
      return () => {};
    },
  };
  const stop = listenPurchases({ client, store, league: sampleLeague() } as never, () => {});
  const sell = (players: number) => {
    const purchases = Array.from({ length: players }, (_, index) =>
      samplePurchase(`p${index}`, 'lampare', 1),
    );
    hear({ val: () => ({ ...purchases }) });
  };

  sell(1);
  expect(counts).toEqual([1]);
  for (let players = 2; players <= 75; players += 1) {
    sell(players);
    jest.advanceTimersByTime(1);
  }
  jest.runAllTimers();
  expect(counts.length).toBeLessThan(5);
  expect(counts.at(-1)).toBe(75);

  sell(76);
  sell(77);
  stop();
  jest.runAllTimers();
  expect(counts.at(-1)).toBe(76);
});
