/*
 * Lays out the collection as swipeable tabs with the bar at the bottom: one for all found cards,
 * then one for each active team. A single string runs through it all, as the key, the route's
 * name, the filter of the list and the way to the tab's icon. The names must therefore differ from
 * each other and be what collectionItems compares with a player's team.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTrackPage } from '@/analytics';
import { assets } from '@/assets';
import { Guard } from '@/components/layout/Guard';
import { MyTabBar } from '@/components/layout/MyTabBar';
import { tabPager } from '@/components/layout/tabPager';
import { Icon } from '@/components/MD';
import { clubLogo } from '@/players/pictures';
import { activeTeams } from '@/store/records/teams';
import { CollectionPlayerList } from './CollectionPlayerList';
import { ALL_CARDS } from './collectionItems';

/**
 * Created once outside the component: a navigator made during rendering would be a new type each
 * time, and React would mount all tabs anew.
 */
const Tabs = createMaterialTopTabNavigator();

/** The manager's cards, all together and club by club. */
export function CollectionList() {
  useTrackPage('/collezione');
  const { bottom } = useSafeAreaInsets();
  // With lazy, a tab's list is not rendered until the tab is first visited, which spares building
  // a grid for each club at once. The back button does not step through visited tabs, as
  // backBehavior is none.
  return (
    <Tabs.Navigator
      tabBarPosition="bottom"
      backBehavior="none"
      style={tabPager}
      screenOptions={{ lazy: true, sceneStyle: { backgroundColor: 'transparent' } }}
      tabBar={({ state, navigation }) => (
        <MyTabBar
          state={state}
          navigation={navigation}
          bottom={bottom}
          fixedNumberToView={5}
          overflow="auto"
          getIconForRoute={tabIcon}
          testID="collection"
        />
      )}
    >
      {[ALL_CARDS, ...activeTeams].map((filter) => (
        <Tabs.Screen key={filter} name={filter}>
          {() => (
            <Guard name={`The collection of ${filter}`}>
              <CollectionPlayerList filter={filter} />
            </Guard>
          )}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
}

/**
 * Any name but ALL_CARDS is taken for a team and looked up as its logo. The tab that is not in
 * front is drawn at half opacity.
 */
const tabIcon = (tab: string, focused: boolean) => (
  <Icon
    src={tab === ALL_CARDS ? assets.icons.colored.ballottaggio : clubLogo(tab)}
    fontSize={20}
    opacity={focused ? 1 : 0.5}
    resizeMode="contain"
  />
);
