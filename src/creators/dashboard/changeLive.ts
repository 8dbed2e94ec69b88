import { readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import { currentUser } from '@/auth/currentUser';
import type { Expert } from '@/store/records/creators';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { store } from '@/store/store';

const { getCreator, updateCreator } = generalApi.endpoints;

interface LiveState {
  is_live: 'live' | null;
  /** In ms; none takes the earlier one out of the creator's own record. */
  last_live_time: number | undefined;
}

export const goLive = (creator: Expert) => change(creator, { is_live: 'live', last_live_time: Date.now() });
export const endLive = (creator: Expert) => change(creator, { is_live: null, last_live_time: undefined });

/** Settles when the outcome is known, whatever it is. */
async function change({ expert_id }: Expert, state: LiveState): Promise<void> {
  const owner_id = currentUser().uid;
  const change = updateCreator.initiate({ owner_id, creator_id: expert_id, ...state }, { track: false });
  const { error } = await store.dispatch(change);
  if (!error) return;
  // The reply may have been lost after everybody could see the change.
  const creator = await readAgain(getCreator, { owner_id }).catch(() => undefined);
  if ((creator?.is_live ?? null) !== state.is_live) {
    store.dispatch(setShowSnackbar({ message: 'action_failed_text', failed: true }));
  }
}
