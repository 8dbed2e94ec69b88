import type { CalendarMatch } from '@/store/records/matches';
import type { ClubGuide } from '@/store/records/strategies';
import { mapTeamsLongToShort } from '@/store/records/teams';

export const MATCH_DAYS = 38;

export interface Fixture {
  /** Its long name, like every club's here. */
  rivalTeam: string;
  matchLocation: 'home' | 'away';
}

/** A club's matches from the first match day to the last. */
export function fixturesOf(club: string | undefined, calendar: readonly CalendarMatch[]): Fixture[] {
  return calendar
    .filter(({ home_team, away_team }) => club === home_team || club === away_team)
    .sort((one, other) => one.day - other.day)
    .slice(0, MATCH_DAYS)
    .map(({ home_team, away_team }) =>
      club === home_team
        ? { rivalTeam: away_team, matchLocation: 'home' }
        : { rivalTeam: home_team, matchLocation: 'away' },
    );
}

/** Looks up how good a club is, in stars. One that the guide leaves out counts as weak. */
export function starsIn(ratings: readonly ClubGuide[]) {
  const guides = new Map(ratings.map((guide) => [guide.team, guide]));
  return (club: string, skill: 'attack' | 'defense') =>
    guides.get(mapTeamsLongToShort[club] ?? '')?.[skill] || 1;
}
