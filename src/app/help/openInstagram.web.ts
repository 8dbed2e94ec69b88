import { openExternalLink } from '@/platform/openExternalLink';
import { settings } from '@/settings';

/** A browser opens an empty page for the app's own address and reports no failure. */
export async function openInstagram() {
  await openExternalLink(settings.instagramUrl).catch((error) => console.log(String(error)));
}
