/*
 * Returns a function that sends an answer to a friendship and, through orTell, leaves a failure to
 * be reported. It does not return the promise, so callers cannot wait for the outcome.
 */
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { useRespondFriendRequest } from '@/api/game/hooks';
import { agreed } from '@/api/game/refusal';
import { orTell } from '@/components/MD';
import type { Friendship, FriendshipStatus } from '@/store/records/game';

export type Answer = Exclude<FriendshipStatus, 'pending'>;

/** Accepts or ends a friendship. The list shows it at once. */
export function useAnswer() {
  const respond = useRespondFriendRequest();
  return ({ friendship_id, user_one, user_two }: Friendship, status: Answer) => {
    // Without an id the record cannot be answered, and the call does nothing.
    if (!friendship_id) return;
    // The record's presence is not enough: it must also carry the status that was sent, as it may
    // be listed with its earlier one.
    const isDone = async () => {
      const friendships = await readAgain(gameApi.endpoints.getFriendships, undefined);
      return friendships.some((one) => one.friendship_id === friendship_id && one.status === status);
    };
    orTell(agreed(respond({ friendship_id, user_one, user_two, status }).unwrap(), isDone));
  };
}
