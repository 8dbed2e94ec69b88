import { useEffect } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { handleDeepLink, handleSmartLink, lookForPendingActions, processReferral } from '@/links';
import { asyncStorage } from '@/platform/asyncStorage';
import { getLaunchUrl, onUrl } from '@/platform/links';
import { initAttribution } from './attribution';

const FIRST_OPEN = 'first_open';

/** Follows the link that started the app, then where the installation came from, and meanwhile every later link. */
export function useAppLinks() {
  useEffect(() => {
    followStart();
    return onUrl(followLink);
  }, []);
}

async function followStart() {
  await trackEvent(mixpanel_events.app_aperta);
  const launchUrl = await getLaunchUrl();
  if (launchUrl) await followLink(launchUrl);
  await attributeFirstOpen().catch((error) => console.log('Attribution failed:', error));
}

async function followLink(link: string) {
  await handleDeepLink(link);
  lookForPendingActions();
}

/** Once per installation; without a network it is tried again at the next start. */
async function attributeFirstOpen() {
  if (await asyncStorage.getItem(FIRST_OPEN)) return;
  const found = await initAttribution();
  await processReferral(found?.ref);
  await handleSmartLink(found?.id);
  lookForPendingActions();
  await asyncStorage.setItem(FIRST_OPEN, String(Date.now()));
}
