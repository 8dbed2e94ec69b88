import { mixpanel_events, trackEvent } from '@/analytics';
import { openInstagram } from './openInstagram';

/** Opens the product's own page there. Never rejects. */
export async function followOnInstagram() {
  await openInstagram();
  trackEvent(mixpanel_events.instagram_cliccato, { tutorial: 'creator' });
}
