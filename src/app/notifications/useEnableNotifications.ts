import { mixpanel_events, trackEvent } from '@/analytics';
import { useCheckNotificElegibility } from '@/api/game/hooks';
import type { NotificationPreference } from '@/api/main/account';
import { currentUser } from '@/auth/currentUser';
import { isSignedIn } from '@/auth/session';
import { openAppSettings } from '@/platform/appSettings';
import { crashReporter } from '@/platform/crashReporter';
import { checkPushPermission, registerForPush, requestPushPermission } from '@/platform/push';
import { tellFailure } from '@/store/tellFailure';
import { savePreferences } from './savePreferences';
import { saveToken } from './saveToken';

/**
 * Gets this device its notifications. Resolves to whether it does, which the person may have refused, and rejects when
 * the services did not keep the choice. `chosen` is asked as late as possible: the system's question may stay open long.
 */
export function useEnableNotifications(chosen: () => NotificationPreference[]) {
  const claimReward = useCheckNotificElegibility();

  return async (): Promise<boolean> => {
    const { uid, token: last } = currentUser();
    if (!(await isAllowed())) return false;
    const token = await getToken();
    if (!token || !isSignedIn(uid)) return false;

    const pref = chosen();
    await saveToken(uid, token);
    if (!isSignedIn(uid)) return false;
    if (!last) trackEvent(mixpanel_events.notific_permission_granted);
    if (currentUser().brv) claimReward();

    await savePreferences(pref, token);
    trackEvent(mixpanel_events.notific_permission, Object.fromEntries(pref.map((id) => [id, true])));
    return true;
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
