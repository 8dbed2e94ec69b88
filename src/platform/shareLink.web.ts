import { copyText } from './clipboard';
import type { SharedLink, ShareOutcome } from './shareLink';

export type { SharedLink, ShareOutcome };

const isDismissal = (error: unknown) => error instanceof Error && error.name === 'AbortError';

export async function shareLink({ title, message, url }: SharedLink): Promise<ShareOutcome> {
  try {
    // Desktop browsers and pages without TLS have no such function.
    await navigator.share({ title, text: message, url });
    return 'shown';
  } catch (error) {
    if (isDismissal(error)) return 'shown';
    return (await copyText(url)) ? 'copied' : 'failed';
  }
}
