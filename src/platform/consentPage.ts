import { settings } from '@/settings';
import { openAuthPage } from './authBrowser';

/** What each provider's page answers once the person agrees. */
export interface ConsentAnswers {
  google: { access_token: string };
  apple: {
    /** The authorisation code. */
    code: string;
    id_token: string;
    /** Apple's id of the person. */
    user: string;
  };
}

const REDIRECT = 'brivolo://';

/** Nothing when the page was closed. */
export async function askConsent<Provider extends keyof ConsentAnswers>(
  provider: Provider,
): Promise<ConsentAnswers[Provider] | undefined> {
  const endedAt = await openAuthPage(settings.consentUrl + provider, REDIRECT);
  if (!endedAt) return undefined;
  const answer: unknown = Object.fromEntries(new URLSearchParams(endedAt.split('?')[1]));
  return answer as ConsentAnswers[Provider];
}
