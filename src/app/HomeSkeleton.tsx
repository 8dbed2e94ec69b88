import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGetBRVInfo } from '@/api/game/hooks';
import { useGetSeasons } from '@/api/main/hooks';
import { ManageAstaPage } from '@/auctions/tab/ManageAstaPage';
import { ProfilePage } from '@/auth/profile/ProfilePage';
import { MainLayout } from '@/components/layout/MainLayout';
import { MyTabBar } from '@/components/layout/MyTabBar';
import { tabPager } from '@/components/layout/tabPager';
import type { AppScreenProps } from '@/navigation';
import { claimRoles } from '@/players/loading/roleSources';
import { useAppSelector } from '@/store/hooks';
import { followOpenStrategy } from '@/store/selectStrategy';
import { selectCurrentUser } from '@/store/slices/auth';
import { HomeView } from './home/HomeView';
import { guardedTab } from './navigation/guardedPage';
import { LazyPage } from './navigation/LazyPage';
import { withoutPageNames } from './navigation/routers';
import { getIconForRoute } from './tabs/icons';
import { tabNames } from './tabs/tabNames';
import { useLastPlatform } from './tabs/useLastPlatform';
import { usePendingActions } from './tabs/usePendingActions';
import { useReviewRequest } from './tabs/useReviewRequest';

const Tabs = createMaterialTopTabNavigator();

/** The first signed-in page. It stays below every other one, and does meanwhile what concerns the whole app. */
export function HomeSkeleton({ navigation }: AppScreenProps<'HomeSkeleton'>) {
  const { bottom } = useSafeAreaInsets();
  const openGameIntroduction = useGameIntroduction(navigation);
  usePendingActions(navigation);
  useLastPlatform();
  useReviewRequest();
  useGetSeasons(undefined, { refetchOnMountOrArgChange: true });
  useFocusEffect(claimLeagueRoles);
  useFocusEffect(followOpenStrategy);

  return (
    <MainLayout divider={false} withoutTopSafeArea withoutBottomSafeArea>
      <Tabs.Navigator
        tabBarPosition="bottom"
        style={tabPager}
        UNSTABLE_router={withoutPageNames}
        screenLayout={guardedTab}
        screenOptions={{ lazy: true, sceneStyle: { backgroundColor: 'transparent' } }}
        tabBar={({ state, navigation }) => (
          <MyTabBar
            state={state}
            navigation={navigation}
            bottom={bottom}
            getIconForRoute={getIconForRoute}
            routeOverride={tabNames.game}
            navigationOverride={openGameIntroduction}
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

/** Strategies, auctions and the game may have given players other roles meanwhile. */
const claimLeagueRoles = () => claimRoles('league');

/** For somebody without a team in the manager game; undefined for everybody else, and until that is known. */
function useGameIntroduction(navigation: AppScreenProps<'HomeSkeleton'>['navigation']) {
  const [manager] = useGetBRVInfo();
  const hasTeam = useAppSelector((state) => selectCurrentUser(state)?.brv);
  if (manager !== null || hasTeam) return undefined;
  return () => navigation.navigate('Iniziamo BRV', { from: tabNames.home });
}

const loadCreatorsPage = async () => (await import('@/creators/directory/CreatorsPage')).CreatorsPage;
const CreatorsTab = () => <LazyPage load={loadCreatorsPage} given={{}} />;

const loadGamePage = async () =>
  (await import('@/manager/core/creation/NewBrivoloManagerPage')).NewBrivoloManagerPage;
const GameTab = () => <LazyPage load={loadGamePage} given={{}} />;
