/*
 * Declares the endpoints for players: data versions, lists, statistics, heatmaps and star ratings.
 * `withPatches` takes two tables, the rows and the changes that a mutation makes to cached
 * queries. Saving a rating therefore alters the cached ratings directly, without a tag that would
 * fetch them again.
 */
import type { PlayerFileRecord } from '@/store/records/playerFile';
import type { PlayerWithStats, SeasonCode } from '@/store/records/players';
import { type AnyFields, rowsTagged, withPatches } from '../endpoint';
import { byKey, list, orEmpty, orNull, present, record } from '../replies';
import type { MainTag } from '../tags';

export const playerNames = {
  GET_PLAYERS_VERSION: 'getPlayersVersion',
  GET_PLAYERS_VERSIONS: 'getPlayersVersions',
  GET_EXTRA_PLAYER_STATS: 'getExtraPlayerStats',
  GET_PLAYERS: 'getPlayers',
  GET_PLAYERS_WITH_STATS: 'getPlayersWithStats',
  GET_PLAYER: 'getPlayer',
  GET_PLAYER_GAMES: 'getPlayerGames',
  GET_HEATMAP: 'getHeatmap',
  GET_ALL_STATS_FOR_SEASONS: 'getAllStatsForSeasons',
  GET_ALL_STATS_FOR_SEASONS_FOR_PLAYER: 'getAllStatsForSeasonsForPlayer',
  GET_PLAYERS_RATING: 'getPlayersRating',
  UPDATE_PLAYER_RATING: 'updatePlayerRating',
} as const;

/**
 * The reply's reader demands `players_version` alone. Either build limit may be missing without
 * the other, so each platform has to check its own.
 */
export interface PlayersVersion {
  /** Of the newest player file. */
  players_version: number;
  /** The lowest build that may still run; without one, any may. */
  min_ios_build?: number;
  min_android_build?: number;
}

interface LeagueSeason {
  /**
   * A code such as `s_25_26`; its last two digits give the key `serie_a_26` in
   * `PlayerFileVersions`.
   */
  season: SeasonCode;
  league: 'serie_a';
}

/** By "serie_a_" and the last two digits of the season's code. */
export type PlayerFileVersions = Record<`serie_a_${string}`, number>;

/** A player of an earlier season, whom the player file may lack. */
export interface PastPlayer extends PlayerWithStats {
  team?: string;
}

/**
 * The query may also answer null, which is not the same as a heatmap whose list of points is
 * empty.
 */
export interface Heatmap {
  /** `x` and `y` run from 0 to 100. */
  points: { x: number; y: number; count: number }[];
}

/**
 * Both a row of the cached list and the argument that changes it. Only the id is required, so one
 * rating can be sent alone: `{ player_id: 'p1', rating_mantra: 4 }` on a cached row with
 * `rating_classic: 3` leaves both values in it.
 */
export interface PlayerRating {
  player_id: string;
  /** Stars, 0 to 5. */
  rating_classic?: number;
  rating_mantra?: number;
  xfmv?: number;
}

const { query, mutation } = rowsTagged<MainTag>();

/**
 * `getPlayersRating` takes no argument and so has a single cache entry, which is why its patch
 * names no `params`. `update_or_add` finds the row by `player_id` and appends one for a player
 * without a rating so far. `getPlayersVersion` and `getExtraPlayerStats` only read, yet they are
 * mutations: they run when called, not when a component subscribes.
 */
export const playerEndpoints = withPatches(
  {
    [playerNames.GET_PLAYERS_VERSION]: mutation<{ version: string }, PlayersVersion>({
      url: '/players/version_new',
      reply: record({ players_version: present }),
    }),
    [playerNames.GET_PLAYERS_VERSIONS]: query<LeagueSeason, PlayerFileVersions>({
      url: '/players/versions',
      reply: byKey,
    }),
    [playerNames.GET_EXTRA_PLAYER_STATS]: mutation<LeagueSeason, PlayerFileRecord[]>({
      url: '/missing-players',
      method: 'GET',
      reply: list,
    }),
    [playerNames.GET_PLAYERS]: query<{ last_active_year: number }, PastPlayer[]>({
      url: 'players',
      reply: list,
    }),
    [playerNames.GET_PLAYERS_WITH_STATS]: query<void, PlayerWithStats[]>({
      url: 'players/stats',
      reply: list,
    }),
    [playerNames.GET_PLAYER]: query<AnyFields>({ url: '/player', method: 'GET' }),
    [playerNames.GET_PLAYER_GAMES]: query<AnyFields, { day: number }[]>({
      url: 'players/games',
      reply: list,
    }),
    [playerNames.GET_HEATMAP]: query<{ season: SeasonCode; player_id: string }, Heatmap | null>({
      url: '/player/heatmap',
      reply: orNull(record({ points: orEmpty(list) })),
    }),
    [playerNames.GET_ALL_STATS_FOR_SEASONS]: query({ url: '/players/get-season-info-cached-24' }),
    [playerNames.GET_ALL_STATS_FOR_SEASONS_FOR_PLAYER]: query({ url: '/player/get-season-info' }),
    [playerNames.GET_PLAYERS_RATING]: query<void, PlayerRating[]>({ url: 'player/ratings', reply: list }),
    [playerNames.UPDATE_PLAYER_RATING]: mutation<PlayerRating>({ url: 'player/update-rating' }),
  },
  {
    [playerNames.UPDATE_PLAYER_RATING]: [
      { function: playerNames.GET_PLAYERS_RATING, type: 'update_or_add', findKeys: ['player_id'] },
    ],
  },
);
