import type { CalendarMatch, LiveMatchRecord } from '@/store/records/matches';
import type { NextMatch } from '@/store/records/seasons';
import { mapTeamsLongToShort } from '@/store/records/teams';

/** In ms, with the half-time break and what the referee adds. */
const MATCH_LENGTH = 2 * 3_600_000;

/** By both clubs' codes, home first, joined by "-". */
export function matchesByClubs(matches: readonly NextMatch[]): Record<string, NextMatch> {
  return Object.fromEntries(
    matches.map((match) => [
      `${mapTeamsLongToShort[match.home_team]}-${mapTeamsLongToShort[match.away_team]}`,
      match,
    ]),
  );
}

/** When the last of the matches ends, in ms; postponed ones count for another day. */
export function lastWhistle(matches: readonly NextMatch[]): number | undefined {
  const starts = matches
    .filter(({ state }) => state !== 'postponed')
    .map(({ match_date }) => Date.parse(match_date))
    .filter(Number.isFinite);
  return starts.length > 0 ? Math.max(...starts) + MATCH_LENGTH : undefined;
}

const finished = 4;

/**
 * The live matches that are over and missing among those played, as one text: it changes with them alone. Empty
 * before the played ones are known.
 */
export function uncountedMatches(
  live: Readonly<Record<string, LiveMatchRecord>> = {},
  played?: readonly CalendarMatch[],
): string {
  if (!played) return '';
  const counted = new Set(played.map(({ home_team, away_team }) => `${home_team}_${away_team}`));
  return Object.keys(live)
    .filter((match) => live[match]?.status === finished && !counted.has(match))
    .join();
}
