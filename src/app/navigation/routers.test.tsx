/*
 * Puts both router overrides into a small tree, a stack of pages whose first screen holds three
 * tabs, and checks where actions end up. Each test sends its actions through navigationRef, then
 * reads the focused route and the stack's route names from the same ref. The tree is rendered anew
 * before each test, which then starts with the home alone. Actions run inside an awaited act, so
 * that the state has settled before it is read.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { CommonActions, NavigationContainer, StackActions, TabActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { serve } from '@/api/testing/fakeServer';
import { type AppScreens, navigationRef } from '@/navigation';
import { openNotification } from '../notifications/openNotification';
import { tabNames } from '../tabs/tabNames';
import { withOneHomeAndRoom, withoutPageNames } from './routers';

const Tabs = createMaterialTopTabNavigator();
const Stack = createNativeStackNavigator<AppScreens>();
const Page = () => null;

/**
 * "Creators" is a tab here and a page of the stack below, which gives the tests a name that both
 * navigators know.
 */
function Home() {
  return (
    <Tabs.Navigator UNSTABLE_router={withoutPageNames}>
      <Tabs.Screen name={tabNames.home} component={Page} />
      <Tabs.Screen name={tabNames.game} component={Page} />
      <Tabs.Screen name="Creators" component={Page} />
    </Tabs.Navigator>
  );
}

/**
 * The deepest focused route: with the home on top this is the open tab, not HomeSkeleton.
 */
const current = () => navigationRef.getCurrentRoute()?.name;
/**
 * Names from the foot of the stack upwards; tabs do not appear, as they belong to the home's own
 * state.
 */
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator UNSTABLE_router={withOneHomeAndRoom}>
        <Stack.Screen name="HomeSkeleton" component={Home} />
        <Stack.Screen name="Mercato" component={Page} />
        <Stack.Screen name="Rosa" component={Page} />
        <Stack.Screen name="Creators" component={Page} />
        <Stack.Screen name="Asta" component={Page} />
        <Stack.Screen name="Join Asta" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('"Game" opens the home’s tab, again and again, and from any page', async () => {
  for (const openGame of [
    CommonActions.navigate('Game', { from: 'Rosa' }),
    StackActions.push('Game'),
    StackActions.replace('Game'),
  ]) {
    // Each round builds HomeSkeleton, Mercato, Rosa, so that the way back has two pages to close.
    await act(async () => navigationRef.navigate('Mercato'));
    await act(async () => navigationRef.navigate('Rosa'));
    await act(async () => navigationRef.dispatch(openGame));
    expect([current(), stack()]).toEqual([tabNames.game, ['HomeSkeleton']]);
    // Leaves the Game tab again; otherwise the next round would find it open and prove nothing.
    await act(async () => navigationRef.dispatch(TabActions.jumpTo(tabNames.home)));
    expect(current()).toBe(tabNames.home);
  }
});

test('the home is opened once: from a page it is the way back', async () => {
  await act(async () => navigationRef.dispatch(TabActions.jumpTo('Creators')));
  await act(async () => navigationRef.navigate('Mercato'));
  await act(async () => navigationRef.navigate('HomeSkeleton'));
  // The tab is still Creators because the step back to HomeSkeleton names no tab.
  expect([current(), stack()]).toEqual(['Creators', ['HomeSkeleton']]);
});

test('"Home" opens the home’s first tab, whichever was open', async () => {
  await act(async () => navigationRef.dispatch(TabActions.jumpTo('Creators')));
  await act(async () => navigationRef.navigate('Mercato'));
  await act(async () => navigationRef.navigate('Home'));
  expect([current(), stack()]).toEqual([tabNames.home, ['HomeSkeleton']]);
});

test('an auction’s room is opened once, whoever leads to it, and changes to the auction that is wanted', async () => {
  const opened = { asta: 'l2', from: 'Home' };
  for (const openRoom of [CommonActions.navigate('Asta', opened), StackActions.replace('Asta', opened)]) {
    // In the second round this meets the room of l2, left by the first, and replaces it with l1.
    await act(async () => navigationRef.navigate('Asta', { asta: 'l1' }));
    await act(async () => navigationRef.navigate('Join Asta'));
    await act(async () => navigationRef.dispatch(openRoom));
    expect(stack()).toEqual(['HomeSkeleton', 'Asta']);
    expect(navigationRef.getCurrentRoute()?.params).toEqual(opened);
  }
});

test('a name that a page and a tab share opens the page; a jump opens the tab', async () => {
  await act(async () => navigationRef.dispatch(TabActions.jumpTo('Creators')));
  expect([current(), stack()]).toEqual(['Creators', ['HomeSkeleton']]);
  // The focused tabs get the action first and answer null, so it passes up to the stack, although
  // a tab of that name is open.
  await act(async () => navigationRef.navigate('Creators'));
  expect(stack()).toEqual(['HomeSkeleton', 'Creators']);
});

test('a notification returns to an open page, unless that would close an auction’s room', async () => {
  serve(() => 200);
  // Leaves out the home at the foot, so the lists below hold pages only.
  const opened = async (where: string) => {
    await act(async () => openNotification({ type: 'navigate', where }));
    return stack()?.slice(1);
  };
  await opened('Mercato');
  expect(await opened('Rosa')).toEqual(['Mercato', 'Rosa']);
  expect(await opened('Mercato')).toEqual(['Mercato']);
  await opened('Asta');
  expect(await opened('Rosa')).toEqual(['Mercato', 'Asta', 'Rosa']);
  // Going back to the first Mercato would close Asta, so a second one goes on top.
  expect(await opened('Mercato')).toEqual(['Mercato', 'Asta', 'Rosa', 'Mercato']);
  // This Rosa lies above Asta: returning to it closes just the upper Mercato.
  expect(await opened('Rosa')).toEqual(['Mercato', 'Asta', 'Rosa']);
});
