/*
 * Builds the list of selectable statistics, grouped by category, each with a translated name and
 * the icon or short text that stands for it. The five category functions run together on the first
 * call of advancedStats, and the result is kept in a module variable that later calls share. Names
 * are translated only while those functions run, so nothing here asks for a text when the module
 * loads.
 */
import { assets, type Picture } from '@/assets';
import type { GlyphName } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { statisticCase } from '@/i18n/startCase';
import type { PlayerTableRow } from '../table/PlayerTableRow';

/**
 * An id is also the property that holds the figure in a table row, so code such as getBarSize can
 * read player[id] directly.
 */
export type StatisticId = keyof PlayerTableRow;

/**
 * A look carries neither id nor name, so spreading it into an entry is not meant to replace either
 * of them.
 */
interface StatisticLook {
  /** Longer than the name. */
  title?: string;
  /** Drawn in this order: the text, the icon, the second icon. A name stands for a glyph. */
  textIcon?: string;
  /**
   * Set together with textIcon by smaller, for words such as OUT that are longer than a digit or a
   * percent sign.
   */
  textIconSmaller?: boolean;
  icon?: Picture | GlyphName;
  icon2?: Picture | GlyphName;
}

/**
 * Ids and names must both be unique across all categories, not just within one; the catalogue test
 * checks this on the flattened list.
 */
export interface StatisticEntry extends StatisticLook {
  id: StatisticId;
  name: string;
}

/**
 * These are the keys of two complete records, the catalogue here and the labels in categoriesMap,
 * so a new category does not compile until both have it.
 */
export type StatisticCategory = 'fanta' | 'general' | 'attack' | 'defense' | 'goalkeeper';

type StatisticCatalogue = Readonly<Record<StatisticCategory, readonly StatisticEntry[]>>;

/**
 * Stays undefined until the first call and is never reset, so a later change of language leaves
 * the names as they were.
 */
let catalogue: StatisticCatalogue | undefined;

/** The statistics to choose from, in the language that is active at the first call. */
export function advancedStats(): StatisticCatalogue {
  // All five categories are built at once, which keeps every name in the same language. Later
  // calls return this same object, so it is typed as read-only.
  catalogue ??= {
    fanta: fanta(),
    general: general(),
    attack: attack(),
    defense: defense(),
    goalkeeper: goalkeeper(),
  };
  return catalogue;
}

const { light } = assets.icons;

/**
 * Translates at the moment it is called, so it may run only inside the category functions. Called
 * at module level, it would fix the text before the language is chosen.
 */
const label = (key: TextKey) => statisticCase(translation.t(key));

/**
 * The look is optional: without it the entry has just an id and a name, and nothing to draw.
 */
const entry = (id: StatisticId, key: TextKey, look?: StatisticLook): StatisticEntry => ({
  id,
  name: label(key),
  ...look,
});

/**
 * Unlike the others, the last entry has a fixed Italian name in place of a translation key. Its
 * "as const" keeps the id a literal; as a plain string it would not fit StatisticId, because this
 * function declares no return type.
 */
const fanta = () => [
  entry('mv', 'avg_rating_acronym', { icon: light.graph }),
  entry('fmv', 'fantasy_avg_rating_acronym', { icon: light.graph }),
  entry('mv_5_text', 'avg_rating_last5_desc', { icon: light.graph, textIcon: '5' }),
  entry('fmv_5_text', 'fantasy_avg_last5_desc', { icon: light.graph, textIcon: '5' }),
  entry('fmv_home', 'fantasy_avg_home_desc', { icon: 'home' }),
  entry('fmv_away', 'fantasy_avg_away_desc', { icon: 'flight' }),
  entry('fmv_subin', 'fantasy_avg_sub_desc', { icon: 'arrow_upward' }),
  entry('xfmv', 'expected_fantasy_rating_label', { textIcon: 'XFMV' }),
  entry('perc_match_over_6', 'percent_over_6_desc', { icon: light.relaiable, textIcon: '6' }),
  entry('perc_match_over_6_half', 'percent_over_6_5_desc', { icon: light.relaiable, textIcon: '6½' }),
  entry('quotazione', 'market_value_desc', { icon: light.coin }),
  entry('pmal', 'avg_auction_price_desc', { icon: light.coin, textIcon: '%' }),
  { id: 'perc_purchased', name: '% Acquisto nelle Leghe', icon: light.coin, textIcon: '%' } as const,
];

/**
 * The figure penalties is a text such as "10/12", not a number: rankedValue ranks it by the 10,
 * and getBarSize gives it no bar. The perc_ figures and accurate_passes_percentage also need their
 * place in the percentages list of units.ts, or their values appear without the % sign.
 */
