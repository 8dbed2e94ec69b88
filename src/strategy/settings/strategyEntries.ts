import { translation } from '@/i18n';
import type { SettingsEntry } from './settingsElement';

export const copyEntry: SettingsEntry = {
  value: translation.t('clone_strategy_label'),
  id: 'copy',
  testID: 'copy-strategy',
};

export const ownEntries: readonly SettingsEntry[] = [
  copyEntry,
  { value: 'Modifica Nome Strategia', id: 'update', testID: 'rename-strategy' },
  { value: 'Modifica Crediti', id: 'update_credits', testID: 'change-credits' },
  { value: translation.t('delete_strategy_label'), id: 'delete', testID: 'delete-strategy' },
];
