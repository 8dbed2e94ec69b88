/*
 * Expresses counts of match days as percentages. The whole differs: rated matches for votes over a
 * mark, bonuses and cards, available matches for appearances and starts, and `giornate` for
 * injuries.
 */
import { roundTo } from '@/plain/numbers';
import type { MatchShares } from '@/store/records/players';
import { getMatchOverVote, getMatchWithBonus, getMatchWithoutCartellini } from '../score/matchDayCounts';
import type { Built } from './Built';
import type { PlayerSeasonData } from './PlayerSeasonData';
import { share } from './share';

/** All but the starts are taken from the match days, and null for a player without any. */
export function matchShares({ stats, rows, giornate, votes }: PlayerSeasonData): Built<MatchShares> {
  // Checked first because `share` counts a whole of 0 as 1 and would give a number where there is
  // nothing to measure.
  const ofRated = (matches: number) => (votes?.numberOfVotes ? share(matches, votes.numberOfVotes) : null);
  const injured = votes ? share(rows.filter(({ state }) => state === 'infortunato').length, giornate) : null;
  const starts = stats.starts_eleven;
  // Starts are known even without `votes`: 12 starts of 0 available give 1200, which is cut to
  // 100.
  return {
    perc_match_with_vote: votes ? atMostAll(share(votes.numberOfVotes, votes.available)) : null,
    perc_starts_eleven: starts == null ? null : atMostAll(share(starts, votes?.available ?? 0)),
    perc_match_over_6: ofRated(getMatchOverVote(rows, 6, giornate)),
    perc_match_over_6_half: ofRated(getMatchOverVote(rows, 6.5, giornate)),
    perc_match_with_bonus: ofRated(getMatchWithBonus(rows, giornate)),
    perc_match_without_cards: atMostAll(ofRated(getMatchWithoutCartellini(rows, giornate))),
    perc_match_without_injures: injured === null ? null : roundTo(100 - injured, 1),
  };
}

/**
 * Null and 0 pass through the `&&` unchanged.
 */
const atMostAll = (percentage: number | null) => percentage && Math.min(100, percentage);
