/*
 * Brings percentages and expected figures to their final rounding: some are ready in `stats`,
 * others are worked out from two counts by `share`.
 */
import { roundTo } from '@/plain/numbers';
import type { Percentages } from '@/store/records/players';
import type { Built } from './Built';
import type { PlayerSeasonData } from './PlayerSeasonData';
import { share } from './share';

/**
 * A known 0 stays 0.
 */
const rounded = (value: number | null | undefined, decimals = 1) =>
  value == null ? null : roundTo(value, decimals);

export function percentages({ stats }: PlayerSeasonData): Built<Percentages> {
  // Without a cross the accuracy is null, whatever `stats` holds for it. Shots and penalties
  // differ: 3 of 8 give 37.5, 0 of 0 give 0, and only an unknown whole gives null.
  return {
    goal_conversion_percentage: rounded(stats.goal_conversion_percentage),
    set_piece_conversion: rounded(stats.set_piece_conversion),
    successful_dribbles_percentage: rounded(stats.successful_dribbles_percentage),
    accurate_passes_percentage: rounded(stats.accurate_passes_percentage),
    accurate_crosses_percentage: stats.total_cross ? rounded(stats.accurate_crosses_percentage) : null,
    expected_goals: rounded(stats.expected_goals, 2),
    expected_assists: rounded(stats.expected_assists, 2),
    accurate_from_inside_the_box: share(stats.goals_from_inside_the_box, stats.shots_from_inside_the_box),
    accurate_from_outside_the_box: share(stats.goals_from_outside_the_box, stats.shots_from_outside_the_box),
    rp_percentage: share(stats.rp, stats.penalty_faced),
  };
}
