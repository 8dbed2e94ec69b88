import { translation } from '@/i18n';

/** The rule sets of strategies and leagues, as they are offered. */
export const selectAstaTypeOpt = [
  { id: 'classic', name: translation.t('classic_mode_label'), testID: 'classic-strategy' },
  { id: 'mantra', name: translation.t('mantra_mode_label'), testID: 'mantra-strategy' },
] as const;
