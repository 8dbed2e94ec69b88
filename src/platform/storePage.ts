import { settings } from '@/settings';
import { device } from './device';
import { openUrl } from './openUrl';

const storePages = {
  android: 'market://details?id=com.brivolo.app',
  ios: settings.appStoreUrl,
};

/** The app's own page in the store that it came from. */
export function openStorePage(): void {
  openUrl(storePages[device.platform]).catch((error) => console.warn('cannot open the store', error));
}
