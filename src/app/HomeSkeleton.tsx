import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGetSeasons } from '@/api/main/hooks';
import { ManageAstaPage } from '@/auctions/tab/ManageAstaPage';
import { ProfilePage } from '@/auth/profile/ProfilePage';
import { MainLayout } from '@/components/layout/MainLayout';
import { MyTabBar } from '@/components/layout/MyTabBar';
import { tabPager } from '@/components/layout/tabPager';
import type { AppScreenProps } from '@/navigation';
import { useNow } from '@/platform/useNow';
import { claimRoles } from '@/players/loading/roleSources';
import { followOpenStrategy } from '@/store/selectStrategy';
import { managerGameLaunch } from './home/deadlines';
import { HomeView } from './home/HomeView';
import { guardedTab } from './navigation/guardedPage';
import { LazyPage } from './navigation/LazyPage';
import { NeedsTeam } from './navigation/NeedsTeam';
import { withoutPageNames } from './navigation/routers';
import { getIconForRoute } from './tabs/icons';
import { tabNames } from './tabs/tabNames';
import { useHasNoTeam } from './tabs/useHasNoTeam';
import { useLastPlatform } from './tabs/useLastPlatform';
import { usePendingActions } from './tabs/usePendingActions';
import { useReviewRequest } from './tabs/useReviewRequest';

const Tabs = createMaterialTopTabNavigator();

/** The first signed-in page. It stays below every other one, and does meanwhile what concerns the whole app. */
export function HomeSkeleton({ navigation }: AppScreenProps<'HomeSkeleton'>) {
  const { bottom } = useSafeAreaInsets();
  const hasNoTeam = useHasNoTeam();
  usePendingActions(navigation);
  useLastPlatform();
  useReviewRequest();
  useGetSeasons();
  useFocusEffect(followOpenStrategy);

  return (
    <MainLayout divider={false} withoutTopSafeArea withoutBottomSafeArea>
      <Tabs.Navigator
        tabBarPosition="bottom"
        style={tabPager}
        UNSTABLE_router={withoutPageNames}
        screenLayout={guardedTab}
        screenListeners={claimTabRoles}
        screenOptions={{ lazy: true, sceneStyle: { backgroundColor: 'transparent' } }}
        tabBar={({ state, navigation }) => (
          <MyTabBar
            state={state}
            navigation={navigation}
            bottom={bottom}
            getIconForRoute={getIconForRoute}
            routeOverride={tabNames.game}
            navigationOverride={hasNoTeam ? () => beginTeam(navigation) : undefined}
          />
        )}
      >
        <Tabs.Screen name={tabNames.home} component={HomeView} />
        <Tabs.Screen name={tabNames.auctions} component={ManageAstaPage} />
        <Tabs.Screen name={tabNames.game} component={GameTab} />
        <Tabs.Screen name={tabNames.creators} component={CreatorsTab} />
        <Tabs.Screen name={tabNames.profile}>{() => <ProfilePage />}</Tabs.Screen>
      </Tabs.Navigator>
    </MainLayout>
  );
}

type Navigation = Pick<AppScreenProps<'HomeSkeleton'>['navigation'], 'navigate'>;

const beginTeam = (navigation: Navigation) => navigation.navigate('Iniziamo BRV', { from: tabNames.home });

/** Pages and the game's tab may have given players other roles meanwhile. */
const claimTabRoles = ({ route }: { route: { name: string } }) => ({
  focus: () => claimRoles(route.name === tabNames.game ? 'game' : 'league'),
});

const loadCreatorsPage = async () => (await import('@/creators/directory/CreatorsPage')).CreatorsPage;
const CreatorsTab = () => <LazyPage load={loadCreatorsPage} given={{}} />;

const loadGameBanner = async () =>
  (await import('@/manager/core/creation/NewBrivoloManagerPage')).NewBrivoloManagerPage;
const loadGameHome = async () => (await import('@/manager/core/home/BrivoloManagerPage')).BrivoloManagerPage;

function GameTab() {
  const navigation = useNavigation();
  const isLaunched = useNow(managerGameLaunch) >= managerGameLaunch;
  if (!isLaunched) return <LazyPage key="banner" load={loadGameBanner} given={{}} />;
  return (
    <NeedsTeam beginTeam={() => beginTeam(navigation)}>
      <LazyPage key="home" load={loadGameHome} given={{}} />
    </NeedsTeam>
  );
}
