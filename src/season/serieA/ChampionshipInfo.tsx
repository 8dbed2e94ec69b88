/*
 * Reads the standings, the whole calendar and the next match day, and draws them together once
 * `Loaded` hands over all three replies. The matches in progress come from the store instead,
 * where they are checked against the fixtures held there. Their box appears only if there are
 * some, and the calendar only if the next match day has matches.
 */
import { useGetAllMatches, useGetNextMatches, useGetStandings } from '@/api/main/hooks';
import { Loaded } from '@/components/layout/Loaded';
import { theme, View } from '@/components/MD';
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
  // The hooks run in this fixed order at every render, as React requires. `as const` keeps the
  // array a tuple, so that each argument of the function below has the type of its own reply.
  const replies = [
    useGetStandings(season, options),
    useGetAllMatches(season, options),
    useGetNextMatches(season, options),
  ] as const;
  const liveMatches = useLiveMatchesOfTheDay();
  return (
    <View px={1} py={1.5} fullWidth style={column}>
      <Loaded of={replies}>
        {(standings, calendar, next) => (
          <View spacing={4}>
            {liveMatches.length > 0 ? <LiveMatchesRecap liveMatches={liveMatches} /> : null}
            <StandingView standings={createStandings(standings)} />
            {next.nextMatches.length > 0 ? <MatchCalendar matches={calendar} /> : null}
          </View>
        )}
      </Loaded>
    </View>
  );
}

/** Without those of an earlier day whose end was never heard of, as on a phone that slept through it. */
function useLiveMatchesOfTheDay() {
  const heard = useAppSelector(({ matches }) => matches.dayMatches);
  const fixtures = useAppSelector((state) => state.season.matches);
  // Pairs in the form of the keys of `dayMatches`: a record under "A_B" counts only if A is at
  // home to B in the fixtures. The reverse fixture, "B_A", is another key.
  const today = new Set(
    Object.values(fixtures ?? {}).map(({ home_team, away_team }) => `${home_team}_${away_team}`),
  );
  // While the fixtures are missing the set is empty, so no match counts as in progress.
  return Object.entries(heard ?? {})
    .filter(([match, record]) => isInProgress(record) && today.has(match))
    .map(([, record]) => record);
}
