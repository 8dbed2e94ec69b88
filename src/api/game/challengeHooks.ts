/*
 * Binds each challenge endpoint's name to the shared query or mutation hook, so that screens need
 * not know the names. Queries pass their options on as the fourth argument, and the endpoint's own
 * argument, if it has one, as the second.
 */
import type { QueryOptions } from '../dataHooks';
import { useGetGameData, useUpdateGameData } from './gameApi';
import { type GameArgument, gameMethodsName } from './gameMethodsMap';

export const useUpsertBrvConfirmation = () => useUpdateGameData(gameMethodsName.UPSERT_BRV_CONFIRMATION);
/**
 * The chosen option's type decides what else is refetched: "EXTRA_PACKS" adds the packs to the
 * choices, credits and info.
 */
export const useUpdateChoice = () => useUpdateGameData(gameMethodsName.UPDATE_CHOICE);
export const useRedeemQuest = () => useUpdateGameData(gameMethodsName.REDEEM_QUEST);
export const useReplaceQuest = () => useUpdateGameData(gameMethodsName.REPLACE_QUEST);
export const useJoinRoom = () => useUpdateGameData(gameMethodsName.JOIN_ROOM);

export const useGetBrvConfirmationsQuery = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_BRV_CONFIRMATIONS, undefined, undefined, options);

export const useGetBrvChoiceUser = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_BRV_CHOICE_USER, undefined, undefined, options);

export const useGetQuests = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_USER_QUESTS, undefined, undefined, options);

export const useGetPrizeRooms = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_PRIZE_ROOMS, undefined, undefined, options);

/**
 * The key is "room_id" here but "roomId" when joining. The ranking carries no tag, so joining does
 * not invalidate it.
 */
export const useGetRoomRanking = (args: GameArgument<'getRoomRanking'>, options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_ROOM_RANKING, args, undefined, options);
