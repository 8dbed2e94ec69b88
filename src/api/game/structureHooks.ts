/*
 * Binds the endpoints for structures, medals, rewards and badges to the shared game hooks. Actions
 * return a trigger; the lists they affect follow through tags and patches set in structures.ts.
 */
import type { QueryOptions } from '../dataHooks';
import { useGetGameData, useUpdateGameData } from './gameApi';
import { type GameArgument, gameMethodsName } from './gameMethodsMap';

export const useSelectStructure = () => useUpdateGameData(gameMethodsName.SELECT_STRUCTURE);
/**
 * A purchase that is not refused refetches levels, credits, the manager's info and matches.
 */
export const useBuyStructure = () => useUpdateGameData(gameMethodsName.BUY_STRUCTURE);
/**
 * The opened reward is taken out of the cached `getRewards` list by its `reward_id`; badges and
 * structures are fetched again.
 */
export const useOpenReward = () => useUpdateGameData(gameMethodsName.OPEN_REWARD);
export const useCheckNotificElegibility = () => useUpdateGameData(gameMethodsName.CHECK_NOTIFIC_ELIGIBILITY);

export const useGetAchievements = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_ACHIEVEMENTS, undefined, undefined, options);

export const useGetMedals = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_MEDALS, undefined, undefined, options);

export const useGetPurchasesByCategory = (
  args: GameArgument<'getPurchasesByCategory'>,
  options?: QueryOptions,
) => useGetGameData(gameMethodsName.GET_PURCHASES_BY_CATEGORY, args, undefined, options);

export const useGetRewards = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_REWARDS, undefined, undefined, options);

export const useGetUnlockedBadge = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_UNLOCKED_BADGES, undefined, undefined, options);
