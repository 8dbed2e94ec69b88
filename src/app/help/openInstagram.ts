import { openExternalLink } from '@/platform/openExternalLink';
import { settings } from '@/settings';

/** In the app where the phone has it, else on the web. Neither way out is worth a message. */
export async function openInstagram() {
  try {
    await openExternalLink(`instagram://user?username=${settings.instagramAccount}`);
  } catch (error) {
    console.log(String(error));
    await openExternalLink(settings.instagramUrl).catch((webError) => console.log(String(webError)));
  }
}
