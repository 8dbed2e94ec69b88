import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { serve } from '@/api/testing/fakeServer';
import { type AppScreenProps, type AppScreens, navigationRef } from '@/navigation';
import { asyncStorage } from '@/platform/asyncStorage';
import { setUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { useLastPlatform } from './useLastPlatform';
import { usePendingActions } from './usePendingActions';

const Stack = createNativeStackNavigator<AppScreens>();
const Page = () => null;

function Home({ navigation }: AppScreenProps<'HomeSkeleton'>) {
  usePendingActions(navigation);
  useLastPlatform();
  return null;
}

const user = {
  uid: 'me',
  email: 'ada.traversa@brivolo.example',
  username: 'Ada',
  role: 'user',
  image: null,
  creator_id: null,
};
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('the home waits for the person, then opens the page of each invitation, once however often he returns', async () => {
  jest.useFakeTimers();
  const calls = serve(() => 200);
  const listen = jest.spyOn(AppState, 'addEventListener');
  await asyncStorage.multiSet([
    ['redirect', 'invitation'],
    ['league', '42'],
  ]);
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="HomeSkeleton" component={Home} />
          <Stack.Screen name="Join Asta" component={Page} />
          <Stack.Screen name="Join League" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await pass(2000);
  expect([stack(), calls]).toEqual([['HomeSkeleton'], []]);

  act(() => void store.dispatch(setUser({ user })));
  await pass(2000);
  expect(stack()).toEqual(['HomeSkeleton', 'Join Asta', 'Join League']);
  expect(calls.map(({ body }) => JSON.parse(body))).toEqual([{ user_id: 'me', last_platform: 'ios' }]);

  const changeTo = (state: AppStateStatus) =>
    act(() => {
      for (const [type, listener] of listen.mock.calls) if (type === 'change') listener(state);
    });
  for (const state of ['background', 'active'] as const) {
    changeTo(state);
    await pass(2000);
  }
  expect(stack()).toEqual(['HomeSkeleton', 'Join Asta', 'Join League']);
});
