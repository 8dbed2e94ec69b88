/*
 * Carries the season's totals over from `stats`, most of them unchanged, and derives the
 * appearances, penalty record, minutes per match and rounded averages.
 */
import { roundTo } from '@/plain/numbers';
import type { PlayerSeasonStats } from '@/store/records/playerFile';
import type { SeasonTotals } from '@/store/records/players';
import type { Built } from './Built';
import type { PlayerSeasonData } from './PlayerSeasonData';
import { sumOfKnown } from './sumOfKnown';

export function seasonTotals({ stats, votes }: PlayerSeasonData): Built<SeasonTotals> {
  const penaltiesScored = stats.r_plus || 0;
  // The number of votes takes precedence, and `stats.presenze` steps in when it is 0 or missing.
  // Penalties read as scored out of taken: 3 scored and 1 missed give "3/4". An average of 0
  // becomes null.
  return {
    presenze: votes?.numberOfVotes || stats.presenze,
    starts_eleven: stats.starts_eleven || (stats.presenze == null ? null : 0),
    min_playing_time: stats.min_playing_time,
    min_playing_time_per_match: minutesPerMatch(stats),
    injured: stats.injured,
    penalties: `${penaltiesScored}/${penaltiesScored + (stats.r_minus || 0)}`,
    own_goal: stats.au,
    big_chances_missed: stats.big_chances_missed,
    headed_goals: stats.headed_goals,
    penalty_won: stats.penalty_won,
    gs: stats.gs,
    saves: stats.saves,
    rp: stats.rp,
    clean_sheet: stats.clean_sheet,
    goals_conceded_inside_the_box: stats.goals_conceded_inside_the_box,
    goals_conceded_outside_the_box: stats.goals_conceded_outside_the_box,
    errors_lead_goal_or_penalty: sumOfKnown(stats.error_lead_to_goal, stats.penalty_conceded),
    mv: stats.mv ? roundTo(stats.mv, 2) : null,
    fmv: stats.fmv ? roundTo(stats.fmv, 2) : null,
  };
}

/**
 * 1000 minutes in 12 matches give 83. Without appearances the result is 0 even if the minutes are
 * unknown.
 */
function minutesPerMatch({ presenze, min_playing_time }: PlayerSeasonStats): number | undefined {
  if (!presenze) return 0;
  return min_playing_time == null ? undefined : Math.round(min_playing_time / presenze);
}
