/*
 * Holds the content of the rules page and of the game's questions as plain data. Texts are given
 * as translation keys and icons as names, so whoever shows them has to look both up. The assets
 * are imported for their type alone, which loads no pictures here.
 */
import type { assets } from '@/assets';
import type { TextKey } from '@/i18n';

/**
 * Taken from the asset table itself, so an icon name that is not in it fails to compile.
 */
type ColouredIcon = keyof typeof assets.icons.colored;

/**
 * Holds keys and not finished texts, so the lists do not depend on the language at the time they
 * are loaded.
 */
interface RulesSection {
  title: TextKey;
  icon: ColouredIcon;
  /** A paragraph each. */
  rules: readonly TextKey[];
}

/**
 * The first two arguments are the title and the icon, and whatever follows becomes the paragraphs
 * in the order given. `section('lab_title', 'magic', 'rules_lab_points_1')` gives a section with a
 * single paragraph.
 */
const section = (title: TextKey, icon: ColouredIcon, ...rules: TextKey[]): RulesSection => ({
  title,
  icon,
  rules,
});

/**
 * The order here is the order of the list, for sections as for their paragraphs. A new paragraph
 * needs its key among the translations first.
 */
export const rules: readonly RulesSection[] = [
  section('rules_intro_title', 'gem', 'rules_intro_points_1', 'rules_intro_points_2', 'rules_intro_points_3'),
  section(
    'basic_rules_title',
    'spreadsheet',
    'rules_base_points_1',
    'rules_base_points_2',
    'rules_base_points_3',
    'rules_base_points_4',
    'rules_base_points_5',
  ),
  section(
    'market_title',
    'scambio',
    'rules_market_points_1',
    'rules_market_points_2',
    'rules_market_points_3',
  ),
  section(
    'game_formation_rules_title',
    'lineup',
    'rules_gameplay_points_1',
    'rules_gameplay_points_2',
    'rules_gameplay_points_3',
  ),
  section(
    'score_calculation_title',
    'analytics',
    'rules_scoring_points_1',
    'rules_scoring_points_2',
    'rules_scoring_points_3',
    'rules_scoring_points_4',
    'rules_scoring_points_5',
  ),
  section(
    'medals_rules_title',
    'medal_empty',
    'rules_leader_medals_points_1',
    'rules_leader_medals_points_2',
  ),
  section(
    'development_rules_title',
    'stadium',
    'rules_infrastructures_points_1',
    'rules_infrastructures_points_2',
    'rules_infrastructures_points_3',
    'rules_infrastructures_points_4',
  ),
  section(
    'extra_credit_rules_title',
    'ballottaggio',
    'rules_confirmation_points_1',
    'rules_confirmation_points_2',
  ),
  section(
    'ranking_rules_title',
    'ranking',
    'rankings_types_text',
    'general_ranking_text',
    'division_match_explanation_text',
    'division_structure_info_text',
    'end_season_division_impact_text',
  ),
  section(
    'badge_rewards_title',
    'treasure',
    'rules_rewards_points_1',
    'rules_rewards_points_2',
    'rules_rewards_points_3',
  ),
  section(
    'training_title',
    'assist',
    'training_usage_text',
    'training_bonus_malus_text',
    'training_bonus_malus_conditions_text',
  ),
  section('lab_title', 'magic', 'rules_lab_points_1'),
];

/**
 * Each question has exactly one answer and no icon, which is why these do not go through
 * `section`.
 */
export const faqGame: readonly { title: TextKey; answer: TextKey }[] = [
  { title: 'faq_game_match_postponed_question', answer: 'faq_game_match_postponed_answer' },
  { title: 'faq_game_join_late_question', answer: 'faq_game_join_late_answer' },
  { title: 'faq_game_gym_leader_challenge_question', answer: 'faq_game_gym_leader_challenge_answer' },
];
