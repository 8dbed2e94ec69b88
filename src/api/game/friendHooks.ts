/*
 * Binds the friend endpoints to the shared game hooks: four send an action, three read a list. The
 * effect on cached lists is set beside the endpoints in friends.ts, not here.
 */
import type { QueryOptions } from '../dataHooks';
import { useGetGameData, useUpdateGameData } from './gameApi';
import { type GameArgument, gameMethodsName } from './gameMethodsMap';

export const useCreateFriendRequest = () => useUpdateGameData(gameMethodsName.CREATE_FRIEND_REQ);
/**
 * The answer updates the row with the same `friendship_id` in the cached `getFriendships` list;
 * the list is fetched again only when the reply is refused, lost or `alreadyExists`.
 */
export const useRespondFriendRequest = () => useUpdateGameData(gameMethodsName.RESPOND_FRIEND_REQ);
export const useRequestFriendMatch = () => useUpdateGameData(gameMethodsName.REQUEST_FRIEND_MATCH);
export const useUpdateFriendMatch = () => useUpdateGameData(gameMethodsName.UPDATE_FRIEND_MATCH);

export const useGetFriendships = (args: GameArgument<'getFriendships'>, options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_FRIENDSHIPS, args, undefined, options);

export const useGetRecommendedFriends = (
  args: GameArgument<'getRecommendedFriends'>,
  options?: QueryOptions,
) => useGetGameData(gameMethodsName.GET_RECOMMENDED_FRIENDS, args, undefined, options);

export const useGetFriendlyMatchRequests = (
  args: GameArgument<'getFriendlyMatchRequests'>,
  options?: QueryOptions,
) => useGetGameData(gameMethodsName.GET_FRIENDLY_MATCH_REQUESTS, args, undefined, options);
