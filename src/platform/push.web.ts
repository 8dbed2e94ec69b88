import { settings } from '@/settings';
import { onDeviceEvent, playedByAddress } from './deviceEvents.web';
import { parseJson } from './json';
import type { NotificationPayload, PushPermission } from './push';

/** Without the sandbox a browser gets none: it must not take them from the person's phone. */
export const canGetPush = Boolean(settings.deviceEventsUrl);

/**
 * What the system answers about notifications, one after the other; the last answer stays:
 * `?permission=askable,blocked` is a person who refuses.
 */
const usual: PushPermission = canGetPush ? 'granted' : 'blocked';
const answers = (playedByAddress('permission') ?? usual).split(',') as PushPermission[];

async function nextAnswer(): Promise<PushPermission> {
  const [answer = 'granted'] = answers;
  if (answers.length > 1) answers.shift();
  return answer;
}

export const checkPushPermission = nextAnswer;
export const requestPushPermission = nextAnswer;

/** Nobody sends to this token: the sandbox hands notifications to every open page. */
export async function registerForPush(): Promise<string> {
  return 'browser';
}

export async function unregisterFromPush(): Promise<void> {}

/** As JSON in the page's address: `?notification={"type":"navigate","where":"Aste"}`. */
let launchNotification = playedByAddress('notification');

export function takeLaunchNotification(): NotificationPayload | undefined {
  const text = launchNotification;
  launchNotification = null;
  return text ? (parseJson(text) as NotificationPayload) : undefined;
}

export function onNotificationOpened(callback: (payload: NotificationPayload) => void): () => void {
  return onDeviceEvent('push', (payload) => callback(payload as NotificationPayload));
}
