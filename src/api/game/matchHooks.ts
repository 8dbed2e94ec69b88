/*
 * Binds the match and event endpoints to the shared game hooks: two send an action, the others
 * read. Queries without an argument pass undefined in its place, because the options come fourth.
 */
import type { QueryOptions } from '../dataHooks';
import { useGetGameData, useUpdateGameData } from './gameApi';
import { type GameArgument, gameMethodsName } from './gameMethodsMap';

/**
 * Unless the server refuses, the matches and the accepted events are fetched again, also when the
 * reply was lost.
 */
export const useUpdateMatch = () => useUpdateGameData(gameMethodsName.UPDATE_MATCH);
export const useExtractCreator = () => useUpdateGameData(gameMethodsName.EXTRACT_CREATOR);

export const useGetCurrentDay = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_CURRENT_GAME_DAY, undefined, undefined, options);

export const useGetBRVMatches = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_BRV_MATCHES, undefined, undefined, options);

export const useGetBRVPreviousMatches = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_BRV_PREVIOUS_MATCHES, undefined, undefined, options);

/**
 * The literal in `GameArgument` must equal the endpoint's value in `matchNames`, not its
 * constant's name; it types `day` as a number or a text.
 */
export const useGetDayMatches = (args: GameArgument<'getDayMatches'>, options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_DAY_MATCHES, args, undefined, options);

export const useGetEvent = (args: GameArgument<'getEvent'>, options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_EVENT, args, undefined, options);

export const useGetUserEvents = (args: GameArgument<'getUserEvents'>, options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_USER_EVENTS, args, undefined, options);

export const useGetBRVCalendar = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_BRV_CALENDAR, undefined, undefined, options);
