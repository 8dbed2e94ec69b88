import { settings } from '@/settings';
import { openLink } from './openLink';

/** A browser opens an empty page for the app's own address and reports no failure. */
export function openInstagram() {
  return openLink(settings.instagramUrl);
}
