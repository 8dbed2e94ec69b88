import type { Friendship, FriendshipStatus, MatchSide } from '@/store/records/game';
import { rowsTagged, withPatches } from '../endpoint';
import { list, listOf, orEmpty, present, record } from '../replies';
import type { GameTag } from '../tags';
import { isRefused, unlessRefused } from './refusal';

export const friendNames = {
  GET_FRIENDSHIPS: 'getFriendships',
  GET_RECOMMENDED_FRIENDS: 'getRecommendedFriends',
  CREATE_FRIEND_REQ: 'createFriendReq',
  RESPOND_FRIEND_REQ: 'respondFriendReq',
  GET_FRIENDLY_MATCH_REQUESTS: 'getFriendlyMatchRequests',
  REQUEST_FRIEND_MATCH: 'requestFriendMatch',
  UPDATE_FRIEND_MATCH: 'updateFriendMatch',
} as const;

/** Somebody from the user's leagues. */
export interface SuggestedFriend {
  user_id: string;
  username: string | null;
  email?: string | null;
}

interface Addressee {
  user_two: string;
  user_two_name: string;
}

/** To somebody suggested, or in answer to the link that `user_two` has shared. */
type FriendRequest = Addressee & ({ user_one: string; status: 'pending' } | { invitation: 'link' });

type FriendAnswer = Required<Pick<Friendship, 'friendship_id' | 'user_one' | 'user_two'>> & {
  status: Exclude<FriendshipStatus, 'pending'>;
};

/** A challenge that the manager has sent or received. */
export interface FriendlyMatchRequest {
  user_request_id: string;
  user_receive_id: string;
  user_request_info?: MatchSide;
}

/** The user id of the friend. */
interface FriendKey {
  friend_id: string;
}

const { query, mutation } = rowsTagged<GameTag>();

/**
 * What was done stands in the cache already, but the credits that many friends bring, also where the reply was lost.
 * Anything else means that the phone does not know how things are.
 */
const friendsUnlessDone = (reply: { alreadyExists?: string } | undefined, error: unknown): GameTag[] =>
  error || isRefused(reply) || reply?.alreadyExists ? ['BRVInfo', 'Friends'] : ['BRVInfo'];

export const friendEndpoints = withPatches(
  {
    [friendNames.GET_FRIENDSHIPS]: query<void, Friendship[]>({
      url: '/get-friendships-new',
      reply: orEmpty(list),
      tags: ['Friends'],
    }),
    [friendNames.GET_RECOMMENDED_FRIENDS]: query<void, SuggestedFriend[]>({
      url: '/recommended-friends',
      reply: orEmpty(listOf(record({ user_id: present }))),
    }),
    /** `alreadyExists` says, for the person to read, that there was nothing left to do. */
    [friendNames.CREATE_FRIEND_REQ]: mutation<FriendRequest, { alreadyExists?: string }>({
      url: '/create-friend-request',
      invalidatesTags: friendsUnlessDone,
    }),
    [friendNames.RESPOND_FRIEND_REQ]: mutation<FriendAnswer>({
      url: '/respond-friend-request',
      invalidatesTags: friendsUnlessDone,
    }),
    [friendNames.GET_FRIENDLY_MATCH_REQUESTS]: query<void, FriendlyMatchRequest[]>({
      url: '/get-friendly-match-requests',
      reply: orEmpty(list),
      tags: ['FriendlyMatchReq'],
    }),
    [friendNames.REQUEST_FRIEND_MATCH]: mutation<FriendKey>({
      url: '/request-friend-match',
      invalidatesTags: ['FriendlyMatchReq'],
    }),
    /** Accepts the friend's challenge. */
    [friendNames.UPDATE_FRIEND_MATCH]: mutation<FriendKey>({
      url: '/update-friend-match',
      invalidatesTags: unlessRefused('FriendlyMatchReq', 'BRVMatches'),
    }),
  },
  {
    [friendNames.CREATE_FRIEND_REQ]: [{ function: friendNames.GET_FRIENDSHIPS, type: 'add' }],
    [friendNames.RESPOND_FRIEND_REQ]: [
      { function: friendNames.GET_FRIENDSHIPS, type: 'update', findKeys: ['friendship_id'] },
    ],
  },
);
