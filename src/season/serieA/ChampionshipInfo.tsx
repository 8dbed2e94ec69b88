import { useGetAllMatches, useGetNextMatches, useGetStandings } from '@/api/main/hooks';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { LazyLoading, theme, View } from '@/components/MD';
import appConfig from '@/config';
import { useAppSelector } from '@/store/hooks';
import { createStandings } from './createStandings';
import { LiveMatchesRecap } from './LiveMatchesRecap';
import { isInProgress } from './liveStatus';
import { MatchCalendar } from './MatchCalendar';
import { StandingView } from './StandingView';

const season = { season: appConfig.nextSeason };
const options = { refetchOnFocus: true };
const column = { maxWidth: theme.breakpoints.values.md, alignSelf: 'center' } as const;

/** Serie A: the matches in progress, the standings, and the calendar day by day. */
export function ChampionshipInfo() {
  const [standings, standingsStatus, rereadStandings] = useGetStandings(season, options);
  const [calendar, calendarStatus, rereadCalendar] = useGetAllMatches(season, options);
  const [next, nextStatus, rereadNext] = useGetNextMatches(season, options);
  const liveMatches = useLiveMatchesOfTheDay();

  if (!standings || !calendar || !next) {
    const needed = [
      { isMissing: !standings, status: standingsStatus, reread: rereadStandings },
      { isMissing: !calendar, status: calendarStatus, reread: rereadCalendar },
      { isMissing: !next, status: nextStatus, reread: rereadNext },
    ];
    const failed = needed.filter(({ isMissing, status }) => isMissing && status === 'rejected');
    if (failed.length === 0) return <LazyLoading loading="circular" />;
    return (
      <View py={6}>
        <LoadFailure onRetry={() => Promise.all(failed.map(({ reread }) => reread()))} />
      </View>
    );
  }
  return (
    <View spacing={4} px={1} py={1.5} fullWidth style={column}>
      {liveMatches.length > 0 ? <LiveMatchesRecap liveMatches={liveMatches} /> : null}
      <StandingView standings={createStandings(standings)} />
      {next.nextMatches.length > 0 ? <MatchCalendar matches={calendar} /> : null}
    </View>
  );
}

/** Without those of an earlier day whose end was never heard of, as on a phone that slept through it. */
function useLiveMatchesOfTheDay() {
  const heard = useAppSelector(({ matches }) => matches.dayMatches);
  const fixtures = useAppSelector((state) => state.season.matches);
  const today = new Set(
    Object.values(fixtures ?? {}).map(({ home_team, away_team }) => `${home_team}_${away_team}`),
  );
  return Object.entries(heard ?? {})
    .filter(([match, record]) => isInProgress(record) && today.has(match))
    .map(([, record]) => record);
}
