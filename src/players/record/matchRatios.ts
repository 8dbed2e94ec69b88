/*
 * Divides season counts by `presenze` to get figures per match. Two helpers share that divisor and
 * differ in what they do when it is 0: one gives null, the other divides by 1.
 */
import { roundTo } from '@/plain/numbers';
import type { MatchRatios } from '@/store/records/players';
import type { Built } from './Built';
import type { PlayerSeasonData } from './PlayerSeasonData';

type Count = number | null | undefined;

export function matchRatios({ stats, presenze }: PlayerSeasonData): Built<MatchRatios> {
  // An unknown count stays null while a known 0 gives 0; 7 shots in 3 matches give 2.33.
  const perMatch = (count: Count, decimals = 2) =>
    count == null || presenze === 0 ? null : roundTo(count / presenze, decimals);
  /** Fouls and a goalkeeper's work count for players without a rated match too. */
  const perMatchAtLeastOne = (count: Count) => (count == null ? null : roundTo(count / (presenze || 1), 2));
  // Unknown parts count as 0 in both sums, so the ratios of cards and recoveries are null only
  // when `presenze` is 0.
  const cards = (stats.amm || 0) + (stats.esp || 0);
  const recoveries =
    (stats.interceptions || 0) + (stats.tackles_won || 0) + (stats.saves || 0) + (stats.clearances || 0);
  return {
    aerial_duels_won_per_match: perMatch(stats.aerial_duels_won),
    clearances_per_match: perMatch(stats.clearances, 1),
    duels_won_per_match: perMatch(stats.total_duels_won),
    balls_lost_per_match: perMatch(stats.possession_lost),
    shots_per_match: perMatch(stats.total_shots),
    shots_on_target_per_match: perMatch(stats.shots_on_target),
    touches_per_match: perMatch(stats.touches),
    key_passes_per_match: perMatch(stats.key_passes),
    interceptions_per_match: perMatch(stats.interceptions),
    tackle_won_per_match: perMatch(stats.tackles_won),
    cartellini_per_match: perMatch(cards),
    recuperi_per_match: perMatch(recoveries),
    fouls_per_match: perMatchAtLeastOne(stats.fouls),
    gs_per_match: perMatchAtLeastOne(stats.gs),
    saves_per_match: perMatchAtLeastOne(stats.saves),
  };
}
