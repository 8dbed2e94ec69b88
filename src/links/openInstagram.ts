import { openExternalLink } from '@/platform/openExternalLink';
import { settings } from '@/settings';
import { openLink } from './openLink';

/** In the app where the phone has it, else on the web. */
export async function openInstagram() {
  try {
    await openExternalLink(`instagram://user?username=${settings.instagramAccount}`);
  } catch (error) {
    console.log(String(error));
    await openLink(settings.instagramUrl);
  }
}
