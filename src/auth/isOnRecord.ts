import { readAgain } from '@/api/cachedReply';
import type { UserRecord } from '@/api/main/account';
import { generalApi } from '@/api/main/generalApi';
import { hasChange } from '@/api/savedEdits';

/** Whether the services have this of the person, for whoever got no answer when he sent it. */
export const isOnRecord = async (change: Partial<UserRecord>): Promise<boolean> =>
  hasChange(await readAgain(generalApi.endpoints.getUserInfo, undefined), change);
