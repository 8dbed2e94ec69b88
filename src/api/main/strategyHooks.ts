/*
 * Binds method names for strategies, player strategies, overrides, simulations and the guida to
 * the two general hooks, so that a component calls a named hook. Writing goes through
 * useUpdateData; reading goes through useGetData with arguments, steps such as sort or unwrap, and
 * the caller's options. Where a refresh age of 60 seconds is preset, it is spread before those
 * options, so a caller can override it. useGetStrategies alone also looks at the store and may
 * hold back what was loaded.
 */
import { QueryStatus } from '@reduxjs/toolkit/query';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';
import type { QueryOptions } from '../dataHooks';
import { useGetData, useUpdateData } from './generalApi';
import { type MainArgument, methodsName } from './methodsMap';

export const useAddStrategy = () => useUpdateData(methodsName.ADD_STRATEGY);
export const useUpdateStrategy = () => useUpdateData(methodsName.UPDATE_STRATEGY);
export const useUpdateStrategyAnGetPlayerStrategy = () =>
  useUpdateData(methodsName.UPDATE_STRATEGY_AND_GET_PLAYER_STRATEGY);
export const useDeleteStrategy = () => useUpdateData(methodsName.DELETE_STRATEGY);
export const useUnarchiveStrategy = () => useUpdateData(methodsName.UNARCHIVE_STRATEGY);
export const useDeleteFascia = () => useUpdateData(methodsName.DELETE_FASCIA);
export const useUpdatePlayerStrategy = () => useUpdateData(methodsName.UPDATE_PLAYER_STRATEGY);
export const useUpdatePlayerOverrides = () => useUpdateData(methodsName.UPDATE_PLAYER_OVERRIDE);
export const useUpdateSimulation = () => useUpdateData(methodsName.UPDATE_SIMULATION);

/**
 * Passes on the result of useGetData with one exception: an empty list becomes undefined and
 * pending as long as the store has no current user. Data, status and refetch keep their places, so
 * callers destructure both results alike.
 */
export function useGetStrategies(options?: QueryOptions) {
  const load = useGetData(
    methodsName.GET_STRATEGIES,
    undefined,
    [{ type: 'sort', keys: ['last_update', 'created_at'] }],
    options,
  );
  const isKnown = useAppSelector((state) => selectCurrentUser(state) !== null);
  const [strategies, , refetch] = load;
  // A newcomer gets his first one while his sign-in is being completed: until then nobody knows that he has none.
  if (strategies?.length === 0 && !isKnown) return [undefined, QueryStatus.pending, refetch] as const;
  // An empty list gets through here once the user is known; undefined and lists with members get
  // through at any time.
  return load;
}

export const useGetPublicStrategies = () => useGetData(methodsName.GET_PUBLIC_STRATEGIES, undefined);

export const useGetPublicStrategiesFilterByStrategy = () =>
  useGetData(methodsName.GET_PUBLIC_STRATEGIES, undefined, [{ type: 'unwrap', key: 'strategy_id' }]);

/** What is kept for a day may have been changed on another phone. In seconds. */
const whenOld = { refetchOnMountOrArgChange: 60 };

/**
 * With the preset of 60, a mount makes do with data 45 seconds old and asks again for data 90
 * seconds old.
 */
export const useGetAllPlayerStrategy = (
  args: MainArgument<'getAllPlayerStrategyByRole'>,
  options?: QueryOptions,
) =>
  useGetData(methodsName.GET_ALL_PLAYER_STRATEGY_BY_ROLE, args, [{ type: 'unwrap', key: 'player_id' }], {
    ...whenOld,
    ...options,
  });

export const useGetPlayerStrategyFilterByPlayer = (
  args: MainArgument<'getAllPlayerStrategy'>,
  options?: QueryOptions,
) =>
  useGetData(methodsName.GET_ALL_PLAYER_STRATEGY, args, [{ type: 'unwrap', key: 'player_id' }], {
    ...whenOld,
    ...options,
  });

export const useGetPlayerOverrides = (args: MainArgument<'getPlayerOverride'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_PLAYER_OVERRIDE, args, [{ type: 'unwrap', key: 'player_id' }], {
    ...whenOld,
    ...options,
  });

export const useGetSimulation = (args: MainArgument<'getSimulation'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_SIMULATION, args, undefined, { ...whenOld, ...options });

/**
 * No refresh age is preset here: the caller's options go on as they are.
 */
export const useGetGuida = (args: MainArgument<'getGuida'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_GUIDA, args, undefined, options);
