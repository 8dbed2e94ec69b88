import { settings } from '@/settings';
import { askConsent, type ConsentAnswers } from './consentPage';

export const canAskApple = settings.signInPages.apple !== '';

/** What Apple vouches for the person with; nothing when he changes his mind. */
export function askApple(): Promise<ConsentAnswers['apple'] | undefined> {
  return askConsent('apple');
}
