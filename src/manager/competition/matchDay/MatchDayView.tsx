import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback } from 'react';
import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTrackPage } from '@/analytics';
import { useGetNextMatches } from '@/api/main/hooks';
import { retryOf } from '@/api/retryOf';
import { GuardedTab } from '@/components/layout/GuardedTab';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { tabPager } from '@/components/layout/tabPager';
import { CircularProgress, theme, View } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { claimRoles } from '@/players/loading/roleSources';
import { useAppSelector } from '@/store/hooks';
import type { BRVMatch } from '@/store/records/game';
import { useGamePlayerLoads, useGamePlayers } from '../../core/useGamePlayers';
import type { MatchDayKind } from '../../shared/matchSides';
import { NoMatches } from '../NoMatches';
import { LiveButton } from './LiveButton';
import { ManagerMatchView } from './ManagerMatchView';
import { MatchTabBar } from './MatchTabBar';
import { useMatchesOfDay } from './useMatchesOfDay';
import { usePastTeams } from './usePastTeams';

const Tabs = createMaterialTopTabNavigator();

/** Androids without buttons draw their bar over the app's edge. In px. */
const EXTRA_ROOM = Platform.OS === 'android' ? 5 : 0;

/** The manager's matches of a match day, a tab each. */
export function MatchDayView({ navigation, route }: AppScreenProps<'Match Day'>) {
  useTrackPage('/brv-match');
  useFocusEffect(useCallback(() => claimRoles('game'), []));
  const { type, day } = route.params ?? {};
  const isLive = type === 'live';
  return (
    <MainLayout
      navigation={navigation}
      hidePrevPage
      noText
      onBack={() => navigation.navigate('Game')}
      customButtonAction={isLive ? () => <LiveButton /> : undefined}
      divider={false}
      withoutBottomSafeArea
      backgroundColor={theme.palette.background.general_color}
    >
      <DayMatches
        key={`${type} ${day}`}
        type={isLive || type === 'prev' ? type : 'next'}
        day={day === undefined ? undefined : Number.parseInt(`${day}`, 10)}
      />
    </MainLayout>
  );
}

interface DayMatchesProps {
  type: MatchDayKind;
  /** Of a day that is over; the last one unless given. */
  day?: number;
}

function DayMatches({ type, day }: DayMatchesProps) {
  const today = useAppSelector((state) => state.matches.currentDay?.day);
  const overDay = type === 'prev' ? (day ?? (today && today - 1)) : undefined;
  const load = useMatchesOfDay(type, day);
  const [matches] = load;
  const players = useGamePlayers();
  const teams = usePastTeams(matches, players, overDay);

  const next = useGetNextMatches({ season: appConfig.season }, { skip: type === 'prev' });
  const retry = retryOf(load, next, ...useGamePlayerLoads());
  if (retry) return <LoadFailure onRetry={retry} />;
  if (!matches) {
    return (
      <View flex1 centerCenter>
        <CircularProgress />
      </View>
    );
  }
  if (matches.length === 0) return <NoMatches />;
  return (
    <MatchTabs matches={matches}>
      {(match, index) => (
        <ManagerMatchView
          match={match}
          index={index}
          type={type}
          day={overDay}
          players={players}
          pastTeams={teams?.[index]}
        />
      )}
    </MatchTabs>
  );
}

interface MatchTabsProps {
  matches: readonly BRVMatch[];
  children: (match: BRVMatch, index: number) => ReactNode;
}

const nameOf = (index: number) => `Match ${index}`;

/** A tab is drawn when it is first opened, and then kept. */
function MatchTabs({ matches, children }: MatchTabsProps) {
  const { bottom } = useSafeAreaInsets();
  const selected = useAppSelector((state) => state.matches.matchSelected);
  return (
    <Tabs.Navigator
      initialRouteName={nameOf(matches[selected] ? selected : 0)}
      tabBarPosition="bottom"
      style={tabPager}
      screenOptions={{
        title: translation.t('match_page_title'),
        lazy: true,
        sceneStyle: { backgroundColor: 'transparent' },
      }}
      screenLayout={({ route, children }) => <GuardedTab name={route.name}>{children}</GuardedTab>}
      tabBar={({ state, navigation }) => (
        <MatchTabBar state={state} navigation={navigation} matches={matches} bottom={bottom + EXTRA_ROOM} />
      )}
    >
      {matches.map((match, index) => (
        <Tabs.Screen key={nameOf(index)} name={nameOf(index)}>
          {() => children(match, index)}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
}
