import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import type { NotificationPreference } from '@/api/main/account';
import { generalApi } from '@/api/main/generalApi';
import { store } from '@/store/store';

const { getNotificationPref, saveNotificationPref } = generalApi.endpoints;

/** `token` is the device's. Rejects when the services have not kept the choice. */
export async function savePreferences(pref: NotificationPreference[], token: string): Promise<void> {
  const request = store.dispatch(saveNotificationPref.initiate({ pref, token }, { track: false }));
  await carriedOut(request.unwrap(), async () => {
    const saved = await readAgain(getNotificationPref, undefined);
    return saved.length === pref.length && pref.every((id) => saved.includes(id));
  });
}
