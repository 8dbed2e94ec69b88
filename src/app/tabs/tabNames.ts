import { translation } from '@/i18n';

/** The home's tabs. Route names are what the person reads under the icons. */
export const tabNames = {
  home: translation.t('home_nav_label'),
  auctions: translation.t('auction_tab'),
  game: translation.t('game_eng_tab'),
  creators: translation.t('creators_title'),
  profile: translation.t('profile_label'),
};
