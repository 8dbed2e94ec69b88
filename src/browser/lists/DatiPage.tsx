import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { startTransition, useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import { MyTabBar } from '@/components/layout/MyTabBar';
import { tabPager } from '@/components/layout/tabPager';
import { Icon, Image } from '@/components/MD';
import type { AppScreenProps } from '@/navigation';
import { whenIdle } from '@/platform/idle';
import { StatsLists } from '../StatsLists';
import { ListPlayers } from './ListPlayers';

const Tabs = createMaterialTopTabNavigator();

const { ranking, jersey } = assets.icons.colored;
const icons: Record<string, typeof ranking> = { Ranking: ranking, Listone: jersey };

/** Scrolls away with the rows, which have little room above an open keyboard. */
const picture = <Image src={assets.general.datacenter_header} width="100%" height={150} />;

/** The season's figures: who leads in what, and everybody's. */
export function DatiPage({ navigation, route }: AppScreenProps<'Dati'>) {
  const { bottom } = useSafeAreaInsets();
  const isIdle = useIdle();
  return (
    <MainLayout navigation={navigation} route={route} withoutBottomSafeArea>
      <Tabs.Navigator
        tabBarPosition="bottom"
        style={tabPager}
        screenOptions={{
          lazy: true,
          // Drawing its first rows takes longer than a tap may.
          lazyPreloadDistance: isIdle ? 1 : 0,
          // Sideways one moves through a table's columns.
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
        <Tabs.Screen name="Ranking">{() => <StatsLists header={picture} />}</Tabs.Screen>
        <Tabs.Screen name="Listone">{() => <ListPlayers header={picture} />}</Tabs.Screen>
      </Tabs.Navigator>
    </MainLayout>
  );
}

/** Whether the page has come to rest once. */
function useIdle() {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => whenIdle(() => startTransition(() => setIsIdle(true))), []);
  return isIdle;
}
