import { useRespondFriendRequest } from '@/api/game/hooks';
import { useAppDispatch } from '@/store/hooks';
import type { Friendship, FriendshipStatus } from '@/store/records/game';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { problemOf } from '../../shared/problemOf';
import { isListed } from './isListed';

export type Answer = Exclude<FriendshipStatus, 'pending'>;

/** Accepts or ends a friendship. The list shows it at once, and a message if it comes to nothing. */
export function useAnswer() {
  const dispatch = useAppDispatch();
  const respond = useRespondFriendRequest();
  return async ({ friendship_id, user_one, user_two }: Friendship, status: Answer) => {
    if (!friendship_id) return;
    const message = await problemOf(respond({ friendship_id, user_one, user_two, status }).unwrap());
    if (!message || (await isListed((one) => one.friendship_id === friendship_id && one.status === status)))
      return;
    dispatch(setShowSnackbar({ message, failed: true }));
  };
}
