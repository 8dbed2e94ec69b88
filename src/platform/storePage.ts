import { settings } from '@/settings';
import { device } from './device';
import { openExternalLink } from './openExternalLink';

const storePages = {
  android: 'market://details?id=com.brivolo.app',
  ios: settings.appStoreUrl,
};

/** The app's own page in the store that it came from. Rejects when the store cannot be opened. */
export function openStorePage() {
  return openExternalLink(storePages[device.platform]);
}
