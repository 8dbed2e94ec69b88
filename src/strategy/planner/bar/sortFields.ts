/*
 * Builds the list of fields that the sort dialog offers, each pairing a row's field id with a
 * translated label. Some ids depend on the chosen season or on the rule set, so the list has to be
 * built again when either changes. The ids are what ends up in the saved order.
 */
import { type TextKey, translation } from '@/i18n';
import type { RuleSet, SeasonCode } from '@/store/records/players';

export interface SortField {
  /** The row's field. */
  id: string;
  label: string;
}

/**
 * The label is translated at the time of the call, not when the module loads.
 */
const field = (id: string, label: TextKey): SortField => ({ id, label: translation.t(label) });

/**
 * Kept apart from the list below because the dialog offers the tier for the first level only.
 */
export const tierField = () => field('fascia', 'tier_label');

/** What players can be sorted by, besides their tier. */
export function sortFields(strategyType: RuleSet | undefined, season: SeasonCode): SortField[] {
  // Statistics are stored per season under a prefixed name: for s_24_25 the average rating is
  // s_24_25_mv. Ids without the prefix do not vary with the season. An undefined rule set falls
  // back to quotazione, as any rule set but mantra does.
  return [
    field('name', 'name_cardtable_header'),
    field('team', 'team_cardtable_title'),
    field('price', 'price_cardtable_header'),
    field(strategyType === 'mantra' ? 'quotazione_mantra' : 'quotazione', 'market_value_cardtable_header'),
    field('tit_index', 'starter_short_cardtable_header'),
    field('aff_index', 'reliability_cardtable_header'),
    field('inf_index', 'injury_header_short'),
    field('spesa_media_altri', 'avg_price_cardtable_header'),
    field(`${season}_mv`, 'avg_rating_acronym'),
    field(`${season}_fmv`, 'fantasy_avg_rating_acronym'),
    field('xfmv', 'expected_fantasy_rating_label'),
    field(`${season}_presenze`, 'matches_played_acronym'),
    field(`${season}_titolare`, 'starter_filter_short'),
    field(`${season}_minuti`, 'minutes_filter_short'),
    field(`${season}_inj`, 'injured_filter_short'),
    field(`${season}_gf`, 'goals_scored_label'),
    field(`${season}_ass`, 'assist_label'),
    field(`${season}_gs`, 'goals_filter_short'),
    field(`${season}_rigori_fatti`, 'penalty_goals_acronym'),
    field(`${season}_rigori_sbagliati`, 'missed_penalties_filter_short'),
    field(`${season}_rigori_parati`, 'saved_penalties_filter_short'),
    field(`${season}_amm`, 'yellow_cards_acronym'),
    field(`${season}_esp`, 'red_cards_acronym'),
  ];
}
