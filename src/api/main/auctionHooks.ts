import type { QueryOptions } from '../dataHooks';
import { useGetData, useUpdateData } from './generalApi';
import { type MainArgument, methodsName } from './methodsMap';

export const useAddFantaleague = () => useUpdateData(methodsName.ADD_FANTALEAGUE);
export const useUpdateFantaleague = () => useUpdateData(methodsName.UPDATE_FANTALEAGUE);
export const useJoinFantateam = () => useUpdateData(methodsName.JOIN_FANTATEAM);
export const useUnjoinFantaleague = () => useUpdateData(methodsName.UNJOIN_FANTATEAM);
export const useAddFantaTeams = () => useUpdateData(methodsName.ADD_FANTA_TEAMS);
export const useDeleteFantaTeams = () => useUpdateData(methodsName.DELETE_FANTA_TEAMS);
export const useKickPlayer = () => useUpdateData(methodsName.KICK_PLAYER);
export const useRefetchFantaleague = () => useUpdateData(methodsName.REFETCH_FANTALEAGUES);
export const useAddPurchase = () => useUpdateData(methodsName.ADD_PURCHASE);
export const useDeletePurchase = () => useUpdateData(methodsName.DELETE_PURCHASE);
export const useGetPurchaseExcel = () => useUpdateData(methodsName.DOWNLOAD_EXCEL);
export const useSetAstaLive = () => useUpdateData(methodsName.SET_ASTA_LIVE);
export const useCreateLeague = () => useUpdateData(methodsName.CREATE_LEAGUE);
export const useUpdateLeague = () => useUpdateData(methodsName.UPDATE_LEAGUE);
export const useJoinFindFantaLeague = () => useUpdateData(methodsName.JOIN_FIND_FANTA_LEAGUE);
export const useConfirmLeague = () => useUpdateData(methodsName.CONFIRM_LEAGUE);
export const useRemoveUserFromLeague = () => useUpdateData(methodsName.REMOVE_USER_FROM_LEAGUE);
export const useUpdateUserReview = () => useUpdateData(methodsName.UPDATE_USER_REVIEW);

export const useGetFantaLeaguesFilterByFantaleague = (options?: QueryOptions) =>
  useGetData(methodsName.GET_FANTA_LEAGUES, undefined, [{ type: 'unwrap', key: 'fantaleague_id' }], options);

export const useGetFantaLeagues = () => useGetData(methodsName.GET_FANTA_LEAGUES, undefined);

export const useGetCurrentFantaleague = (args: MainArgument<'getFantaleague'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_FANTALEAGUE, args, undefined, options);

export const useGetFantaleagueByInvitation = (
  args: MainArgument<'getFantaleagueByInvitation'>,
  options?: QueryOptions,
) => useGetData(methodsName.GET_FANTALEAGUE_BY_INVITATION, args, undefined, options);

export const useGetInvitationLink = (args: MainArgument<'getInvitationLink'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_INVITATION_LINK, args, undefined, options);

export const useGetSoundBoardAudios = () => useGetData(methodsName.GET_SOUNDBOARD_AUDIOS, undefined);

export const useGetLiveFantaleagues = (args?: MainArgument<'getLiveFantaleagues'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_LIVE_FANTALEAGUES, args, undefined, options);

export const useGetLiveFantaleaguesCount = (
  args?: MainArgument<'getLiveFantaleaguesCount'>,
  options?: QueryOptions,
) => useGetData(methodsName.GET_LIVE_FANTALEAGUES_COUNT, args, undefined, options);

export const useGetFindFantaLeagues = (args: MainArgument<'getFindFantaLeagues'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_FIND_FANTA_LEAGUES, args, undefined, options);

export const useGetFindFantaLeague = (args: MainArgument<'getFindFantaLeague'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_FIND_FANTA_LEAGUE, args, undefined, options);

export const useGetMyLeagues = (options?: QueryOptions) =>
  useGetData(methodsName.GET_MY_LEAGUES, undefined, undefined, options);

export const useGetUserReviews = (args: MainArgument<'getUserReviews'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_USER_REVIEWS, args, undefined, options);
