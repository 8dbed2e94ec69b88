import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { memo, useEffect } from 'react';
import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTrackPage } from '@/analytics';
import { Guard } from '@/components/layout/Guard';
import { MyTabBar } from '@/components/layout/MyTabBar';
import { compare, Icon } from '@/components/MD';
import { clubLogo } from '@/players/pictures';
import { useAppDispatch } from '@/store/hooks';
import { activeTeams } from '@/store/records/teams';
import { setSection } from '@/store/slices/player';
import { GuidaTeam } from './guide/GuidaTeam';
import type { GuideRules } from './guide/GuideRules';
import { NeededStrategy } from './guide/NeededStrategy';

export type GuidaAstaProps = GuideRules;

const Tabs = createMaterialTopTabNavigator();

/** A browser would scroll sideways to a hidden tab whose control gets the focus, and never back. */
const pager: object = Platform.OS === 'web' ? { overflow: 'clip' } : {};

/** The auction guide: a tab for each Serie A club. */
export const GuidaAsta = memo(function GuidaAsta(rules: GuidaAstaProps) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  useTrackPage('/guida-asta');
  useEffect(() => {
    dispatch(setSection('strategy'));
  }, [dispatch]);
  return (
    <>
      <Tabs.Navigator
        tabBarPosition="bottom"
        backBehavior="none"
        style={pager}
        screenOptions={{ lazy: true, sceneStyle: { backgroundColor: 'transparent' } }}
        tabBar={({ state, navigation }) => (
          <MyTabBar
            state={state}
            navigation={navigation}
            bottom={rules.isAsta ? ROOM_BOTTOM : bottom}
            fixedNumberToView={5}
            overflow="auto"
            getIconForRoute={tabIcon}
            testID="guide"
          />
        )}
      >
        {activeTeams.map((team) => (
          <Tabs.Screen key={team} name={team}>
            {() => (
              <Guard name={`The guide to ${team}`}>
                <GuidaTeam team={team} rules={rules} />
              </Guard>
            )}
          </Tabs.Screen>
        ))}
      </Tabs.Navigator>
      <NeededStrategy />
    </>
  );
}, compare);

const tabIcon = (team: string, focused: boolean) => (
  <Icon src={clubLogo(team)} fontSize={20} opacity={focused ? 1 : 0.5} resizeMode="contain" />
);

/** Below the tab bar, in px. */
const ROOM_BOTTOM = 10;
