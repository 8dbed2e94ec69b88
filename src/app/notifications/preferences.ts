import type { NotificationPreference } from '@/api/main/account';
import { translation } from '@/i18n';

interface PreferenceGroup {
  heading?: string;
  /** What can be switched on, with its title. */
  entries: [id: NotificationPreference, title: string][];
}

export const preferenceGroups: PreferenceGroup[] = [
  { entries: [['general', translation.t('important_brivolo_communications_label')]] },
  {
    heading: 'Brivolo Manager',
    entries: [
      ['lineup', translation.t('insert_formation_reminder_label')],
      ['bonus_made', translation.t('bonus_malus_notification_label')],
      ['bonus_conceived', translation.t('bonus_against_notification_label')],
      ['reveal_player', translation.t('opponent_players_revealed_text')],
      ['day_calc', translation.t('daily_calculation_text')],
      ['transfer_open', translation.t('market_open_notification_text')],
    ],
  },
  {
    heading: translation.t('news_title'),
    entries: [
      ['news_players', translation.t('team_players_news_label')],
      ['news_followed', translation.t('watched_players_news_label')],
    ],
  },
];

export const usualPreferences: NotificationPreference[] = [
  'general',
  'lineup',
  'bonus_made',
  'day_calc',
  'news_players',
];
