import { generalApi } from '@/api/main/generalApi';
import { inTime } from '@/platform/inTime';
import { checkPushPermission, registerForPush, unregisterFromPush } from '@/platform/push';
import { selectCurrentUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { isOnRecord } from './isOnRecord';
import { isSignedIn } from './session';

/** In ms. */
const PATIENCE = 3000;

/** Ends the person's notifications on this device, also for the time when somebody else gets his own there. */
export async function giveUpNotifications(): Promise<void> {
  await inTime(clearToken(), PATIENCE).catch((error) =>
    console.log('The push token stays on record:', error),
  );
  unregisterFromPush().catch((error) => console.log('This device may still get notifications:', error));
}

/** iPhones keep their token: the next person would be sent what is meant for this one. */
async function clearToken() {
  const user = selectCurrentUser(store.getState());
  if (!user?.token || (await checkPushPermission()) !== 'granted') return;
  const token = await registerForPush();
  // Another device of his may get them by now.
  if (!(await isOnRecord({ token })) || !isSignedIn(user.uid)) return;
  const request = generalApi.endpoints.updateUser.initiate({ token: null }, { track: false });
  await store.dispatch(request).unwrap();
}
