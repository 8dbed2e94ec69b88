/*
 * Puts pages that throw on demand into a real stack and real tabs, to show that guardedPage and
 * guardedTab contain the failure and try again at the right moment. The stack's first screen holds
 * the tabs, so going back from a page ends at the tab 'First'.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer, TabActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { translation } from '@/i18n';
import { type AppScreens, navigationRef } from '@/navigation';
import { store } from '@/store/store';
import { guardedPage, guardedTab } from './guardedPage';

const Tabs = createMaterialTopTabNavigator();
const Stack = createNativeStackNavigator<AppScreens>();

/**
 * Read only while a page draws: changing it does nothing until something makes the page draw
 * again.
 */
let isOdd = true;

function Page({ route }: { route: { name: string } }) {
  // 'First' is spared so that there is a sound tab to start from and return to.
  if (isOdd && route.name !== 'First') throw new Error('odd');
  return <Text>{route.name} stands</Text>;
}

const Home = () => (
  <Tabs.Navigator screenLayout={guardedTab}>
    <Tabs.Screen name="First" component={Page} />
    <Tabs.Screen name="Second" component={Page} />
  </Tabs.Navigator>
);

const broken = () => screen.queryByText(translation.t('broken_text'));

beforeEach(() => {
  isOdd = true;
  // React reports caught errors on the console, which would flood the output of tests that break
  // pages on purpose.
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenLayout={guardedPage}>
        <Stack.Screen name="HomeSkeleton" component={Home} />
        <Stack.Screen name="Rosa" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
});

test('a broken page keeps its way back, and stands again when it is opened for something else', async () => {
  await act(async () => navigationRef.navigate('Rosa', { from: 'Squadra' }));
  expect(broken()).toBeTruthy();
  isOdd = false;
  // Rosa is already open, so it keeps the focus and only its params change. That alone must make
  // the broken page try again.
  await act(async () => navigationRef.navigate('Rosa', { from: 'Mercato' }));
  screen.getByText('Rosa stands');

  isOdd = true;
  await act(async () => navigationRef.navigate('Rosa', { from: 'Squadra' }));
  expect(broken()).toBeTruthy();
  fireEvent.press(screen.getByTestId('navigationID-Squadra'));
  await screen.findByText('First stands');
});

test('a broken tab leaves the others, and stands again when somebody comes back to it', async () => {
  await act(async () => navigationRef.dispatch(TabActions.jumpTo('Second')));
  expect(broken()).toBeTruthy();
  // Leaving and returning changes the focus while the params stay as they were, which is the other
  // way to a new try.
  await act(async () => navigationRef.dispatch(TabActions.jumpTo('First')));
  screen.getByText('First stands');
  // Must come before the return, as the retry draws the page at once and would fail again.
  isOdd = false;
  await act(async () => navigationRef.dispatch(TabActions.jumpTo('Second')));
  screen.getByText('Second stands');
});
