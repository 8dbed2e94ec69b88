import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { translation } from '@/i18n';
import type { Room } from '@/modules/shared/asta/room/Room';
import { samplePurchase } from '@/modules/shared/asta/testing/sampleLeague';
import type { Auction } from '@/store/records/auctions';
import { setAuctionState } from '@/store/slices/asta';
import { setAuction } from '@/store/slices/auction';
import { setIsConnected } from '@/store/slices/auth';
import { AstaFooter } from './AstaFooter';
import { SampleRoom, type Scene, sampleStore } from './testing/SampleRoom';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
async function press(control: string) {
  await act(async () => fireEvent.press(screen.getByTestId(`asta-${control}`)));
}

const notice = () => screen.queryByText(translation.t('connection_issues_text'));

/** Opens the field of the stepper that shows the first figure, and types the second. */
function type(shown: number, text: string) {
  fireEvent.press(screen.getByText(String(shown)));
  fireEvent.changeText(screen.getByTestId('asta-amount-entry'), text);
}

/** By then people have seen the controls that came up. */
const look = () => pass(500);

/** By then a finger that has tapped too early is not tapping any more. */
const rest = () => pass(1500);

async function open(scene: Scene, room: Partial<Room>) {
  const store = sampleStore(scene);
  render(
    <SampleRoom store={store} room={room}>
      <SafeAreaInsetsContext value={{ top: 0, bottom: 34, left: 0, right: 0 }}>
        <AstaFooter />
      </SafeAreaInsetsContext>
    </SampleRoom>,
  );
  await look();
  return {
    store,
    change: (fields: Partial<Auction>) =>
      act(() => {
        const { auction } = store.getState().auction;
        if (auction) store.dispatch(setAuction({ ...auction, ...fields }));
      }),
  };
}

const bidding: Partial<Auction> = { player_id: 'tessari', price: 10, fantateam_id: 'gabbiani' };

test('an offer goes out at the figure on the screen, whatever was bid in between', async () => {
  const raiseOffer = jest.fn(async () => {});
  const { change } = await open({ state: 'running', auction: bidding }, { raiseOffer });
  await press('offer');
  expect(raiseOffer).toHaveBeenLastCalledWith(1);

  type(11, '20');
  change({ price: 14 });
  await press('offer');
  expect(raiseOffer).toHaveBeenLastCalledWith(6);

  change({ price: 30 });
  await press('offer');
  expect(raiseOffer).toHaveBeenCalledTimes(2);
});

test('a deleted amount does not count, and a typed one ends with its player', async () => {
  const raiseOffer = jest.fn(async () => {});
  const { store, change } = await open({ state: 'running', auction: bidding }, { raiseOffer });
  type(11, '33');
  fireEvent.changeText(screen.getByTestId('asta-amount-entry'), '');
  await press('offer');
  expect(raiseOffer).toHaveBeenLastCalledWith(1);

  fireEvent.changeText(screen.getByTestId('asta-amount-entry'), '33');
  act(() => void store.dispatch(setAuctionState({ auctionState: 'confirm' })));
  change({ player_id: 'vidulich', price: 1 });
  act(() => void store.dispatch(setAuctionState({ auctionState: 'running' })));
  await look();
  await press('offer');
  expect(raiseOffer).toHaveBeenLastCalledWith(1);
  change({ price: 5 });
  screen.getByText('6');
});

test('an assignment begins at what has just been typed, even beyond the own team', async () => {
  const onAssignPress = jest.fn(async () => {});
  const purchases = [samplePurchase('bordin', 'gabbiani', 470)];
  await open({ uid: 'irma', state: 'paused', chosen: 'zanotto', purchases }, { onAssignPress });
  type(1, '80');
  await press('assign');
  expect(onAssignPress).toHaveBeenCalledWith(80);
});

