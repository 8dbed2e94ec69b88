/*
 * Binds the ranking endpoints to the shared read hook; nothing here changes data. The current
 * stage is read without an argument, an earlier one by a match day. Of these queries only the full
 * ranking carries a tag, so the others are not refetched by a mutation's tags.
 */
import type { QueryOptions } from '../dataHooks';
import { useGetGameData } from './gameApi';
import { type GameArgument, gameMethodsName } from './gameMethodsMap';

export const useGetBRVRanking = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_BRV_RANKING, undefined, undefined, options);

export const useGetBRVRankingPreview = () =>
  useGetGameData(gameMethodsName.GET_BRV_RANKING_PREVIEW, undefined);

export const useGetBRVLeaderboard = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_BRV_LEADERBOARD, undefined, undefined, options);

/**
 * Any match day of the wanted stage will do as `day`. The result is null when there is no
 * standing.
 */
export const useGetBRVPrevLeaderboard = (
  args: GameArgument<'getBrvPrevLeaderboard'>,
  options?: QueryOptions,
) => useGetGameData(gameMethodsName.GET_BRV_PREV_LEADERBOARD, args, undefined, options);

export const useGetBRVDivisionCalendar = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_BRV_DIVISION_CALENDAR, undefined, undefined, options);

export const useGetBRVPrevDivisionCalendar = (
  args: GameArgument<'getBrvPrevDivisionCalendar'>,
  options?: QueryOptions,
) => useGetGameData(gameMethodsName.GET_BRV_PREV_DIVISION_CALENDAR, args, undefined, options);

/**
 * Yields rows, and an empty list where there are none, unlike the leaderboard, which is a single
 * record or null.
 */
export const useGetBRVDivisionRanking = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_BRV_DIVISION_RANKING, undefined, undefined, options);

export const useGetBRVPrevDivisionRanking = (
  args: GameArgument<'getBrvPrevDivisionRanking'>,
  options?: QueryOptions,
) => useGetGameData(gameMethodsName.GET_BRV_PREV_DIVISION_RANKING, args, undefined, options);

/**
 * Takes the `user_id` of any manager and gives null when none is found.
 */
export const useGetBRVUser = (args: GameArgument<'getBrvUser'>) =>
  useGetGameData(gameMethodsName.GET_BRV_USER, args);
