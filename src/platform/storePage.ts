import { settings } from '@/settings';
import { device } from './device';
import { openExternalLink } from './openExternalLink';

const storePages = {
  android: 'market://details?id=com.brivolo.app',
  ios: settings.appStoreUrl,
};

/** The app's own page in the store that it came from. */
export function openStorePage(): void {
  openExternalLink(storePages[device.platform]).catch((error) =>
    console.warn('cannot open the store', error),
  );
}
