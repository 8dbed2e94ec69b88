import type { PlayerInterest } from '@/store/records/news';
import type { QueryOptions } from '../dataHooks';
import type { Steps } from '../transformData';
import { useGetLambdaData, useUpdateLambdaData } from './lambdaApi';
import { type LambdaArgument, lambdaMethodsName } from './lambdaMethodsMap';

type InterestSteps = Steps<PlayerInterest[]>;

export const useDeleteNews = () => useUpdateLambdaData(lambdaMethodsName.DELETE_NEWS);
export const useUpsertNews = () => useUpdateLambdaData(lambdaMethodsName.UPSERT_NEWS);
export const useFollowPlayer = () => useUpdateLambdaData(lambdaMethodsName.FOLLOW_PLAYER);
export const useUnFollowPlayer = () => useUpdateLambdaData(lambdaMethodsName.UNFOLLOW_PLAYER);
export const useTargetPlayer = () => useUpdateLambdaData(lambdaMethodsName.SET_PLAYER_TARGET);
export const useUnTargetPlayer = () => useUpdateLambdaData(lambdaMethodsName.SET_PLAYER_UNTARGET);
export const useSetReadNews = () => useUpdateLambdaData(lambdaMethodsName.SET_READ_NEWS);
export const useSetUnReadNews = () => useUpdateLambdaData(lambdaMethodsName.SET_UNREAD_NEWS);

export const useGetFilteredNews = (args: LambdaArgument<'getFilteredNews'>, options?: QueryOptions) =>
  useGetLambdaData(lambdaMethodsName.GET_FILTERED_NEWS, args, undefined, options);

export const useGetAllArchivedNews = (options?: QueryOptions) =>
  useGetLambdaData(lambdaMethodsName.GET_ALL_ARCHIVED_NEWS, undefined, undefined, options);

export const useGetNewsTags = (args: LambdaArgument<'getNewsTags'>) =>
  useGetLambdaData(lambdaMethodsName.GET_NEWS_TAGS, args);

export const useGetAllPlayerFollowed = <const Chosen extends InterestSteps = undefined>(
  options?: QueryOptions,
  steps?: Chosen,
) => useGetLambdaData(lambdaMethodsName.GET_ALL_PLAYER_FOLLOWED, undefined, steps, options);

export const useGetAllPlayerInterests = <const Chosen extends InterestSteps = undefined>(
  options?: QueryOptions,
  steps?: Chosen,
) => useGetLambdaData(lambdaMethodsName.GET_ALL_PLAYER_INTERESTS, undefined, steps, options);

export const useGetAllReadNews = (options?: QueryOptions) =>
  useGetLambdaData(lambdaMethodsName.GET_ALL_READ_NEWS, undefined, undefined, options);

export const useGetNewsPerPlayer = (options?: QueryOptions) =>
  useGetLambdaData(lambdaMethodsName.GET_NEWS_PER_PLAYER, undefined, undefined, options);

export const useGetNewsForPlayer = (args: LambdaArgument<'getNewsForPlayer'>, options?: QueryOptions) =>
  useGetLambdaData(lambdaMethodsName.GET_NEWS_FOR_PLAYER, args, undefined, options);
