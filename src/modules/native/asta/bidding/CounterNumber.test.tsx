import { act, render, screen } from '@testing-library/react-native';
import type { RoomState } from '@/store/records/auctions';
import { setAuctionState } from '@/store/slices/asta';
import { setAuction } from '@/store/slices/auction';
import { CounterNumber } from './CounterNumber';
import { SampleRoom, type Scene, sampleStore } from './testing/SampleRoom';

const now = new Date(2026, 8, 1, 21).getTime();
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const figure = () => Number(screen.getByText(/^\d+$/).props.children);

function open(scene: Scene) {
  const handleEndOfTimer = jest.fn();
  const store = sampleStore(scene);
  render(
    <SampleRoom store={store} room={{ handleEndOfTimer }}>
      <CounterNumber />
    </SampleRoom>,
  );
  return {
    handleEndOfTimer,
    show: (auctionState: RoomState) => act(() => void store.dispatch(setAuctionState({ auctionState }))),
    bidAt: (last_bid_time: number) =>
      act(() => {
        const { auction } = store.getState().auction;
        if (auction) store.dispatch(setAuction({ ...auction, last_bid_time, is_first: false }));
      }),
  };
}

const called: Scene = {
  state: 'running',
  auction: { player_id: 'tessari', price: 1, is_first: true, last_bid_time: now },
};

test('counts from each new bid, stands still while the room settles one, and ends once', () => {
  const { handleEndOfTimer, show, bidAt } = open(called);
  expect(figure()).toBe(20);
  pass(6000);
  expect(figure()).toBe(14);

  bidAt(now + 6000);
  expect(figure()).toBe(10);
  pass(2000);
  bidAt(now + 6800);
  expect(figure()).toBe(8);

  show('checking');
  pass(3000);
  expect(figure()).toBe(8);
  show('running');
  pass(500);
  expect(figure()).toBe(4);

  pass(4000);
  expect(figure()).toBe(0);
  expect(handleEndOfTimer).toHaveBeenCalledTimes(1);
  pass(5000);
  expect(handleEndOfTimer).toHaveBeenCalledTimes(1);

  show('checking');
  show('running');
  pass(500);
  expect(handleEndOfTimer).toHaveBeenCalledTimes(2);
});

test('a bid from a clock that ran far ahead does not stop the count of the next player', () => {
  const { handleEndOfTimer, bidAt } = open({
    ...called,
    auction: { ...called.auction, last_bid_time: now + 1e9 },
  });
  bidAt(now);
  expect(figure()).toBe(10);
  pass(10_000);
  expect(handleEndOfTimer).toHaveBeenCalledTimes(1);
});

test('an assignment ends by hand, not by the clock', () => {
  const assignment = { player_id: 'tessari', price: 1, fantateam_id: null, last_bid_time: now };
  const { handleEndOfTimer } = open({ state: 'assign', assignment });
  expect(figure()).toBe(10);
  pass(30_000);
  expect(figure()).toBe(0);
  expect(handleEndOfTimer).not.toHaveBeenCalled();
});
