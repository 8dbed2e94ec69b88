import * as Notifications from 'expo-notifications';
import { createTurns } from './turns';

/** What a notification tells the app when somebody opens it. */
export interface NotificationPayload {
  /** "navigate" leads to a screen. */
  type?: string;
  /** That screen's registered name. */
  where?: string;
  text?: string;
}

/** "askable": the system has not been told yet and will ask the person. */
export type PushPermission = 'granted' | 'askable' | 'blocked';

/** Whether this device can get notifications at all. */
export const canGetPush = true;

// Without this the system drops whatever arrives while the app is in front.
Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: false,
  }),
});

function permissionOf({ granted, canAskAgain }: Notifications.NotificationPermissionsStatus): PushPermission {
  if (granted) return 'granted';
  return canAskAgain ? 'askable' : 'blocked';
}

export async function checkPushPermission(): Promise<PushPermission> {
  return permissionOf(await Notifications.getPermissionsAsync());
}

export async function requestPushPermission(): Promise<PushPermission> {
  return permissionOf(await Notifications.requestPermissionsAsync());
}

/** Whoever signs in right after somebody else has left must not lose his registration to the other's end. */
const inTurn = createTurns();

/** The device's token with the push service. Rejects when that cannot be reached. */
export function registerForPush(): Promise<string> {
  return inTurn('registration', async () => (await Notifications.getDevicePushTokenAsync()).data);
}

/** No more notifications reach this device, and those that it still lists go. Rejects as `registerForPush` does. */
export async function unregisterFromPush(): Promise<void> {
  await Promise.all([
    inTurn('registration', Notifications.unregisterForNotificationsAsync),
    Notifications.dismissAllNotificationsAsync(),
  ]);
}

function payloadOf({ notification }: Notifications.NotificationResponse): NotificationPayload {
  const { content, trigger } = notification.request;
  // iOS fills `data` only for notifications that came through Expo's own service.
  const direct = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return { ...direct, ...content.data };
}

/** The notification that was opened before anybody listened, if one was. Each is given once. */
export function takeLaunchNotification(): NotificationPayload | undefined {
  const response = Notifications.getLastNotificationResponse();
  if (!response) return undefined;
  Notifications.clearLastNotificationResponse();
  return payloadOf(response);
}

/** Calls back for every notification that is opened while the app runs. The result stops it. */
export function onNotificationOpened(callback: (payload: NotificationPayload) => void): () => void {
  const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
    callback(payloadOf(response));
    Notifications.clearLastNotificationResponse();
  });
  return () => subscription.remove();
}
