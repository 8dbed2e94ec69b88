import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { generalApi } from '@/api/main/generalApi';
import { currentUser } from '@/auth/currentUser';
import { serverNow } from '@/platform/clock';
import type { Expert } from '@/store/records/creators';
import { store } from '@/store/store';
import { isExpertLive } from '../rules/isExpertLive';

const { getCreator, updateCreator } = generalApi.endpoints;

/** Tells everybody whether the creator is live. */
export async function changeLive({ expert_id }: Expert, isLive: boolean): Promise<void> {
  const owner_id = currentUser().uid;
  const change = {
    owner_id,
    creator_id: expert_id,
    is_live: isLive ? ('live' as const) : null,
    // Without one, the earlier one is taken out of the creator's own record.
    last_live_time: isLive ? serverNow() : undefined,
  };
  const request = store.dispatch(updateCreator.initiate(change, { track: false }));
  await carriedOut(
    request.unwrap(),
    async () => isExpertLive(await readAgain(getCreator, { owner_id }), serverNow()) === isLive,
  );
}