test('a button is busy until the room answers; after a while the line is to blame, and what was typed stays', async () => {
  let answer = () => {};
  const raiseOffer = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  await open({ state: 'running', auction: bidding }, { raiseOffer });
  type(11, '33');
  await press('offer');
  await press('offer');
  expect(raiseOffer).toHaveBeenCalledTimes(1);

  await pass(2900);
  expect(notice()).toBeNull();
  await pass(200);
  expect(notice()).toBeOnTheScreen();
  await act(async () => answer());
  expect(notice()).toBeNull();
  expect(screen.getByTestId('asta-amount-entry').props.value).toBe('33');
});

test('the next player can be bid for while the sale of the last one is still written down', async () => {
  const confirmPurchase = jest.fn(() => new Promise<never>(() => {}));
  const raiseOffer = jest.fn(async () => {});
  const { store, change } = await open(
    { uid: 'irma', state: 'confirm', auction: { ...bidding, asta_state: 'closed' } },
    { confirmPurchase, raiseOffer },
  );
  await press('confirmPurchase');
  expect(confirmPurchase).toHaveBeenCalled();

  change({ player_id: 'vidulich', price: 1, asta_state: null });
  act(() => void store.dispatch(setAuctionState({ auctionState: 'running' })));
  await look();
  await press('offer');
  expect(raiseOffer).toHaveBeenCalled();
});

test('a short break of the line is not worth a message, but nothing can be sent in it', async () => {
  const raiseOffer = jest.fn(async () => {});
  const { store } = await open({ state: 'running', auction: bidding, connected: false }, { raiseOffer });
  await press('offer');
  expect(raiseOffer).not.toHaveBeenCalled();
  await pass(1400);
  expect(notice()).toBeNull();
  await pass(200);
  expect(notice()).toBeOnTheScreen();
  act(() => void store.dispatch(setIsConnected({ connected: true })));
  expect(notice()).toBeNull();
  await press('offer');
  expect(raiseOffer).toHaveBeenCalledWith(1);
});

test('an assignment is sold at the figure on the screen, which the room sees too', async () => {
  const handleAssign = jest.fn(async () => false);
  const handleAssignChange = jest.fn(async () => {});
  const assignment = { player_id: 'rostagno', price: 40, fantateam_id: null, last_bid_time: 1 };
  const { store } = await open(
    { uid: 'irma', state: 'assign', assignment },
    { handleAssign, handleAssignChange },
  );
  await press('confirmAssignment');
  expect(handleAssign).toHaveBeenLastCalledWith(40);

  fireEvent.press(screen.getByText('Lampare FC'));
  expect(store.getState().asta.selectedTeam?.fantateam_id).toBe('lampare');
  expect(handleAssignChange).toHaveBeenLastCalledWith({ fantateam_id: 'lampare' });

  type(40, '900');
  fireEvent(screen.getByTestId('asta-amount-entry'), 'blur');
  expect(handleAssignChange).toHaveBeenLastCalledWith({ price: 900 });
  await press('confirmAssignment');
  expect(handleAssign).toHaveBeenLastCalledWith(900);
  screen.getByText('900');
});

test('an administrator whose team is full still calls players, for the table', async () => {
  const callPlayer = jest.fn(async () => {});
  const purchases = [samplePurchase('bordin', 'gabbiani', 500)];
  const scene: Scene = { state: 'paused', chosen: 'zanotto', purchases, auction: { next_turn: 'gabbiani' } };
  await open({ ...scene, uid: 'irma' }, { callPlayer });
  await press('call');
  expect(callPlayer).toHaveBeenCalledWith(0, 'zanotto');
});

test('a sale is confirmed as it was on the screen, and a turn skipped for the team on the button', async () => {
  const confirmPurchase = jest.fn(async () => {});
  const foldOffer = jest.fn(async () => {});
  const raise_state = [{ fantateam_id: 'gabbiani', state: 'raised' as const }, { fantateam_id: 'lampare' }];
  const { store } = await open(
    {
      uid: 'irma',
      state: 'running',
      league: { raise_mode: 'ordered' },
      auction: { ...bidding, raise_state },
    },
    { confirmPurchase, foldOffer },
  );
  await press('skipTurn');
  expect(foldOffer).toHaveBeenCalledWith('lampare');
  act(() => void store.dispatch(setAuctionState({ auctionState: 'confirm' })));
  await look();
  await press('confirmPurchase');
  expect(confirmPurchase).toHaveBeenCalledWith({ price: 10, fantateam_id: 'gabbiani' });
});

