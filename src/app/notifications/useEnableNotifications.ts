import { mixpanel_events, trackEvent } from '@/analytics';
import { carriedOut } from '@/api/carriedOut';
import { useCheckNotificElegibility } from '@/api/game/hooks';
import type { NotificationPreference } from '@/api/main/account';
import { useUpdateUser } from '@/api/main/hooks';
import { changeUser, currentUser } from '@/auth/currentUser';
import { isOnRecord } from '@/auth/isOnRecord';
import { isSignedIn } from '@/auth/session';
import { openAppSettings } from '@/platform/appSettings';
import { crashReporter } from '@/platform/crashReporter';
import { checkPushPermission, registerForPush, requestPushPermission } from '@/platform/push';
import { tellFailure } from '@/store/tellFailure';
import { savePreferences } from './savePreferences';

/**
 * Gets this device its notifications. Resolves when the person is done, a refusal included, and rejects when the
 * services did not keep the choice. `chosen` is asked as late as possible: the system's question may stay open long.
 */
export function useEnableNotifications(chosen: () => NotificationPreference[]) {
  const updateUser = useUpdateUser();
  const claimReward = useCheckNotificElegibility();

  return async () => {
    const { uid } = currentUser();
    if (!(await isAllowed())) return;
    const token = await getToken();
    if (!token || !isSignedIn(uid)) return;

    const pref = chosen();
    await carriedOut(updateUser({ token }).unwrap(), () => isOnRecord({ token }));
    if (!isSignedIn(uid)) return;
    trackEvent(mixpanel_events.notific_permission_granted);
    changeUser(uid, { token });
    if (currentUser().brv) claimReward();

    await savePreferences(pref, token);
    trackEvent(mixpanel_events.notific_permission, Object.fromEntries(pref.map((id) => [id, true])));
  };
}

/** Asks where the system still asks; after that only its settings help. */
async function isAllowed(): Promise<boolean> {
  const permission = await checkPushPermission();
  if (permission === 'askable') return (await requestPushPermission()) === 'granted';
  if (permission === 'blocked') {
    await openAppSettings().catch((error) => console.warn('cannot open settings', error));
  }
  return permission === 'granted';
}

async function getToken(): Promise<string | undefined> {
  try {
    const token = await registerForPush();
    console.log('Device Token Received');
    return token;
  } catch (error) {
    crashReporter.report('The push service did not register this device', error);
    tellFailure(undefined, true);
    return undefined;
  }
}
