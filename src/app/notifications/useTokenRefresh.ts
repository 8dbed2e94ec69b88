import { useEffect } from 'react';
import { readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import { currentUser } from '@/auth/currentUser';
import { isSignedIn } from '@/auth/session';
import { device } from '@/platform/device';
import { checkPushPermission, registerForPush } from '@/platform/push';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { saveToken } from './saveToken';

const { getNotificationPref, updateToken } = generalApi.endpoints;

/**
 * Registers the device of somebody who gets notifications, because the last sign-out has ended that. The services are
 * told its token if they have none, and on Android, which changes it now and then.
 */
async function refresh(uid: string) {
  if ((await checkPushPermission()) !== 'granted' || !isSignedIn(uid)) return;
  const isKnown = Boolean(currentUser().token);
  // Whoever has never switched them on has chosen none.
  if (!isKnown && (await readAgain(getNotificationPref, undefined)).length === 0) return;
  const token = await registerForPush();
  if ((isKnown && device.platform !== 'android') || !isSignedIn(uid)) return;
  await saveToken(uid, token);
  if (isSignedIn(uid)) store.dispatch(updateToken.initiate(token, { track: false }));
}

export function useTokenRefresh() {
  const uid = useAppSelector(selectCurrentUser)?.uid;
  useEffect(() => {
    if (uid) refresh(uid).catch((error) => console.log('The push token could not be refreshed:', error));
  }, [uid]);
}