test.each([
  { control: 'confirmPurchase', operation: 'confirmPurchase' },
  { control: 'reopen', operation: 'handleReopenAsta' },
] as const)(
  'what has come up under a tapping finger takes no press before that has rested: $control',
  async ({ control, operation }) => {
    const done = jest.fn(async () => {});
    const { store } = await open({ uid: 'irma', state: 'running', auction: bidding }, { [operation]: done });
    act(() => void store.dispatch(setAuctionState({ auctionState: 'confirm' })));
    for (const pause of [100, 800, 1400]) {
      for (let taps = 0; taps < 12; taps += 1) {
        await press(control);
        await pass(pause);
      }
    }
    expect(done).not.toHaveBeenCalled();
    await rest();
    await press(control);
    expect(done).toHaveBeenCalledTimes(1);
  },
);

test.each([
  { control: 'offer', operation: 'raiseOffer', state: 'running' },
  { control: 'call', operation: 'callPlayer', state: 'paused' },
] as const)(
  'whoever taps too early gets through with the next tap, at any pace: $control',
  async ({ control, operation, state }) => {
    for (const pause of [700, 1000, 1300]) {
      const done = jest.fn(async () => {});
      const before = state === 'paused' ? 'running' : 'paused';
      const auction = { ...bidding, price: 0, fantateam_id: null };
      const scene: Scene = { state: before, chosen: 'zanotto', auction };
      const { store } = await open(scene, { [operation]: done });
      act(() => void store.dispatch(setAuctionState({ auctionState: state })));
      await pass(150);
      await press(control);
      expect(done).not.toHaveBeenCalled();
      await pass(pause);
      await press(control);
      expect(done).toHaveBeenCalledTimes(1);
      screen.unmount();
    }
  },
);

test('a turn is skipped for the team that was on the button, not for the next one', async () => {
  const foldOffer = jest.fn(async () => {});
  const raise_state = [{ fantateam_id: 'lampare' }, { fantateam_id: 'tortelli' }];
  const scene: Scene = {
    state: 'running',
    league: { raise_mode: 'ordered' },
    auction: { ...bidding, raise_state },
  };
  const { change } = await open({ ...scene, uid: 'irma' }, { foldOffer });
  await press('skipTurn');
  change({ raise_state: [{ fantateam_id: 'tortelli' }] });
  await press('skipTurn');
  expect(foldOffer).toHaveBeenCalledTimes(1);
  await rest();
  await press('skipTurn');
  expect(foldOffer).toHaveBeenLastCalledWith('tortelli');
});

test('whoever waits for the administrator reads it, but not between bids that follow each other fast', async () => {
  const { change } = await open({ state: 'checking', auction: { ...bidding, last_bid_time: 1 } }, {});
  const hint = () => screen.queryByText(translation.t('wait_admin_confirmation_text'));
  for (let last_bid_time = 2; last_bid_time < 8; last_bid_time += 1) {
    await pass(1000);
    change({ last_bid_time });
  }
  await pass(3900);
  expect(hint()).toBeNull();
  await pass(200);
  expect(hint()).toBeOnTheScreen();
});

test('a team is not offered a call that it cannot pay, nor told what that would leave', async () => {
  const purchases = [samplePurchase('okpara', 'lampare', 470)];
  const league = { call_at_quotaz: true };
  await open({ state: 'paused', chosen: 'rostagno', purchases, league }, {});
  expect(screen.getByTestId('asta-call')).toBeDisabled();
  screen.getByText('$30');
});
