/*
 * Picks a club's matches, puts the latest day first and tells each result from that club's side.
 * The cut to `n` comes last, so matches without a score do not use up places.
 */
import type { CalendarMatch, ClubResult } from '@/store/records/matches';

export type LastMatchResult = ClubResult;

function resultOf(scored: number, conceded: number): LastMatchResult['result'] {
  if (scored === conceded) return 'draw';
  return scored > conceded ? 'win' : 'loss';
}

/** How a club's latest matches ended for it, the last one first. `club` is its long name. */
export function getResultLastNMatch(
  matches: readonly CalendarMatch[],
  club: string,
  n = 100,
): LastMatchResult[] {
  // `filter` has already made a new array, so the sort does not touch the caller's list.
  return matches
    .filter(({ home_team, away_team }) => home_team === club || away_team === club)
    .sort((one, other) => other.day - one.day)
    .flatMap(({ home_team, away_team, home_result, away_result }) => {
      // An empty list makes `flatMap` drop the match. Testing for a number lets 0 count as a score
      // while null and undefined do not.
      if (typeof home_result !== 'number' || typeof away_result !== 'number') return [];
      const result =
        home_team === club ? resultOf(home_result, away_result) : resultOf(away_result, home_result);
      return { result, home_team, away_team, home_result, away_result };
    })
    .slice(0, n);
}
