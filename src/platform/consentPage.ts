import { settings } from '@/settings';
import { openAuthPage } from './authBrowser';

export type ConsentProvider = 'google' | 'apple';

const REDIRECT = 'brivolo://';

/** What the provider's page answers once the person agrees; nothing when it was closed. */
export async function askConsent(provider: ConsentProvider): Promise<Record<string, string> | undefined> {
  const endedAt = await openAuthPage(settings.consentUrl + provider, REDIRECT);
  if (!endedAt) return undefined;
  return Object.fromEntries(new URLSearchParams(endedAt.split('?')[1]));
}
