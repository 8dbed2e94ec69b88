import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import appConfig from '@/config';
import { navigationRef } from '@/navigation';
import type { Strategy } from '@/store/records/strategies';
import { type AuthUser, setCredentials, setUser } from '@/store/slices/auth';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { addStrategy, deleteOneStrategy } from '../../strategies/strategyActions';
import { useOpenStrategy } from './useOpenStrategy';

const first: Strategy = {
  strategy_id: 'first',
  strategy_name: 'Prima',
  season: appConfig.nextSeason,
  strategy_type: 'classic',
  credits: 500,
};

const Stack = createNativeStackNavigator();

function Planner({ isAsta }: { isAsta: boolean }) {
  return <Text>{useOpenStrategy(isAsta).strategy?.strategy_name ?? 'nessuna'}</Text>;
}

function open(isAsta: boolean) {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Planner">{() => <Planner isAsta={isAsta} />}</Stack.Screen>
          <Stack.Screen name="Crea Nuova Strategia">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}
const pages = () => navigationRef.getRootState()?.routes.map(({ name }) => name as string);
const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
  store.dispatch(setUser({ user: { uid: 'me' } as AuthUser }));
  store.dispatch(setStrategy(null));
});
afterEach(async () => {
  await act(async () => resetQueryCaches(store.dispatch));
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('without a strategy the planner makes way for the page that creates one, once it knows', async () => {
  let reply = (_answer: Answer) => {};
  const strategies = new Promise<Answer>((resolve) => (reply = resolve));
  serve(({ path }) => (path.endsWith('v2/strategy') ? strategies : [200, []]));
  open(false);
  await settle();
  expect(pages()).toEqual(['Planner']);
  reply([200, [{ ...first, season: 's_21_22' }]]);
  await settle();
  expect(pages()).toEqual(['Crea Nuova Strategia']);
});

test('a newcomer waits for the strategy that he gets while his sign-in is being completed', async () => {
  store.dispatch(setUser({ user: null }));
  let stored: Strategy[] = [];
  serve(({ path }) => [200, path.endsWith('v2/strategy') ? stored : []]);
  open(false);
  await settle();
  expect(pages()).toEqual(['Planner']);
  // The list that the phone has lacks it until it is read once more.
  stored = [first];
  act(() => void store.dispatch(setUser({ user: { uid: 'me' } as AuthUser })));
  await settle();
  expect(pages()).toEqual(['Planner']);
  screen.getByText('Prima');
});

test('an auction room stays open under that page, and leads to it only once', async () => {
  serve(() => [200, []]);
  open(true);
  await settle();
  expect(pages()).toEqual(['Planner', 'Crea Nuova Strategia']);
  act(() => navigationRef.goBack());
  await settle();
  expect(pages()).toEqual(['Planner']);
});

test.each([
  [400, ['Planner']],
  [200, ['Crea Nuova Strategia']],
])('the planner stays until the deletion of the only strategy is answered, with %i', async (status, left) => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  let reply = (_answer: Answer) => {};
  const isDeleted = new Promise<Answer>((resolve) => (reply = resolve));
  let stored = [first];
  // A creator's own is also among the published ones, which are not read again.
  const published = [{ ...first, app_user: { creator_id: 'me', username: 'Io' } }];
  serve(({ path }) => {
    if (path.endsWith('delete')) return isDeleted;
    return [200, path.endsWith('v2/strategy') ? stored : path.endsWith('public') ? published : []];
  });
  open(false);
  await settle();
  const deletion = deleteOneStrategy('first').catch(() => undefined);
  await settle();
  expect(pages()).toEqual(['Planner']);
  if (status === 200) stored = [];
  reply(status);
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  await deletion;
  await settle();
  expect(pages()).toEqual(left);
});

test('a strategy that was just created stays open while the list that lacks it is read again', async () => {
  let isCreated = false;
  serve(({ path }) => {
    if (path.endsWith('create')) {
      isCreated = true;
      return [200, first];
    }
    if (!path.endsWith('v2/strategy')) return [200, []];
    return isCreated ? new Promise<Answer>(() => {}) : [200, [{ ...first, strategy_id: 'old' }]];
  });
  open(false);
  await settle();
  await act(async () => {
    store.dispatch(setStrategy(await addStrategy(first)));
  });
  await settle();
  expect(pages()).toEqual(['Planner']);
  screen.getByText('Prima');
  expect(store.getState().strategy.strategy?.strategy_id).toBe('first');
});
