import { assets } from '@/assets';
import { settings } from '@/settings';

const { light, dark } = assets.logo;

/** Season codes read "s_" and the last two digits of the starting and the ending year. */
const appConfig = {
  /** The season whose players and strategies the app shows. */
  currentSeason: settings.season.current,
  /** The Serie A season of matches and standings, written into what the app creates for the season. */
  season: settings.season.played,
  nextSeason: settings.season.next,
  siteUrl: settings.siteUrl,
  appSiteUrl: settings.appSiteUrl,
  showDate: settings.showDate,
  showComingSoon: false,
  logo: {
    light: { logo: light.brivolo_logo, logoLong: light.brivolo_logo_with_text },
    dark: { logo: dark.brivolo_logo, logoLong: dark.brivolo_logo_with_text },
  },
} as const;

export default appConfig;
