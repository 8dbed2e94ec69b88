import { mixpanel_events, trackEvent } from '@/analytics';
import { isAuthBrowserAvailable, openAuthPage } from '@/platform/authBrowser';
import { openExternalLink } from '@/platform/openExternalLink';
import { store } from '@/store/store';

/** Shows a hosted sign-in or sign-out page where the person can best use it. */
export async function urlOpener(url: string, redirectUrl: string): Promise<unknown> {
  const where = await placeFor();
  if (!url.includes('logout')) trackEvent(mixpanel_events.login_social, { where });
  if (where !== 'inAppBrowser') return openExternalLink(url);

  const endedAt = await openAuthPage(url, redirectUrl);
  // The redirect comes back to the app as a link of its own scheme.
  return endedAt && openExternalLink(endedAt);
}

async function placeFor() {
  if (store.getState().persisted.loginInBrowser) return 'browser';
  return (await isAuthBrowserAvailable()) ? 'inAppBrowser' : 'browserInAppNotAvailable';
}
