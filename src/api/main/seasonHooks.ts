/*
 * Wraps the endpoints for seasons, teams, lineups, matches and expected lineups in hooks. The
 * first group returns functions that send a change or a request on call; the second subscribes to
 * cached queries. Some reads are reshaped into objects by an id, the others keep the shape of the
 * reply. How a change reaches the cached reads is settled in the endpoint tables, by patches or
 * tags, so a component needs no refetch of its own for those.
 */
import type { QueryOptions } from '../dataHooks';
import { useGetData, useUpdateData } from './generalApi';
import { type MainArgument, methodsName } from './methodsMap';

export const useCreateSeason = () => useUpdateData(methodsName.CREATE_SEASON);
export const useUpdateSeason = () => useUpdateData(methodsName.UPDATE_SEASON);
export const useDeleteSeason = () => useUpdateData(methodsName.DELETE_SEASON);
/**
 * Sends a request on call and not on render, since its endpoint is declared as a mutation.
 */
export const useLegaBaseInfo = () => useUpdateData(methodsName.GET_LEGA_BASE_INFO);
export const useImportLeague = () => useUpdateData(methodsName.IMPORT_LEAGUE);
export const useResyncSeason = () => useUpdateData(methodsName.RESYNC_SEASON);
/**
 * The argument needs the `season_id` beside the team: it tells which cached list of teams receives
 * the new one.
 */
export const useCreateSeasonTeam = () => useUpdateData(methodsName.CREATE_SEASON_TEAM);
export const useUpdateSeasonTeam = () => useUpdateData(methodsName.UPDATE_SEASON_TEAM);
export const useDeleteSeasonTeam = () => useUpdateData(methodsName.DELETE_SEASON_TEAM);
/**
 * This change is not patched into the cache; it shows once the queries tagged `SeasonsTeams` have
 * been fetched again.
 */
export const useUpdateSeasonTeamPlayer = () => useUpdateData(methodsName.UPDATE_SEASON_TEAM_PLAYER);
/**
 * `season_id` and `match_day` select the cached list, `lineup_id` the row in it, so a lineup has
 * to carry all three.
 */
export const useUpdateLineup = () => useUpdateData(methodsName.UPDATE_LINEUP);
export const useUpdateMatch = () => useUpdateData(methodsName.UPDATE_MATCH);
export const useUpdateDeployabilityValue = () => useUpdateData(methodsName.UPDATE_DEPLOYABILITY_VALUE);
export const useUpdateExpectedLineups = () => useUpdateData(methodsName.UPDATE_EXPECTED_LINEUPS);
export const useDeleteExpectedLineups = () => useUpdateData(methodsName.DELETE_EXPECTED_LINEUPS);

/**
 * The query takes no argument; who wants to pass options gives `undefined` first.
 */
export const useGetSeasons = (args?: MainArgument<'getSeasons'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_SEASONS, args, [{ type: 'unwrap', key: 'season_id' }], options);

/**
 * The reply is the list of all teams in one season, although the endpoint's name is in the
 * singular.
 */
export const useGetSeasonTeams = (args: MainArgument<'getSeasonTeam'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_SEASON_TEAM, args, undefined, options);

/**
 * The rows are bare player ids, without a field to key them by.
 */
export const useGetSeasonTeamPlayers = (args: MainArgument<'getSeasonTeamPlayers'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_SEASON_TEAM_PLAYERS, args, undefined, options);

export const useGetSeasonPlayerByTeam = (options?: QueryOptions) =>
  useGetData(methodsName.GET_SEASON_PLAYER_BY_TEAM, undefined, undefined, options);

/**
 * Keyed by team, which leaves room for one lineup a team within the requested match day. The cache
 * itself keeps the list, whose rows are patched by `lineup_id`.
 */
export const useGetLineups = (args: MainArgument<'getLineups'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_LINEUPS, args, [{ type: 'unwrap', key: 'season_team_id' }], options);

export const useGetNextMatches = (args: MainArgument<'getNextMatches'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_NEXT_MATCHES, args, undefined, options);

export const useGetPlayedMatches = (args: MainArgument<'getPlayedMatches'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_PLAYED_MATCHES, args, undefined, options);

export const useGetAllMatches = (args: MainArgument<'getAllMatches'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_ALL_MATCHES, args, undefined, options);

export const useGetStandings = (args: MainArgument<'getStandings'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_STANDINGS, args, undefined, options);

/**
 * The first `undefined` stands for the argument that the query lacks, the second for no reshaping;
 * `options` comes only in fourth place.
 */
export const useGetReferees = (options?: QueryOptions) =>
  useGetData(methodsName.GET_REFEREES, undefined, undefined, options);

export const useGetCurrentDay = () => useGetData(methodsName.GET_CURRENT_GAME_DAY, undefined);

export const useGetMatchData = (args: MainArgument<'getMatchData'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_MATCH_DATA, args, undefined, options);

export const useGetProbabili = (args: MainArgument<'getProbabili'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_PROBABILI, args, undefined, options);

export const useGetDeployability = (args: MainArgument<'getDeployability'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_DEPLOYABILITY, args, [{ type: 'unwrap', key: 'player_id' }], options);

export const useGetIndexCreators = (options?: QueryOptions) =>
  useGetData(methodsName.GET_INDEX_CREATORS, undefined, undefined, options);

export const useGetExpectedLineupsToUpdate = (options?: QueryOptions) =>
  useGetData(methodsName.GET_EXPECTED_LINEUPS_TO_UPDATE, undefined, undefined, options);
