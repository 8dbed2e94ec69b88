import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ComponentType } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Picture } from '@/assets';
import { Icon } from '@/components/MD';
import { GuardedTab } from './GuardedTab';
import { MyTabBar } from './MyTabBar';
import { tabPager } from './tabPager';

export interface PageTab {
  /** Also its label. */
  name: string;
  icon: Picture;
  Content: ComponentType;
}

interface PageTabsProps {
  tabs: readonly PageTab[];
  /** The name of the tab to start with, the first one unless given. */
  initial?: string;
  /** Draws the neighbours of the open tab before they are asked for. */
  preload?: boolean;
}

const Tabs = createMaterialTopTabNavigator();

/** The tabs of a single page, with their bar at its foot. A tab is drawn when it is first opened, and then kept. */
export function PageTabs({ tabs, initial, preload = false }: PageTabsProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Tabs.Navigator
      initialRouteName={initial}
      // Back leaves the page: the first tab may never have been opened.
      backBehavior="none"
      tabBarPosition="bottom"
      style={tabPager}
      screenOptions={{
        lazy: true,
        lazyPreloadDistance: preload ? 1 : 0,
        // Sideways one moves through a table's columns.
        swipeEnabled: false,
        animationEnabled: false,
        sceneStyle: { backgroundColor: 'transparent' },
      }}
      screenLayout={({ route, children }) => <GuardedTab name={route.name}>{children}</GuardedTab>}
      tabBar={({ state, navigation }) => (
        <MyTabBar
          state={state}
          navigation={navigation}
          bottom={bottom}
          getIconForRoute={(name, focused) => (
            <Icon
              src={tabs.find((tab) => tab.name === name)?.icon}
              fontSize={20}
              opacity={focused ? 1 : 0.5}
            />
          )}
        />
      )}
    >
      {tabs.map(({ name, Content }) => (
        <Tabs.Screen key={name} name={name} component={Content} />
      ))}
    </Tabs.Navigator>
  );
}
