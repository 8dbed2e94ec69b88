import { openExternalLink } from '@/platform/openExternalLink';
import { isWebAddress } from '@/platform/webAddress';
import { tellFailure } from '@/store/tellFailure';

/** Others would start apps and what those can do; the app's own addresses go to `openExternalLink`. */
const canOpen = (url: string) => isWebAddress(url) || /^mailto:/i.test(url);

/**
 * Opens a web or mail address outside the app, whoever it comes from. Never rejects: when it cannot be opened, the
 * person reads so.
 */
export async function openLink(url: string): Promise<void> {
  try {
    if (!canOpen(url)) throw new Error('Neither a web nor a mail address');
    await openExternalLink(url);
  } catch (error) {
    console.log(String(error));
    tellFailure(undefined, true);
  }
}
