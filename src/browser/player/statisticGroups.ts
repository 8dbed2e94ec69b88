/*
 * Lists which statistics are shown together, under which title and icon, and in what order. Two
 * groups stand on their own, one with key figures and one for a season; the other four are
 * combined by groupsOfRole according to the player's role. A statistic may be in several groups,
 * as 'amm' is in the key figures and in defence.
 */
import { assets } from '@/assets';
import type { PictureSource } from '@/components/MD';
import type { TextKey } from '@/i18n';
import type { StatisticId } from '@/players/catalogue/advancedStats';
import type { ClassicRole } from '@/store/records/players';

/**
 * The empty text may occur more than once in a group, so only the position tells such places
 * apart.
 */
export interface StatisticGroup {
  title: TextKey;
  icon: PictureSource;
  /** Four to a row; an empty text keeps its place free. */
  stats: readonly (StatisticId | '')[];
}

const { light } = assets.icons;

type Row = StatisticGroup['stats'];
/**
 * Rows are written apart only to be readable here; the result is one flat list. Lengths are not
 * checked, so a row of three would pull the first figure of the next row up into its last place.
 */
const inRows = (...rows: Row[]): Row => rows.flat();

/** What counts at an auction. */
export const keyFigures: StatisticGroup = {
  title: 'statistics_title_upperC',
  icon: light.graph,
  stats: inRows(
    ['mv', 'fmv', 'xfmv', 'quotazione'],
    ['presenze', 'starts_eleven', 'gol_fatti', 'assist'],
    ['penalties', 'injured', 'amm', 'esp'],
  ),
};

/**
 * Has the same title and icon as keyFigures, and repeats 'mv', 'fmv' and 'quotazione' from it.
 */
export const seasonFigures: StatisticGroup = {
  title: 'statistics_title_upperC',
  icon: light.graph,
  stats: inRows(
    ['mv', 'fmv', 'mv_5_text', 'fmv_5_text'],
    ['fmv_home', 'fmv_away', 'fmv_subin', 'perc_match_over_6'],
    ['perc_match_over_6_half', 'quotazione', 'pmal', 'perc_purchased'],
  ),
};

/**
 * Nine figures and three empty texts, which fill the last row up to twelve places. Only the role
 * 'P' gets this group, ahead of the others.
 */
const goalkeeping: StatisticGroup = {
  title: 'goalkeeper_statistics_upperC',
  icon: light.gloves,
  stats: inRows(
    ['gs', 'gs_per_match', 'saves', 'saves_per_match'],
    ['rp', 'rp_percentage', 'clean_sheet', 'goals_conceded_inside_the_box'],
    ['goals_conceded_outside_the_box', '', '', ''],
  ),
};

/**
 * Part of the page for every role: first for outfield players, second for goalkeepers.
 */
const general: StatisticGroup = {
  title: 'general_statistics_upperC',
  icon: light.ball,
  stats: inRows(
    ['gol_fatti', 'assist', 'presenze', 'starts_eleven'],
    ['injured', 'min_playing_time_per_match', 'touches_per_match', 'accurate_passes_percentage'],
    ['perc_match_with_bonus', 'bonus_frequency', 'bonus_malus', 'penalties'],
  ),
};

/**
 * Left out for the role 'P'.
 */
const attack: StatisticGroup = {
  title: 'offensive_statistics_upperC',
  icon: light.kicking_ball,
  stats: inRows(
    ['expected_goals', 'expected_assists', 'shots_per_match', 'shots_on_target_per_match'],
    [
      'goal_conversion_percentage',
      'accurate_from_inside_the_box',
      'accurate_from_outside_the_box',
      'headed_goals',
    ],
    [
      'big_chances_missed',
      'key_passes_per_match',
      'accurate_crosses_percentage',
      'successful_dribbles_percentage',
    ],
  ),
};

/**
 * Closes the page for every role, goalkeepers included.
 */
const defence: StatisticGroup = {
  title: 'defensive_statistics_upperC',
  icon: light.shield,
  stats: inRows(
    ['cartellini_per_match', 'cartellini', 'amm', 'esp'],
    ['own_goal', 'errors_lead_goal_or_penalty', 'fouls_per_match', 'balls_lost_per_match'],
    ['recuperi_per_match', 'clearances_per_match', 'duels_won_per_match', 'aerial_duels_won_per_match'],
  ),
};

/** What is told of a role in particular, in the order of the page. */
export const groupsOfRole = (role: ClassicRole): StatisticGroup[] =>
  role === 'P' ? [goalkeeping, general, defence] : [general, attack, defence];
