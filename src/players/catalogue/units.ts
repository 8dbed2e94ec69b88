const minutes = ['min_playing_time', 'min_playing_time_5'];

const percentages = [
  'perc_starts_eleven',
  'perc_match_with_vote',
  'goal_conversion_percentage',
  'set_piece_conversion',
  'accurate_from_inside_the_box',
  'accurate_from_outside_the_box',
  'successful_dribbles_percentage',
  'accurate_passes_percentage',
  'accurate_crosses_percentage',
  'perc_match_over_6',
  'perc_match_over_6_half',
  'perc_match_with_bonus',
  'perc_purchased',
  'pmal',
  'rp_percentage',
];

const differences = ['diff_quotazione', 'diff_quotazione_mantra', 'bonus_malus'];

/** What stands right after a statistic's value. */
export function getAppendForStat(id: string): '' | '%' | "'" {
  if (minutes.includes(id)) return "'";
  return percentages.includes(id) ? '%' : '';
}

/** What stands right before a statistic's value; a value below 0 brings its own sign. */
export function getPreappendForStat(id: string, value: number | null | undefined): '' | '+' {
  return differences.includes(id) && (value ?? 0) > 0 ? '+' : '';
}
