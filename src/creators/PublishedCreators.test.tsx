/*
 * Renders the strip of creators in a real navigator with the app's store, against a fake server,
 * and taps the same creator twice. While the strategies cannot be read, the tap must end in a
 * failure message and leave the modal alone; once they can be, it must open the strategy.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { type AppScreens, navigationRef } from '@/navigation';
import { store } from '@/store/store';
import { PublishedCreators } from './PublishedCreators';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

const Stack = createNativeStackNavigator<AppScreens>();
const Home = () => <PublishedCreators from="Home" />;
const Planner = () => null;

afterEach(async () => {
  // The store outlives a test, so what its queries have cached is dropped here.
  await act(async () => resetQueryCaches(store.dispatch));
  jest.restoreAllMocks();
});

test('whoever cannot know yet what a creator has published is not told that it is nothing', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  // The handler reads this at each request, so assigning it later changes what the next one gets.
  let strategies: Answer = 502;
  serve(({ path }) => {
    if (path.endsWith('/experts')) return [200, [{ expert_id: 'palmira', name: 'Zia Palmira' }]];
    return path.includes('strateg') ? strategies : 200;
  });
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="HomeSkeleton" component={Home} />
          <Stack.Screen name="Strategia" component={Planner} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // The state before the tap; `toBe` below compares with it to prove that no creator was put into
  // the modal.
  const { appGeneral } = store.getState();
  fireEvent.press(await screen.findByText('Zia Palmira'));
  await waitFor(() => expect(store.getState().appGeneral.showSnackbar).toMatchObject({ failed: true }));
  expect(store.getState().appGeneral.notAvailableModal).toBe(appGeneral.notAvailableModal);

  strategies = [
    200,
    [{ strategy_id: 's1', strategy_type: 'classic', credits: 500, app_user: { creator_id: 'palmira' } }],
  ];
  // The strategies are still unknown to the component, so this tap asks the server again.
  fireEvent.press(screen.getByText('Zia Palmira'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Strategia'));
  expect(store.getState().strategy.strategy).toMatchObject({ strategy_id: 's1' });
});
