/*
 * Builds the list of columns for player tables, each with the accessor of its value, a header and
 * the look of its cells. Most entries come from one helper that gives them the same bold look and
 * an optional unit; the others are written out because they differ in width, alignment, press
 * handler or header. The rule set changes the accessors for the roles, the price and its change,
 * but not the places of these columns. The literal accessors of the finished list also serve as
 * the type of column names.
 */
import { type TextKey, translation } from '@/i18n';
import { statisticCase } from '@/i18n/startCase';
import { openPlayerSheet } from './openPlayerSheet';
import type { PlayerTableRow } from './PlayerTableRow';
import type { TableColumn } from './TableColumn';

/**
 * The name and bonus-malus columns use it directly, since they set a width besides, which the
 * helper below does not take.
 */
const BOLD_VALUE = 'table-text-light table-text-medium table-text-bold';

/**
 * Field keeps the literal name of the accessor, which ColumnAccessor depends on; a plain keyof
 * PlayerTableRow would widen it to every field of a row. It also makes a misspelt field fail to
 * compile here. For the price Field is a union of two names, so both end up in ColumnAccessor.
 */
function value<Field extends keyof PlayerTableRow>(accessor: Field, Header: string, append?: '%' | "'") {
  return { accessor, Header, cellProps: { classes: BOLD_VALUE, append } };
}

/**
 * Looks the text up when playerColumns runs, not when the module loads. A list that was built
 * before a change of language therefore keeps its old headers until playerColumns is called again.
 */
const text = (key: TextKey) => statisticCase(translation.t(key));

/** Every column that player tables offer, in the order in which they show them. */
export const playerColumns = (isMantra: boolean) =>
  [
    isMantra
      ? { accessor: 'mantra_roles', Header: '', cellProps: { align: 'center' } }
      : { accessor: 'role', Header: '', cellProps: { align: 'center', width: 50 } },
    {
      accessor: 'name_next_match',
      Header: text('name_cardtable_header'),
      cellProps: { classes: BOLD_VALUE, align: 'left', width: 120 },
      // Hands over the row alone. openPlayerSheet has further parameters, so passing it directly
      // would let a second argument of the caller land in isMantra. As it is, the rule set is read
      // from the store at the moment of the press, not taken from the isMantra that built this
      // list.
      handleClick: (row: PlayerTableRow) => openPlayerSheet(row),
    },
    value(isMantra ? 'quotazione_mantra' : 'quotazione', text('market_value_cardtable_header')),
    { accessor: '5mv', Header: text('last_5_cardtable_header'), cellProps: { width: 60 } },
    value('fmv_5_text', text('last_5_text_cardtable_header')),
    value('mv', text('avg_rating_acronym')),
    value('fmv', text('fantasy_avg_rating_acronym')),
    value('presenze', 'PRES'),
    value('starts_eleven', text('starts_match_cardtable_header')),
    value('min_playing_time', text('total_minutes_acronym'), "'"),
    value('gol_fatti', text('goals_scored_label')),
    value('assist', text('assist_short_label')),
    value('amm', text('yellow_cards_acronym')),
    value('esp', 'ESP'),
    value('pmal', text('avg_price_cardtable_header')),
    value('perc_purchased', '% Acquisto', '%'),
    value(
      isMantra ? 'diff_quotazione_mantra' : 'diff_quotazione',
      text('diff_market_value_cardtable_header'),
    ),
    value('injured', text('matches_missed_cardtable_header')),
    { accessor: 'bonus-malus', Header: '+/-', cellProps: { classes: BOLD_VALUE, width: 60 } },
    value('bonus_frequency', text('bonus_match_cardtable_header')),
    value('perc_match_over_6', text('over_6_percentage_cardtable_header'), '%'),
    value('perc_match_over_6_half', text('over_6_5_percentage_cardtable_header'), '%'),
    value('perc_match_with_vote', text('percent_voted_label'), '%'),
    value('perc_match_with_bonus', text('perc_match_bonus_cardtable_header'), '%'),
    value('perc_starts_eleven', text('perc_starts_cardtable_header'), '%'),
    value('touches_per_match', text('touches_match_cardtable_header')),
    value('expected_goals', text('expected_goals_acronym')),
    value('expected_assists', text('expected_assists_acronym')),
    value('shots_per_match', text('shots_per_match_cardtable_header')),
    value('shots_on_target_per_match', 'TPP'),
    value('goal_conversion_percentage', text('perc_goal_conversion_cardtable_header'), '%'),
    value('accurate_from_inside_the_box', text('accurate_inside_box_cardtable_header')),
    value('accurate_from_outside_the_box', text('accurate_outside_box_cardtable_header')),
    value('headed_goals', text('headed_goals_cardtable_header')),
    value('successful_dribbles_percentage', text('successful_dribbles_cardtable_header'), '%'),
    value('key_passes_per_match', text('key_passes_cardtable_header')),
    value('accurate_crosses_percentage', text('accurate_crosses_cardtable_header'), '%'),
    value('accurate_passes_percentage', text('accurate_passes_cardtable_header'), '%'),
    value('cartellini_per_match', text('cards_match_cardtable_header')),
    value('cartellini', text('total_cards_cardtable_header')),
    value('recuperi_per_match', text('recover_match_cardtable_header')),
    value('errors_lead_goal_or_penalty', text('errors_lead_cardtable_header')),
    value('fouls_per_match', text('fouls_match_cardtable_header')),
    value('duels_won_per_match', text('duels_won_cardtable_header')),
    value('balls_lost_per_match', text('balls_lost_cardtable_header')),
    value('gs', text('goals_conceded_cardtable_header')),
    value('player_age', text('player_age_cardtable_header')),
    value('gs_per_match', text('goals_per_match_cardtable_header')),
    value('saves', text('saves_cardtable_header')),
    value('saves_per_match', text('saves_match_cardtable_header')),
    value('rp', text('penalties_saved_cardtable_header')),
    value('rp_percentage', text('perc_penalties_saved_cardtable_header'), '%'),
    value('clean_sheet', text('clean_sheet_cardtable_header')),
    value('goals_conceded_inside_the_box', text('goals_inside_box_cardtable_header')),
    value('goals_conceded_outside_the_box', text('goals_outside_box_cardtable_header')),
    value('price', text('price_cardtable_header')),
    {
      accessor: 'titolarita',
      Header: translation.t('starter_short_cardtable_header').toUpperCase(),
      cellProps: { width: 70 },
    },
    { accessor: 'deployability', Header: text('deployability_cardtable_header') },
    { accessor: 'advise' },
    { accessor: 'delete', Header: '' },
  ] as const satisfies readonly TableColumn[];

/**
 * Covers both rule sets, for example 'role' as well as 'mantra_roles', and grows with the list by
 * itself. It relies on "as const satisfies": the list is checked against TableColumn but keeps its
 * literals, which a plain type annotation would widen.
 */
export type ColumnAccessor = ReturnType<typeof playerColumns>[number]['accessor'];
