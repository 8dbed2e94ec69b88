/*
 * Lays out one match as a scrolling page: stadium, header, starters, bench, bonuses and result.
 * The running day's teams and points are read from the store by the match's index, while a past
 * day's teams come in as a prop. Teams and loaded players are joined into one votes object that
 * feeds both lineup tables; until it exists, a loader stands below the header.
 */
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Image, LazyLoading, PlatformView, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { serverNow } from '@/platform/clock';
import { ScrollView } from '@/platform/scrollers';
import { useNow } from '@/platform/useNow';
import { useAppSelector } from '@/store/hooks';
import type { BRVMatch, PlayingTeams } from '@/store/records/game';
import type { GamePlayers } from '../../core/gamePlayers';
import { isMarketOpen } from '../../core/home/homeState';
import { useGameCalendar } from '../../core/live/useGameCalendar';
import { BRVResultView } from '../../shared/BRVResultView';
import { type MatchDayKind, sideOf } from '../../shared/matchSides';
import { venueOf } from '../../shared/ownedStructure';
import { BonusRecap } from './BonusRecap';
import { LiveButton } from './LiveButton';
import { MatchHeader } from './MatchHeader';
import { MatchVotes } from './MatchVotes';
import { matchDayPlayers } from './matchDayPlayers';
import { StadiumView } from './StadiumView';

interface ManagerMatchViewProps {
  match: BRVMatch;
  /** Its place in the day's list. */
  index: number;
  /**
   * 'prev' takes the teams from pastTeams, the other kinds from the store; 'live' also adds the
   * LiveButton.
   */
  type: MatchDayKind;
  /** Of a day that is over. */
  day?: number;
  /**
   * Without them no votes are built and the loader stays.
   */
  players?: GamePlayers;
  /** Who scored in a match that is over. */
  pastTeams?: PlayingTeams;
}

/** One match of the manager, from the stadium to the last substitute. */
export function ManagerMatchView({ match, index, type, day, players, pastTeams }: ManagerMatchViewProps) {
  const user_id = useAppSelector(({ auth }) => auth.user?.uid);
  // The index must fit the store's order: index 2 reads the teams and points of the third match.
  const running = useAppSelector(({ matches }) => matches.teamsPlayers?.[index]);
  const pointsData = useAppSelector(({ matches }) => matches.pointsData?.[index]);
  const runningDay = useRunningDay();
  const today = useAppSelector(({ matches }) => matches.currentDay);
  const now = useNow(today?.end_current_transfer_market);
  /** Before the first match nobody has earned what the players are counted with. */
  const score = today && isMarketOpen(today, now) ? undefined : pointsData;
  const teams = type === 'prev' ? pastTeams : running;
  // Its item_id stands in where the match names no stadium_id; its item goes to the header.
  const stadium = venueOf(match);

  // Both sides' players go into one list, so that a single record, looked up by player_id, serves
  // home and away. A day that is undefined tells the rows that the match belongs to the running
  // day.
  const votes = teams &&
    players && {
      day,
      isLive: type === 'live',
      myTeam: sideOf(match, user_id),
      teams,
      playersData: matchDayPlayers(
        [...teams.homePlayers, ...teams.awayPlayers],
        match,
        players,
        runningDay,
        serverNow(),
      ),
    };
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <StadiumView stadium_id={match.stadium_id ?? stadium?.item_id} />
      <MatchHeader match={match} type={type} pointsData={score} stadium={stadium?.item} />
      <LazyLoading ready={Boolean(votes)} delay={100} loading="circular">
        {votes ? (
          <View px={1} pt={2} spacing={2}>
            <MatchVotes type="starters" {...votes} />
            {type === 'live' ? <LiveButton /> : null}
            <Typography variant="h6" align="center" role="heading">
              {translation.t('bench_title')}
            </Typography>
            <MatchVotes type="bench" {...votes} />
            <BonusRecap match={match} type={type} teams={votes.teams} pointsData={pointsData} />
            <PlatformView testID="match-result">
              <BRVResultView match={match} type={type} pointsData={score} />
            </PlatformView>
            <PlatformView style={styles.source}>
              <Typography fontSize={10} color="textSecondary">
                {translation.t('official_votes')}
              </Typography>
              <Image
                src={assets.icons.colored.revidazurid_full}
                width={91}
                height={30}
                resizeMode="contain"
              />
            </PlatformView>
          </View>
        ) : null}
      </LazyLoading>
    </ScrollView>
  );
}

function useRunningDay() {
  // This selects the whole matches slice, so any change in it draws the view again; the memoised
  // rows of MatchVotes limit what follows from that.
  const { dayMatches, dayEvents, dayLineups, daySubstitutions } = useAppSelector(({ matches }) => matches);
  // Each part falls back to an empty collection while nothing is loaded. The events are merged
  // into one object, where a later group wins over an earlier one with the same key. An entry
  // found in both lineups and substitutions stands in the Set once.
  return {
    live: Object.values(dayMatches ?? {}),
    calendar: useGameCalendar() ?? [],
    events: Object.assign({}, ...Object.values(dayEvents ?? {})),
    onPitch: new Set([...Object.values(dayLineups ?? {}), ...Object.values(daySubstitutions ?? {})].flat()),
  };
}

const styles = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: theme.breakpoints.values.md,
    alignSelf: 'center',
    paddingBottom: 24,
  },
  source: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
