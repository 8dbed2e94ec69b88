/*
 * Binds the endpoint names for training, scouting and packs to the shared query and mutation
 * hooks. What a mutation does to cached queries is set in the endpoint rows, not here.
 */
import type { QueryOptions } from '../dataHooks';
import { useGetGameData, useUpdateGameData } from './gameApi';
import { type GameArgument, gameMethodsName } from './gameMethodsMap';

/**
 * Invalidates no tag: its argument replaces the cached training session instead.
 */
export const useStartTraining = () => useUpdateGameData(gameMethodsName.START_TRAINING);
export const useEndTraining = () => useUpdateGameData(gameMethodsName.END_TRAINING);
export const useStartScouting = () => useUpdateGameData(gameMethodsName.START_SCOUTING);
export const useEndScouting = () => useUpdateGameData(gameMethodsName.END_SCOUTING);
export const useCheckedScouting = () => useUpdateGameData(gameMethodsName.CHECKED_SCOUTING);
/**
 * Takes the pack with the same id out of the cached packs, whose own tag is not invalidated.
 */
export const useOpenPack = () => useUpdateGameData(gameMethodsName.OPEN_PACK);
export const useCreatePack = () => useUpdateGameData(gameMethodsName.CREATE_PACK);

export const useGetBrvTraining = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_BRV_TRAINING, undefined, undefined, options);

export const useGetTrainedPlayers = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_TRAINED_PLAYERS, undefined, undefined, options);

/**
 * The endpoint's argument is void but still comes first, so options go second:
 * useGetBrvScouting(undefined, options).
 */
export const useGetBrvScouting = (args: GameArgument<'getBrvScouting'>, options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_BRV_SCOUTING, args, undefined, options);

export const useGetBRVPacks = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_BRV_PACKS, undefined, undefined, options);

/**
 * Here too the options come after a void argument.
 */
export const useGetUnlockedPlayers = (args: GameArgument<'getUnlockedPlayers'>, options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_UNLOCKED_PLAYERS, args, undefined, options);
