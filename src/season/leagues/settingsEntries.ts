/*
 * Gives the settings entries that fit a league, leaving out the one for roles where it is mantra.
 */
import { translation } from '@/i18n';
import type { Season } from '@/store/records/seasons';
import type { SettingsEntry } from '@/strategy/OverrideSettings';

/**
 * The texts are looked up once, when the module loads, so the language has to be set before that.
 */
const entries: readonly SettingsEntry[] = [
  { value: translation.t('edit_league_name'), id: 'update_lega_name', testID: 'update-league-name' },
  { value: translation.t('modify_player_role_text'), id: 'update_roles', testID: 'update-roles' },
  { value: translation.t('delete_league_entry'), id: 'delete_lega', testID: 'delete-league' },
];

/** Only classic roles can be changed. */
export const settingsOf = ({ season_type }: Season) =>
  season_type === 'mantra' ? entries.filter(({ id }) => id !== 'update_roles') : entries;
