import { openUrl } from '@/platform/openUrl';
import { settings } from '@/settings';

/** In the app where the phone has it, else on the web. Neither way out is worth a message. */
export async function openInstagram() {
  try {
    await openUrl(`instagram://user?username=${settings.instagramAccount}`);
  } catch (error) {
    console.log(String(error));
    await openUrl(settings.instagramUrl).catch((webError) => console.log(String(webError)));
  }
}
