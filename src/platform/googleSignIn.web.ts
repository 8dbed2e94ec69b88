import { settings } from '@/settings';
import { askConsent } from './consentPage';

export const canAskGoogle = settings.signInPages.google !== '';

/** The access token of the Google account that the person picks; nothing when he picks none. */
export async function askGoogle(): Promise<string | undefined> {
  const answer = await askConsent('google');
  return answer?.access_token;
}
