import { translation } from '@/i18n';
import type { CallMode, Fantaleague, RosterRule } from '@/store/records/auctions';
import type { RuleSet } from '@/store/records/players';

interface Option<Id> {
  /** What the league's record holds. */
  id: Id;
  name: string;
  desc?: string;
  shortName?: string;
  testID?: string;
}

// The choices of the league forms. A form starts with the first of each list.

/** The rule sets of strategies and leagues. */
export const selectAstaTypeOpt = [
  { id: 'classic', name: translation.t('classic_mode_label'), testID: 'classic-strategy' },
  { id: 'mantra', name: translation.t('mantra_mode_label'), testID: 'mantra-strategy' },
] as const satisfies readonly Option<RuleSet>[];

/** How the next player is found. */
export const selectChiamataOpt = [
  {
    id: 'chiamata',
    name: translation.t('free_call'),
    desc: translation.t('free_choice_mode_text'),
    shortName: translation.t('free_call_short'),
    testID: 'free-player-call',
  },
  {
    id: 'random',
    name: translation.t('random_call_btn'),
    desc: translation.t('random_role_mode_text'),
    shortName: translation.t('random_call_btn_short'),
    testID: 'random-player-call',
  },
  {
    id: 'alphabetic',
    name: translation.t('alphabetical_order'),
    desc: translation.t('alphabetical_order_mode_text'),
    shortName: translation.t('alphabetical_order_short'),
    testID: 'alphabetic-player-call',
  },
] as const satisfies readonly Option<CallMode>[];

/** How bids follow each other. */
export const selectRaiseOpt = [
  {
    id: 'free',
    name: translation.t('batter'),
    desc: translation.t('bidding_mode_text'),
    testID: 'raise-option-free',
  },
  {
    id: 'ordered',
    name: translation.t('poker'),
    desc: translation.t('turn_based_mode_text'),
    testID: 'raise-option-ordered',
  },
] as const satisfies readonly Option<NonNullable<Fantaleague['raise_mode']>>[];

/** A mantra league is offered the last two alone. */
export const selectPlayersPerRoleOpt = [
  { id: 'static', name: translation.t('single_limit_per_role_text') },
  { id: 'min-max-per-role', name: translation.t('min_max_per_role_text') },
  { id: 'no-limit-per-role', name: translation.t('no_role_limit_text') },
  { id: 'min-max-goalie-others', name: translation.t('min_max_goalie_others_text') },
] as const satisfies readonly Option<RosterRule>[];
