import type { Fantaleague, RosterRule, RosterSettings } from '@/store/records/auctions';

type SettingsOf<Rule extends RosterRule> = Extract<RosterSettings, { number_of_players_selection: Rule }>;

/** The figures that each rule starts with when somebody chooses it. */
export const startingRosters: { readonly [Rule in RosterRule]: SettingsOf<Rule> } = {
  static: { number_of_players_selection: 'static', players_settings_data: { P: 3, D: 8, C: 8, A: 6 } },
  'min-max-per-role': {
    number_of_players_selection: 'min-max-per-role',
    players_settings_data: {
      P: { min: 2, max: 5 },
      D: { min: 6, max: 10 },
      C: { min: 6, max: 10 },
      A: { min: 4, max: 8 },
    },
  },
  'no-limit-per-role': {
    number_of_players_selection: 'no-limit-per-role',
    players_settings_data: { min: 25, max: 30 },
  },
  'min-max-goalie-others': {
    number_of_players_selection: 'min-max-goalie-others',
    players_settings_data: { P: { min: 2, max: 5 }, otherRoles: { min: 20, max: 30 } },
  },
};

/** The roster rule of a league for which nobody has chosen one. */
export const defaultRosterSettings = (asta_type: Fantaleague['asta_type']): RosterSettings =>
  startingRosters[asta_type === 'mantra' ? 'no-limit-per-role' : 'static'];
