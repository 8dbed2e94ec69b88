import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTrackPage } from '@/analytics';
import { assets } from '@/assets';
import { PlayersPage } from '@/browser/PlayersPage';
import { MainLayout } from '@/components/layout/MainLayout';
import { MyTabBar } from '@/components/layout/MyTabBar';
import { tabPager } from '@/components/layout/tabPager';
import { Icon, theme, useDelay, View } from '@/components/MD';
import { AdvicePage } from '@/creators/AdvicePage';
import type { AppScreenProps } from '@/navigation';
import { followLeague } from '../followLeague';
import { BANNER_ROOM, TeamModal } from '../team/TeamModal';
import { OverviewPage } from './OverviewPage';
import { SeasonTeams } from './SeasonTeams';
import { useSelectedLeague } from './useSelectedLeague';

const Tabs = createMaterialTopTabNavigator();

const { line_up, abstract, email, spreadsheet } = assets.icons.colored;
const icons: Record<string, typeof line_up> = {
  Probabili: line_up,
  Overview: abstract,
  Consigli: email,
  Giocatori: spreadsheet,
};

/** In ms: the page is drawn before the way to one's own team lies over it. */
const TEAM_DELAY = 200;

/** A league through the season. */
export function SeasonDashboard(screen: AppScreenProps<'Stagione'>) {
  useTrackPage('/stagione');
  useSelectedLeague(screen);
  useFocusEffect(followLeague);
  const { bottom } = useSafeAreaInsets();
  const isDrawn = useDelay(TEAM_DELAY);
  return (
    <View flex1>
      <MainLayout {...screen} withoutBottomSafeArea backgroundColor={theme.palette.background.primary}>
        <Tabs.Navigator
          initialRouteName="Overview"
          tabBarPosition="bottom"
          style={tabPager}
          screenOptions={{
            lazy: true,
            // Sideways one moves through tables.
            swipeEnabled: false,
            animationEnabled: false,
            sceneStyle: { backgroundColor: 'transparent' },
          }}
          tabBar={({ state, navigation }) => (
            <MyTabBar
              state={state}
              navigation={navigation}
              bottom={bottom}
              getIconForRoute={(name, focused) => (
                <Icon src={icons[name]} fontSize={20} opacity={focused ? 1 : 0.5} />
              )}
            />
          )}
        >
          <Tabs.Screen name="Probabili" component={SeasonTeams} />
          <Tabs.Screen name="Overview" component={OverviewPage} />
          <Tabs.Screen name="Consigli">{() => <AdvicePage />}</Tabs.Screen>
          <Tabs.Screen name="Giocatori">{() => <PlayersPage footRoom={BANNER_ROOM} />}</Tabs.Screen>
        </Tabs.Navigator>
      </MainLayout>
      {isDrawn ? <TeamModal /> : null}
    </View>
  );
}
