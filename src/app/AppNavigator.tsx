import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { translation } from '@/i18n';
import type { AppScreens } from '@/navigation';
import { pageBoxOptions } from '@/platform/pageBox';
import { HomeSkeleton } from './HomeSkeleton';
import { guardedPage } from './navigation/guardedPage';
import { LazyPage } from './navigation/LazyPage';
import { NeedsTeam } from './navigation/NeedsTeam';
import { withOneHomeAndRoom } from './navigation/routers';
import type { ScreenProps } from './navigation/ScreenProps';
import { type RegisteredName, type RegisteredScreen, screens } from './navigation/screens';
import { TabAsPage } from './navigation/TabAsPage';
import { tabNames } from './tabs/tabNames';

const Stack = createNativeStackNavigator<AppScreens>();

const names = Object.keys(screens) as RegisteredName[];

/** The signed-in pages. Each draws its own frame, with the way back. */
export function AppNavigator() {
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, ...pageBoxOptions }}
      screenLayout={guardedPage}
      UNSTABLE_router={withOneHomeAndRoom}
    >
      <Stack.Screen name="HomeSkeleton" component={HomeSkeleton} options={{ title: 'Brivolo' }} />
      {names.map((name) => (
        <Stack.Screen key={name} name={name} options={{ title: translation.t(screens[name].title) }}>
          {(props) => <Screen {...props} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}

function Screen(props: ScreenProps) {
  // The registry's type has matched each page with its name, which a name known only at run time cannot show.
  const screen = screens[props.route.name as RegisteredName] as RegisteredScreen<Partial<ScreenProps>>;
  const page = screen.isTab ? (
    <TabAsPage {...props}>
      <LazyPage load={screen.load} given={{ route: props.route }} />
    </TabAsPage>
  ) : (
    <LazyPage load={screen.load} given={props} />
  );
  if (!screen.needsTeam) return page;
  const beginTeam = () => props.navigation.replace('Iniziamo BRV', { from: tabNames.home });
  return <NeedsTeam beginTeam={beginTeam}>{page}</NeedsTeam>;
}
