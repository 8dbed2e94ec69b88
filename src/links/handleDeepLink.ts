import { crashReporter } from '@/platform/crashReporter';
import { tellFailure } from '@/store/tellFailure';
import { followSmartLink } from './handleSmartLink';
import { processReferral } from './processReferral';

const SCHEME = 'brivolo://';

/** A link without a path: the sign-in pages return by one, and its query carries the authorisation code. */
const BARE_ADDRESS = /^(?:brivolo:\/\/|https?:\/\/[^/?#]*)\/?(?=[?#])/i;

function withoutSecrets(link: string): string {
  return link.match(BARE_ADDRESS)?.[0] ?? link;
}

function parseQuery(query: string): Record<string, string | undefined> {
  const pairs = query.split('&').map((piece) => {
    const [name = '', value = ''] = piece.split('=');
    return [name, decodeURIComponent(value)] as const;
  });
  return Object.fromEntries(pairs);
}

/** Whoever has tapped it would wait for its page. */
async function followInvitation(id: string | undefined) {
  if (!id) return;
  try {
    await followSmartLink(id);
  } catch (error) {
    crashReporter.report('An invitation could not be followed', error);
    tellFailure(undefined, true);
  }
}

/** Acts on a link that the phone handed to the app. Never rejects. */
export async function handleDeepLink(link: string | null | undefined): Promise<void> {
  if (!link) return;
  try {
    const [path, query = ''] = link.replace(SCHEME, '').split('?');
    const { ref, id } = parseQuery(query);
    switch (path) {
      case 'refer':
      case 'refer/':
        return await processReferral(ref);
      case 'smart-link':
      case 'smart-link/':
        return await followInvitation(id);
      default:
        console.warn('Unhandled deep link:', withoutSecrets(link));
    }
  } catch (error) {
    crashReporter.report('A link could not be followed', error);
  }
}
