import { openLink } from '@/links';
import { settings } from '@/settings';

/** A browser opens an empty page for the app's own address and reports no failure. */
export function openInstagram() {
  return openLink(settings.instagramUrl);
}
