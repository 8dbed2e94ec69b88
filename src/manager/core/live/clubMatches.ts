import type { LiveMatchRecord } from '@/store/records/matches';
import type { NextMatch } from '@/store/records/seasons';

/** By the club's long name. */
type ByClub<Value> = Partial<Record<string, Value>>;

/** What is known of the matches of the day. */
export interface ClubMatches {
  byHome: ByClub<LiveMatchRecord>;
  byAway: ByClub<LiveMatchRecord>;
  /** "postponed" where the calendar or the match itself says so. */
  states: ByClub<string>;
}

const POSTPONED = 6;

export function clubMatches(live: readonly LiveMatchRecord[], calendar: readonly NextMatch[]): ClubMatches {
  const known: ClubMatches = { byHome: {}, byAway: {}, states: {} };
  for (const { home_team, away_team, state } of calendar) {
    known.states[home_team] = state;
    known.states[away_team] = state;
  }
  for (const match of live) {
    known.byHome[match.teamHome] = match;
    known.byAway[match.teamAway] = match;
    if (match.status !== POSTPONED) continue;
    known.states[match.teamHome] = 'postponed';
    known.states[match.teamAway] = 'postponed';
  }
  return known;
}
