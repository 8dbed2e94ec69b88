/*
 * Drives the bar through the real store and a fake server, from the settings button to the
 * strategy that ends up open. The copy tests hold back the server's answer, change or keep the
 * open strategy while it is pending, then answer and look at the id in the store. The last test
 * checks which settings are offered for a strategy that isn't the person's own.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { generalApi } from '@/api/main/generalApi';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { translation } from '@/i18n';
import type { Strategy } from '@/store/records/strategies';
import { setCredentials } from '@/store/slices/auth';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { StrategyBar } from './StrategyBar';

const mine: Strategy = {
  strategy_id: 'mine',
  strategy_name: 'Amici',
  season: 's_25_26',
  strategy_type: 'classic',
  credits: 500,
};
/**
 * These differ from `mine` by id alone, so the assertions compare ids.
 */
const other = { ...mine, strategy_id: 'other' };
const copy = { ...mine, strategy_id: 'copy' };

const Stack = createNativeStackNavigator();

/** Unlike other failures it is not tried again. */
const FAILED = 504;

/**
 * `mine` is always the open strategy; the argument decides whether it counts as the person's own.
 * The list is put in the cache before rendering.
 */
async function open(ownStrategies: Strategy[]) {
  store.dispatch(setStrategy(mine));
  await store.dispatch(generalApi.util.upsertQueryData('getStrategies', undefined, ownStrategies));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Asta">{() => <StrategyBar />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  fireEvent.press(screen.getByTestId('strategy-settings'));
}
/**
 * The async variant also lets pending promises settle between timers, which the chain from dialog
 * to server to store needs.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const openId = () => store.getState().strategy.strategy?.strategy_id;

beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
});
afterEach(async () => {
  await act(async () => resetQueryCaches(store.dispatch));
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// In the last row `other` is open when the copy arrives. followCopy compares "other" with "mine",
// finds them different and leaves the store alone.
test.each<[string, Answer, chosenMeanwhile: Strategy, opened: string]>([
  ['opens once it is there', [200, copy], mine, 'copy'],
  ['that is never made leaves the original open', FAILED, mine, 'mine'],
  ['does not take the place of a strategy chosen meanwhile', [200, copy], other, 'other'],
])('a copy %s', async (_, answer, chosenMeanwhile, opened) => {
  // A placeholder until the next line, where the promise hands over its resolve function at once.
  let reply = (_answer: Answer) => {};
  const created = new Promise<Answer>((resolve) => (reply = resolve));
  serve(({ path }) => (path.endsWith('create') ? created : [200, []]));
  await open([mine, other]);
  fireEvent.press(screen.getByTestId('copy-strategy'));
  fireEvent.press(screen.getByTestId('action-bar-action-btn'));
  // Well past the 500 ms the dialog waits before acting, so the request is out and unanswered when
  // the store is checked.
  await wait(5000);
  expect(openId()).toBe('mine');
  store.dispatch(setStrategy(chosenMeanwhile));
  reply(answer);
  await wait(1000);
  expect(openId()).toBe(opened);
  // What was typed stays for another try, and only then.
  expect(screen.queryByTestId('action-bar-name') !== null).toBe(answer === FAILED);
});

test('somebody else’s strategy can only be copied', async () => {
  serve(() => [200, []]);
  // `mine` is open but missing from the own strategies, which is what makes it somebody else's.
  await open([other]);
  const entries = screen.getAllByRole('radio').map((entry) => entry.props.testID);
  expect(entries).toEqual([undefined, 'copy-strategy']);
  screen.getByText(translation.t('import_strategy_title'));
});
