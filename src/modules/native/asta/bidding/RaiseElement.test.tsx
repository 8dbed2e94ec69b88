import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { translation } from '@/i18n';
import { readAuction } from '@/modules/shared/asta/records/readAuction';
import type { Auction, RaiseEntry, RoomState } from '@/store/records/auctions';
import { setAuctionState } from '@/store/slices/asta';
import { setAuction } from '@/store/slices/auction';
import { RaiseElement } from './RaiseElement';
import { SampleRoom, type Scene, sampleStore } from './testing/SampleRoom';

beforeAll(() => translation.changeLanguage('it'));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

const inPlay = () => ({
  player_id: 'tessari',
  price: 10,
  fantateam_id: 'gabbiani',
  last_bid_time: Date.now(),
});

interface Opening extends Pick<Scene, 'uid' | 'league'> {
  raise_state?: RaiseEntry[];
}

function open({ uid = 'irma', league, raise_state = [] }: Opening = {}) {
  const store = sampleStore({ uid, league, state: 'running', auction: { ...inPlay(), raise_state } });
  const handleCancelPlayer = jest.fn(async () => {});
  render(
    <SampleRoom store={store} room={{ handleCancelPlayer }}>
      <RaiseElement />
    </SampleRoom>,
  );
  return { store, handleCancelPlayer };
}

test.each([
  ['irma', 'Conferma Acquisto', 'È il turno di Lampare FC'],
  ['nives', "Aspetta che l'amministratore confermi l'acquisto", 'È il turno di Lampare FC'],
  ['duilio', "Aspetta che l'amministratore confermi l'acquisto", 'È il tuo turno di chiamata!'],
])('%s hears each price, the end and the next turn, and not the seconds', async (uid, end, turn) => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  const { store } = open({ uid });
  const record = (fields: Partial<Auction>) =>
    act(() => void store.dispatch(setAuction(readAuction({ ...inPlay(), next_turn: 'lampare', ...fields }))));
  const show = (auctionState: RoomState) => act(() => void store.dispatch(setAuctionState({ auctionState })));
  await pass(3000);
  record({ price: 12, fantateam_id: 'lampare' });
  await pass(3000);
  show('checking');
  record({ price: 12, fantateam_id: 'lampare', asta_state: 'closed' });
  for (const state of ['confirm', 'checking', 'confirm'] as const) show(state);
  act(() => {
    store.dispatch(setAuction(readAuction({ next_turn: 'lampare' })));
    store.dispatch(setAuctionState({ auctionState: 'paused' }));
  });
  expect(say.mock.calls.flat()).toEqual([
    'tessari, Gabbiani Storti, 10 crediti',
    'tessari, Lampare FC, 12 crediti',
    `tessari, Lampare FC, 12 crediti. Tempo scaduto. ${end}`,
    turn,
  ]);
});

test('in ordered bidding they hear whose turn it is to raise', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  open({ league: { raise_mode: 'ordered' }, raise_state: [{ fantateam_id: 'tortelli' }] });
  expect(say.mock.calls.flat()).toEqual([
    'tessari, Gabbiani Storti, 10 crediti. È il turno di Atletico Tortelli',
  ]);
});

test('the second of two taps on the price does nothing to the player', async () => {
  const { handleCancelPlayer } = open();
  fireEvent.press(screen.getByTestId('asta-raise-box'));
  const cancel = () => fireEvent.press(screen.getByText(translation.t('cancel_call')));
  await pass(200);
  cancel();
  expect(handleCancelPlayer).not.toHaveBeenCalled();
  await pass(300);
  cancel();
  expect(handleCancelPlayer).toHaveBeenCalledTimes(1);
});
