import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { translation } from '@/i18n';
import { setAuction } from '@/store/slices/auction';
import { RaiseElement } from './RaiseElement';
import { SampleRoom, sampleStore } from './testing/SampleRoom';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

function open() {
  const last_bid_time = Date.now();
  const auction = { player_id: 'tessari', price: 10, fantateam_id: 'gabbiani', last_bid_time };
  const store = sampleStore({ uid: 'irma', state: 'running', auction });
  const handleCancelPlayer = jest.fn(async () => {});
  render(
    <SampleRoom store={store} room={{ handleCancelPlayer }}>
      <RaiseElement />
    </SampleRoom>,
  );
  return { store, handleCancelPlayer };
}

test('screen readers hear each new price and leader, and not the seconds', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const { store } = open();
  await pass(3000);
  const { auction } = store.getState().auction;
  act(() => void store.dispatch(setAuction(auction && { ...auction, price: 12, fantateam_id: 'lampare' })));
  await pass(3000);
  expect(say.mock.calls).toEqual([['Gabbiani Storti, 10 credits'], ['Lampare FC, 12 credits']]);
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
