import type { StatisticSign } from '@/components/MD/statisticColors/buildColor';

const signs: Readonly<Record<Exclude<StatisticSign, 'none'>, readonly string[]>> = {
  both: ['mv', 'fmv', 'mv_5', 'mv_5_text', 'fmv_5_text'],
  positive: [
    'fmv_subin',
    'perc_match_over_6',
    'perc_match_over_6_half',
    'gol_fatti',
    'assist',
    'perc_match_with_bonus',
    'bonus_frequency',
    'expected_goals',
    'expected_assists',
    'shots_per_match',
    'shots_on_target_per_match',
    'goal_conversion_percentage',
    'key_passes_per_match',
    'recuperi_per_match',
    'clearances_per_match',
    'duels_won_per_match',
    'aerial_duels_won_per_match',
  ],
  negative: [
    'presenze',
    'starts_eleven',
    'injured',
    'big_chances_missed',
    'cartellini_per_match',
    'amm',
    'esp',
    'errors_lead_goal_or_penalty',
    'fouls_per_match',
  ],
};

/** Which end of a statistic's scale deserves a colour; the high end is the good one, also where less is better. */
export function getWitchColor(statId: string): StatisticSign {
  if (signs.both.includes(statId)) return 'both';
  if (signs.positive.includes(statId)) return 'positive';
  return signs.negative.includes(statId) ? 'negative' : 'none';
}
