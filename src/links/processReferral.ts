import { mixpanel_events, trackEvent } from '@/analytics';
import { asyncStorage } from '@/platform/asyncStorage';
import { crashReporter } from '@/platform/crashReporter';

const REFERRAL_KEY = 'ref_2024';

let previous: Promise<void> = Promise.resolve();

async function keepIfFirst(code: string): Promise<void> {
  try {
    if (await asyncStorage.getItem(REFERRAL_KEY)) return;
    await asyncStorage.setItem(REFERRAL_KEY, code);
    await trackEvent(mixpanel_events.app_aperta_tramite_referral, { referral: code });
  } catch (error) {
    crashReporter.report('A referral was lost', error);
  }
}

/**
 * Keeps and records the first referral code that reaches this installation; later ones are dropped.
 * Codes wait for each other, because two that arrive together would both find the place empty.
 */
export async function processReferral(code: string | null | undefined): Promise<void> {
  if (!code) return;
  previous = previous.then(() => keepIfFirst(code));
  await previous;
}
