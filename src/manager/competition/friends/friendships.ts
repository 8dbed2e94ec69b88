import type { FriendlyMatchRequest, SuggestedFriend } from '@/api/game/friends';
import type { Friendship } from '@/store/records/game';
import type { AuthUser } from '@/store/slices/auth';
import { badgeOf, type TeamBadge } from '../../shared/badgeOf';

type User = Pick<AuthUser, 'uid' | 'email' | 'username'>;

export interface Friend {
  user_id: string;
  /** Empty for somebody of whom nobody knows a name. */
  name: string;
  /** What stands before the "@" of his address; empty without one. */
  handle: string;
  badge?: TeamBadge;
}

export const handleOf = (email?: string | null) => /^[^@]+(?=@)/.exec(email ?? '')?.[0] ?? '';

const isAsker = ({ user_one }: Friendship, { uid }: User) => user_one === uid;

/** The other side of the friendship, as the user sees him. */
export function friendIn(friendship: Friendship, user: User): Friend {
  const { user_one, user_two, user_one_info, user_two_info, user_two_name = '' } = friendship;
  const asked = isAsker(friendship, user);
  const info = asked ? user_two_info : user_one_info;
  const badge = badgeOf(info?.userItems);
  const handle = handleOf(info?.email);
  // The record's own name is that of the person who was asked, or who followed the link.
  const isOwnName = [user.username, user.email, handleOf(user.email)].includes(user_two_name);
  const recordName = isOwnName ? '' : user_two_name;
  const known = info?.username || '';
  // Whoever was asked may have changed his name since, and would find the old one here.
  const isKnownBetter = badge || !asked;
  return {
    user_id: asked ? user_two : user_one,
    name: (isKnownBetter ? known || recordName : recordName || known) || handle,
    handle,
    badge,
  };
}

/** What somebody has asked the user and he has not answered. */
export const receivedRequests = (friendships: readonly Friendship[] | undefined, { uid }: User) =>
  friendships?.filter(({ status, user_one }) => status === 'pending' && user_one !== uid);

export const acceptedFriendships = (friendships: readonly Friendship[] | undefined) =>
  friendships?.filter(({ status }) => status === 'accepted');

/** Whoever ends a friendship is named in its status. */
export const removedBy = (friendship: Friendship, user: User) =>
  isAsker(friendship, user) ? 'removed_from_one' : 'removed_from_two';

/** Those with whom nothing has been, not even a refusal. */
export function newAcquaintances(
  suggested: readonly SuggestedFriend[] = [],
  friendships?: readonly Friendship[],
): SuggestedFriend[] {
  if (!friendships) return [];
  const known = new Set(friendships.flatMap(({ user_one, user_two }) => [user_one, user_two]));
  return suggested.filter(({ user_id }) => !known.has(user_id));
}

/** Friends of whom the game knows enough to let them play. */
export const possibleOpponents = (friendships: readonly Friendship[] | undefined) =>
  acceptedFriendships(friendships)?.filter(
    ({ user_one_info, user_two_info }) => user_one_info && user_two_info,
  );

export const isChallenged = (requests: readonly FriendlyMatchRequest[] = [], user_id: string) =>
  requests.some(({ user_receive_id }) => user_receive_id === user_id);

/** Those who have sent these challenges, as far as they are friends. */
export const challengersAmong = (
  received: readonly FriendlyMatchRequest[],
  friendships: readonly Friendship[] | undefined = [],
  user: User,
): Friend[] =>
  received.flatMap(({ user_request_id, user_request_info }) => {
    const friendship = friendships.find(({ user_one, user_two }) =>
      [user_one, user_two].includes(user_request_id),
    );
    if (!friendship) return [];
    const friend = friendIn(friendship, user);
    return {
      ...friend,
      name: user_request_info?.username || friend.name,
      badge: badgeOf(user_request_info?.userItems) ?? friend.badge,
    };
  });
