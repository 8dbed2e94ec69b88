import { translation } from '@/i18n';
import { startCase } from '@/i18n/startCase';

/** The charts of a season; `series` is the place of their data in the player's performance series. */
export const performanceCharts = (isGoalkeeper: boolean) =>
  [
    {
      id: 'fmv',
      label: translation.t('fantasy_avg_rating_acronym'),
      series: 1,
      bars: {
        colorScheme: 'fmv',
        medium: 6,
        ...(isGoalkeeper ? { min: -3, max: 12 } : { min: 0, max: 15 }),
      },
    },
    {
      id: 'mv',
      label: translation.t('avg_rating_acronym'),
      series: 0,
      bars: { colorScheme: 'mv', medium: 6, min: 4, max: 8 },
    },
    {
      id: 'bonus',
      label: startCase(translation.t('bonus_title')),
      series: 2,
      bars: { colorScheme: 'bonus', medium: 0, min: -3, max: isGoalkeeper ? 3 : 6 },
    },
    { id: 'quotazione', label: startCase(translation.t('market_value_cardtable_title')), series: 4 },
    {
      id: 'cartellini',
      label: startCase(translation.t('total_cards_stats_title')),
      series: 3,
      bars: { colorScheme: 'cartellini', medium: 0, min: -1, max: 2 },
    },
  ] as const;
