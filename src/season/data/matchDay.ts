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
