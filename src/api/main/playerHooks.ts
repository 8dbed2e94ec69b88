/*
 * Wraps the player endpoints in hooks, so that a component passes arguments and never an
 * endpoint's name. Reads go through `useGetData`, which takes the name, the query's argument, an
 * optional list of reshaping steps and options; `useUpdateData` instead returns a function that
 * sends its argument when called.
 */
import type { QueryOptions } from '../dataHooks';
import { useGetData, useUpdateData } from './generalApi';
import { type MainArgument, methodsName } from './methodsMap';

/**
 * A read by name but declared as a mutation, as is the next one: nothing is fetched until the
 * returned function is called.
 */
export const useGetPlayerVersion = () => useUpdateData(methodsName.GET_PLAYERS_VERSION);
export const useGetExtraPlayerStats = () => useUpdateData(methodsName.GET_EXTRA_PLAYER_STATS);
export const useUpdateRating = () => useUpdateData(methodsName.UPDATE_PLAYER_RATING);

export const useGetPlayerVersions = (args: MainArgument<'getPlayersVersions'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_PLAYERS_VERSIONS, args, undefined, options);

/**
 * Callers get an object by `player_id` instead of a list, so one player is `[0]?.p1`.
 */
export const useGetPlayersByYear = (args: MainArgument<'getPlayers'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_PLAYERS, args, [{ type: 'unwrap', key: 'player_id' }], options);

export const useGetPlayersWithStats = () =>
  useGetData(methodsName.GET_PLAYERS_WITH_STATS, undefined, [{ type: 'unwrap', key: 'player_id' }]);

export const useGetPlayer = (args: MainArgument<'getPlayer'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_PLAYER, args, undefined, options);

export const useGetPlayerGames = (args: MainArgument<'getPlayerGames'>) =>
  useGetData(methodsName.GET_PLAYER_GAMES, args);

/**
 * Asks the same endpoint as `useGetPlayerGames`; only the shape differs, with games found by
 * `day`.
 */
export const useGetPlayerGamesFilterByDate = (args: MainArgument<'getPlayerGames'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_PLAYER_GAMES, args, [{ type: 'unwrap', key: 'day' }], options);

export const useGetHeatmap = (args: MainArgument<'getHeatmap'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_HEATMAP, args, undefined, options);

export const useGetAllStatsForSeasons = () => useGetData(methodsName.GET_ALL_STATS_FOR_SEASONS, undefined);

export const useGetAllStatsForSeasonsForPlayer = () =>
  useGetData(methodsName.GET_ALL_STATS_FOR_SEASONS_FOR_PLAYER, undefined);

export const useGetPlayersRating = (options?: QueryOptions) =>
  useGetData(methodsName.GET_PLAYERS_RATING, undefined, [{ type: 'unwrap', key: 'player_id' }], options);
