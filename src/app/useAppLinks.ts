import { useEffect } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { handleDeepLink, handleSmartLink, processReferral } from '@/links';
import { asyncStorage } from '@/platform/asyncStorage';
import { getLaunchUrl, onUrl } from '@/platform/links';
import { initAttribution } from './attribution';

const FIRST_OPEN = 'first_open';

const listeners = new Set<() => void>();

/** Calls back when a link has left what it asks for, which may be long after it was tapped. The result stops it. */
export function onLinkFollowed(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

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
  tellFollowed();
}

function tellFollowed() {
  for (const listener of listeners) listener();
}

/** Once per installation; without a network it is tried again at the next start. */
async function attributeFirstOpen() {
  if (await asyncStorage.getItem(FIRST_OPEN)) return;
  const found = await initAttribution();
  await processReferral(found?.ref);
  await handleSmartLink(found?.id);
  tellFollowed();
  await asyncStorage.setItem(FIRST_OPEN, String(Date.now()));
}