const general = () => [
  entry('gol_fatti', 'total_goals_desc', { icon: light.ball }),
  entry('assist', 'total_assists_desc', { icon: light.assist }),
  entry('presenze', 'matches_played_desc', { icon: light.field }),
  entry('perc_match_with_vote', 'percent_matches_rated_desc', { icon: light.field, textIcon: '%' }),
  entry('starts_eleven', 'matches_started_desc', { icon: light.jersey }),
  entry('injured', 'missed_injury_desc', { icon: light.medical }),
  entry('min_playing_time', 'min_time_cardtable_title', { icon: light.timer }),
  entry('min_playing_time_per_match', 'minutes_per_match_desc', { icon: light.timer }),
  entry('touches_per_match', 'touches_per_match_desc', { icon: light.passing }),
  entry('accurate_passes_percentage', 'accurate_passes_cardtable_title', {
    icon2: light.passing,
    textIcon: '%',
  }),
  entry('perc_match_with_bonus', 'percent_with_bonus_desc', { icon: light.field, textIcon: '+3' }),
  entry('bonus_frequency', 'bonuses_per_match_desc', { icon: light.field, textIcon: '+3' }),
  entry('bonus_malus', 'bonus_malus_desc', { icon: 'calculate', textIcon: '+3' }),
  entry('penalties', 'penalty_goals_desc', { icon: light.penalty }),
];

/**
 * The two accuracy figures share one icon and differ only in the small IN or OUT text. Crosses set
 * icon2 without icon, which is allowed since each part of a look is optional.
 */
const attack = () => [
  entry('expected_goals', 'expected_goals_acronym', { textIcon: 'xG' }),
  entry('expected_assists', 'expected_assists_acronym', { textIcon: 'xA' }),
  entry('shots_per_match', 'shots_per_match_desc', { icon: light.shoot }),
  entry('shots_on_target_per_match', 'shots_target_per_match_desc', { icon: light.shoot_net }),
  entry('goal_conversion_percentage', 'goal_conversion_desc', { icon: light.shoot, textIcon: '%' }),
  entry('accurate_from_inside_the_box', 'accuracy_in_box_desc', { icon: light.precision, ...smaller('IN') }),
  entry('accurate_from_outside_the_box', 'accuracy_out_box_desc', {
    icon: light.precision,
    ...smaller('OUT'),
  }),
  entry('headed_goals', 'headed_goals_desc', { icon: light.head_ball }),
  entry('big_chances_missed', 'missed_chances_desc', { icon: 'close' }),
  entry('key_passes_per_match', 'key_passes_desc', { icon: 'key', icon2: light.passing }),
  entry('accurate_crosses_percentage', 'cross_accuracy_desc', { icon2: light.long_shoot, textIcon: '%' }),
  entry('successful_dribbles_percentage', 'dribbles_success_desc', {
    icon: light.kicking_ball,
    textIcon: '%',
  }),
];

/**
 * Some entries also have a title, translated by label at the same time as the name. Three have no
 * look at all, so code that draws entries must cope with neither icon nor text.
 */
const defense = () => [
  entry('cartellini_per_match', 'cards_per_match_desc', { icon: light.cards, icon2: light.field }),
  entry('cartellini', 'total_cards_desc', { icon: light.cards }),
  entry('amm', 'yellow_cards_label', { icon: light.yellow_card }),
  entry('esp', 'red_cards_label', { icon: light.red_card }),
  entry('own_goal', 'own_goals_label', { icon: 'close' }),
  entry('errors_lead_goal_or_penalty', 'critical_errors_desc', {
    title: label('errors_from_goals_text'),
    icon: light.error,
  }),
  entry('fouls_per_match', 'fouls_desc', { icon: light.whistle }),
  entry('balls_lost_per_match', 'lost_balls_desc'),
  entry('recuperi_per_match', 'recoveries_desc', {
    title: label('tackles_saves_per_match_text'),
    icon: light.shield,
  }),
  entry('clearances_per_match', 'clearances_desc', { icon: light.shield }),
  entry('duels_won_per_match', 'duels_won_desc'),
  entry('aerial_duels_won_per_match', 'aerial_duels_desc'),
];

/**
 * Figures per match repeat the icon of their total and add the field as second icon, so that the
 * two can be told apart.
 */
const goalkeeper = () => [
  entry('gs', 'goals_conceded_label', { icon: light.gol_subito }),
  entry('gs_per_match', 'goals_conceded_per_match_desc', { icon: light.gol_subito, icon2: light.field }),
  entry('saves', 'saves_label', { icon: light.gloves }),
  entry('saves_per_match', 'saves_per_match_desc', { icon: light.gloves, icon2: light.field }),
  entry('rp', 'penalties_saved_desc', { icon: light.penalty }),
  entry('rp_percentage', 'percent_penalties_saved_desc', { icon: light.penalty, textIcon: '%' }),
  entry('clean_sheet', 'clean_sheets_label', { icon: light.imbattibilita }),
  entry('goals_conceded_inside_the_box', 'goals_in_box_desc', { icon: light.gol_subito, ...smaller('IN') }),
  entry('goals_conceded_outside_the_box', 'goals_out_box_desc', {
    icon: light.gol_subito,
    ...smaller('OUT'),
  }),
];

/**
 * A function declaration, so the category functions above can use it. The result is spread into a
 * look and sets the text and its size together.
 */
function smaller(textIcon: string) {
  return { textIcon, textIconSmaller: true };
}
