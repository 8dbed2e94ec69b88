/*
 * Averages a player's fantasy scores at home, away and after coming on. The calendar is first
 * turned into a lookup from club code and match day to venue. Each rated row then takes its venue
 * from there and its score from the match-day figures, and three filters run over that one list,
 * so a match can count both for its venue and for the substitute's average.
 */
import { roundTo } from '@/plain/numbers';
import type { CalendarMatch } from '@/store/records/matches';
import type { GamestatsRow } from '@/store/records/playerFile';
import { mapTeamsLongToShort } from '@/store/records/teams';
import { calculateFantaMedia } from './fantasyScore';
import { isRated } from './matchDayCounts';

type Venue = 'home' | 'away';

/** By club code, then by match day. */
type MatchLocationMap = Record<string, (Venue | undefined)[] | undefined>;

interface ScoredMatch {
  state: GamestatsRow['state'];
  venue?: Venue;
  score: number;
}

export function createMatchLocationMap(
  matches: readonly Pick<CalendarMatch, 'day' | 'home_team' | 'away_team'>[],
): MatchLocationMap {
  const locations: MatchLocationMap = {};
  function add(club: string, day: number, venue: Venue) {
    // A club without a code is skipped, while its opponent in the same match is still recorded.
    const code = mapTeamsLongToShort[club];
    if (!code) return;
    const days = locations[code] ?? [];
    days[day] = venue;
    locations[code] = days;
  }
  for (const { day, home_team, away_team } of matches) {
    add(home_team, day, 'home');
    add(away_team, day, 'away');
  }
  return locations;
}

/** Fantasy averages by venue and after coming on; `team` counts as the player's club all season. */
export function calculateAdvancedMv(
  rows: readonly GamestatsRow[],
  team: string,
  locationMap: MatchLocationMap,
) {
  const matches = rows.filter(isRated).map((row) => ({
    state: row.state,
    venue: locationMap[team]?.[row.day],
    score: calculateFantaMedia(row),
  }));
  return {
    fmv_subin: calculateAvgFMV(matches, 'entrato'),
    fmv_home: calculateAvgFMV(matches, 'home'),
    fmv_away: calculateAvgFMV(matches, 'away'),
  };
}

function calculateAvgFMV(matches: readonly ScoredMatch[], key: Venue | 'entrato'): number | null {
  // One key serves both fields: a venue is never 'entrato', so that key can match by state alone.
  const counted = matches.filter(({ state, venue }) => state === key || venue === key);
  // Null stands for no match of the kind and avoids 0 / 0.
  if (counted.length === 0) return null;
  return roundTo(counted.reduce((sum, { score }) => sum + score, 0) / counted.length, 1);
}
