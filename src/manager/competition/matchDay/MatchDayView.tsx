/*
 * Settles which match day is meant, loads its matches, players and past teams, and gives each
 * match a tab. useOpenedDay turns the route's params and the store's current day into a kind and a
 * day; DayMatches loads by these and hands each match with its index to ManagerMatchView. A page
 * opened without a day asks the game for it and writes the reply into the route, so that it can
 * turn to 'prev' once the store's day has moved on.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTrackPage } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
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
import { useCurrentDay } from '../../shared/useCurrentDay';
import { NoMatches } from '../NoMatches';
import { LiveButton } from './LiveButton';
import { ManagerMatchView } from './ManagerMatchView';
import { MatchTabBar } from './MatchTabBar';
import { useMatchesOfDay } from './useMatchesOfDay';
import { usePastTeams } from './usePastTeams';

/**
 * Created once for the module: a navigator made while rendering would be a new component type each
 * time and lose the state of its tabs.
 */
const Tabs = createMaterialTopTabNavigator();

/** Androids without buttons draw their bar over the app's edge. In px. */
const EXTRA_ROOM = Platform.OS === 'android' ? 5 : 0;

/** The manager's matches of a match day, a tab each. */
export function MatchDayView(screen: AppScreenProps<'Match Day'>) {
  const { navigation, route } = screen;
  useTrackPage('/brv-match');
  // What claimRoles returns serves as the clean-up when the page loses focus. The empty dependency
  // list keeps the claim from being renewed on each render.
  useFocusEffect(useCallback(() => claimRoles('game'), []));
  const { type, day } = useOpenedDay(screen);
  // The key follows the day only if the route itself says 'prev', so another past day starts
  // DayMatches afresh. When a running day turns out to be over, the key stays 'running' and the
  // matches on screen are kept.
  return (
    <MainLayout
      navigation={navigation}
      hidePrevPage
      noText
      onBack={() => navigation.navigate('Game')}
      customButtonAction={type === 'live' ? () => <LiveButton /> : undefined}
      divider={false}
      withoutBottomSafeArea
      backgroundColor={theme.palette.background.general_color}
    >
      <DayMatches key={route.params?.type === 'prev' ? route.params.day : 'running'} type={type} day={day} />
    </MainLayout>
  );
}

/**
 * The page stays with the day for which it was opened: once the game has gone on, that one is over. What the phone
 * knows may be last week's day, so the game is asked which one it is.
 */
function useOpenedDay({ navigation, route }: AppScreenProps<'Match Day'>): DayMatchesProps {
  const { type, day } = route.params ?? {};
  const today = useAppSelector((state) => state.matches.currentDay?.day);
  // The reply sets the day param, which makes this false and ends the asking.
  const isOpenEnded = type !== 'prev' && day === undefined;
  useEffect(() => {
    if (!isOpenEnded) return;
    let isWanted = true;
    readAgain(gameApi.endpoints.getCurrentDay, undefined).then(
      (reply) => isWanted && navigation.setParams({ day: reply.day }),
      // The running day is shown all the same.
      () => undefined,
    );
    // Once the page is gone or its params have changed, a late reply must not write its day into
    // the route.
    return () => {
      isWanted = false;
    };
  }, [isOpenEnded, navigation]);

  const given = day === undefined ? undefined : Number.parseInt(`${day}`, 10);
  // Day 11 is over when today is 12; day 12 is not. While either is unknown, nothing counts as
  // over.
  const isOver = given !== undefined && today !== undefined && given < today;
  if (type === 'prev' || isOver) return { type: 'prev', day: given };
  // No day is handed on, which stands for the running one. A missing type becomes 'next'.
  return { type: type === 'live' ? type : 'next' };
}

interface DayMatchesProps {
  type: MatchDayKind;
  /** Of a day that is over; the last one unless given. */
  day?: number;
}

function DayMatches({ type, day }: DayMatchesProps) {
  const currentDay = useCurrentDay();
  const today = currentDay[0]?.day;
  // 'prev' without a day means the last one: today 12 gives 11.
  const overDay = type === 'prev' ? (day ?? (today && today - 1)) : undefined;
  const load = useMatchesOfDay(type, day);
  // For a day that is not over, each match has to carry today's number. An empty list passes, as
  // every() holds for it; a list that is not loaded does not.
  const isOfDay = type === 'prev' || Boolean(load[0]?.every((match) => match.day === today));
  const isAsking = load[1] === 'pending' || currentDay[1] === 'pending';
  // Another day's matches are handed on only when neither request is pending any more. Until then
  // useKept gets undefined and stays with what it has.
  const matches = useKept(isOfDay || !isAsking ? load[0] : undefined, isOfDay);
  const players = useGamePlayers();
  // Hooks have to run in the same order on each render, so this stands above the early returns and
  // is also called while matches or players are undefined.
  const teams = usePastTeams(matches, players, overDay);

  const next = useGetNextMatches({ season: appConfig.season }, { skip: type === 'prev' });
  // A failed load takes the whole page, even where matches are already kept.
  const retry = retryOf(currentDay, load, next, ...useGamePlayerLoads());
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

/**
 * Whoever looks at a match still has it before him while the day's results are read. Matches that may be another day's
 * never take its place.
 */
function useKept(matches: readonly BRVMatch[] | undefined, isOfDay: boolean) {
  const [kept, setKept] = useState<typeof matches>();
  // Setting state while rendering makes React render again at once. The comparison with kept ends
  // that, provided the list keeps its reference between renders; a new array each time would loop.
  if (matches && matches !== kept && (isOfDay || !kept)) setKept(matches);
  return kept;
}

interface MatchTabsProps {
  matches: readonly BRVMatch[];
  children: (match: BRVMatch, index: number) => ReactNode;
}

const nameOf = (index: number) => `Match ${index}`;

/** A tab is drawn when it is first opened, and then kept. */
function MatchTabs({ matches, children }: MatchTabsProps) {
  const { bottom } = useSafeAreaInsets();
  // An index, used for the first route only. If no match stands there, the first tab opens: with
  // 10 matches, 12 leads to 'Match 0'.
  const selected = useAppSelector((state) => state.matches.matchSelected);
  return (
    <Tabs.Navigator
      initialRouteName={nameOf(matches[selected] ? selected : 0)}
      backBehavior="none"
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
