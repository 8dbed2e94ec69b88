import { useEffect, useEffectEvent } from 'react';
import { useUpdateToken, useUpdateUser } from '@/api/main/hooks';
import { changeUser, currentUser } from '@/auth/currentUser';
import { isSignedIn } from '@/auth/session';
import { device } from '@/platform/device';
import { checkPushPermission, registerForPush } from '@/platform/push';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';

/**
 * Registers the device of somebody who gets notifications, because the last sign-out has ended that. Android changes a
 * device's token now and then: there the services are told the present one.
 */
export function useTokenRefresh() {
  const updateUser = useUpdateUser();
  const updateToken = useUpdateToken();

  const uid = useAppSelector(selectCurrentUser)?.uid;

  const refresh = useEffectEvent(async (person: string) => {
    if (!currentUser().token) return;
    if ((await checkPushPermission()) !== 'granted') return;
    const token = await registerForPush();
    if (device.platform !== 'android' || !isSignedIn(person)) return;
    updateUser({ token });
    changeUser(person, { token });
    updateToken(token);
  });

  useEffect(() => {
    if (uid) refresh(uid).catch((error) => console.log('The push token could not be refreshed:', error));
  }, [uid]);
}
