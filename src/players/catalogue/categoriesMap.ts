/*
 * Supplies the translated heading of each statistic category, built once on the first call and
 * then shared, so a later change of language does not alter it.
 */
import { translation } from '@/i18n';
import type { StatisticCategory } from './advancedStats';

let labels: Readonly<Record<StatisticCategory, string>> | undefined;

/** In the language that is active at the first call. */
export function categoriesMap(): Readonly<Record<StatisticCategory, string>> {
  labels ??= {
    fanta: translation.t('fanta_label'),
    general: translation.t('general_label'),
    attack: translation.t('attack_pos_label'),
    defense: translation.t('defense_pos_label'),
    goalkeeper: translation.t('goalkeeper_label'),
  };
  return labels;
}
