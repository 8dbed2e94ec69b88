/*
 * Declares the endpoints for seasons with their teams, rosters and lineups, and merges in those of
 * the calendar. Changes reach the cached reads in two ways. Creating, deleting or importing a
 * season, a re-sync and a roster change invalidate tags, so the lists are fetched again. A
 * season's new name, edits of teams and a saved lineup are written into the cached lists by the
 * patches in the second table, which rely on the ids in the mutation's argument.
 */
import type { RuleSet } from '@/store/records/players';
import type { Season, SeasonLineup, SeasonTeam, SeasonTeamPlayer } from '@/store/records/seasons';
import { type AnyFields, rowsTagged, withPatches } from '../endpoint';
import { keyedOrListed, list, orEmpty, present, record } from '../replies';
import type { MainTag } from '../tags';
import { calendarEndpoints, calendarNames } from './calendar';

/**
 * Gives a team whose roster is missing an empty list, so that readers can loop over it. No field
 * is marked `present`, in keeping with the rule below that no team may be dropped.
 */
const seasonTeam = record<SeasonTeam>({ season_team_players: orEmpty(list) });

/**
 * Calendar names must differ from those above. Here a duplicate key would be won by the calendar,
 * which is spread last, but in the endpoint table by the season's row, since the calendar comes
 * first there.
 */
export const seasonNames = {
  GET_SEASONS: 'getSeasons',
  CREATE_SEASON: 'createSeason',
  UPDATE_SEASON: 'updateSeason',
  DELETE_SEASON: 'deleteSeason',
  GET_LEGA_BASE_INFO: 'getLegaBaseInfo',
  IMPORT_LEAGUE: 'importLeague',
  RESYNC_SEASON: 'resyncSeason',
  GET_SEASON_TEAM: 'getSeasonTeam',
  CREATE_SEASON_TEAM: 'createSeasonTeam',
  UPDATE_SEASON_TEAM: 'updateSeasonTeam',
  DELETE_SEASON_TEAM: 'deleteSeasonTeam',
  GET_SEASON_TEAM_PLAYERS: 'getSeasonTeamPlayers',
  UPDATE_SEASON_TEAM_PLAYER: 'updateSeasonTeamPlayer',
  GET_SEASON_PLAYER_BY_TEAM: 'getSeasonPlayerByTeam',
  GET_LINEUPS: 'getLineups',
  UPDATE_LINEUP: 'updateLineup',
  ...calendarNames,
} as const;

type SeasonKey = Pick<Season, 'season_id'>;
/**
 * Mostly joined with `SeasonKey`: the season selects the cached list of teams, this id the row in
 * it.
 */
type TeamKey = Pick<SeasonTeam, 'season_team_id'>;

/**
 * Only the `season_id` of the reply is checked. The new season enters the cached list through the
 * `Seasons` tag, not from this reply.
 */
interface NewSeason {
  name: string;
  type: RuleSet;
  fantateam_name: string;
  /** The ids of the players on the user's team. */
  players: string[];
}

/**
 * One endpoint serves three operations, told apart by `type`.
 */
interface RosterChange {
  type: 'create' | 'delete' | 'update';
  /**
   * Both ids are required whatever the operation; the rest is optional, so a deletion can do with
   * the ids alone.
   */
  seasonTeamPlayer: Pick<SeasonTeamPlayer, 'season_team_id' | 'player_id'> & Partial<SeasonTeamPlayer>;
}

/** One of the user's own teams. */
export interface TeamPlayerIds extends TeamKey {
  /**
   * Ids only, as in the reply of `getSeasonTeamPlayers`; the players' records have to come from
   * elsewhere.
   */
  players: string[];
}

const { query, mutation } = rowsTagged<MainTag>();

/**
 * In a patch, `params` names the fields that lead from the mutation's argument to the cached
 * entry, and `findKeys` those that find the row. A lineup saved for match day 24 thus changes the
 * list of its season for day 24 and leaves day 25 alone; an unknown `lineup_id` is appended. `add`
 * needs no `findKeys`, as it looks for no row. `getSeasonPlayerByTeam` carries two tags because
 * both a change of seasons and one of rosters can make it stale.
 */
export const seasonEndpoints = {
  ...calendarEndpoints,
  ...withPatches(
    {
      [seasonNames.GET_SEASONS]: query<void, Season[]>({
        url: '/seasons',
        reply: keyedOrListed,
        tags: ['Seasons'],
      }),
      [seasonNames.CREATE_SEASON]: mutation<NewSeason, Season>({
        url: '/season/create',
        reply: record({ season_id: present }),
        invalidatesTags: ['Seasons'],
      }),
      [seasonNames.UPDATE_SEASON]: mutation<SeasonKey & Pick<Season, 'name'>>({ url: '/season/update' }),
      [seasonNames.DELETE_SEASON]: mutation<SeasonKey>({
        url: '/season/delete',
        invalidatesTags: ['Seasons'],
      }),
      [seasonNames.GET_LEGA_BASE_INFO]: mutation<AnyFields>({ url: '/season/get-base-info-lega' }),
      [seasonNames.IMPORT_LEAGUE]: mutation<AnyFields>({
        url: '/season/import-league',
        invalidatesTags: ['Seasons'],
      }),
      [seasonNames.RESYNC_SEASON]: mutation<AnyFields>({
        url: '/season/re-sync',
        invalidatesTags: ['SeasonsTeams'],
      }),
      [seasonNames.GET_SEASON_TEAM]: query<SeasonKey, SeasonTeam[]>({
        url: '/season/teams',
        // No team is left out: a league without any is deleted.
        reply: (json) => list(json).map(seasonTeam),
        tags: ['SeasonsTeams'],
      }),
      [seasonNames.CREATE_SEASON_TEAM]: mutation<SeasonTeam & SeasonKey>({ url: '/season/team/create' }),
      [seasonNames.UPDATE_SEASON_TEAM]: mutation<SeasonKey & TeamKey & Partial<SeasonTeam>>({
        url: '/season/team/update',
      }),
      [seasonNames.DELETE_SEASON_TEAM]: mutation<SeasonKey & TeamKey>({ url: '/season/team/delete' }),
      /** The players' ids, for the team's owner and for creators whom he has asked about it. */
      [seasonNames.GET_SEASON_TEAM_PLAYERS]: query<TeamKey, string[]>({
        url: '/season/team/players',
        reply: list,
      }),
      [seasonNames.UPDATE_SEASON_TEAM_PLAYER]: mutation<RosterChange>({
        url: '/season/team-player/update',
        invalidatesTags: ['SeasonsTeams'],
      }),
      [seasonNames.GET_SEASON_PLAYER_BY_TEAM]: query<void, TeamPlayerIds[]>({
        url: '/season/players-by-team',
        reply: keyedOrListed,
        tags: ['Seasons', 'SeasonsTeams'],
      }),
      [seasonNames.GET_LINEUPS]: query<Pick<SeasonLineup, 'season_id' | 'match_day'>, SeasonLineup[]>({
        url: '/season/lineups',
        reply: list,
      }),
      [seasonNames.UPDATE_LINEUP]: mutation<SeasonLineup>({ url: '/season/lineup/update' }),
    },
    {
      [seasonNames.UPDATE_SEASON]: [
        { function: seasonNames.GET_SEASONS, type: 'update', findKeys: ['season_id'] },
      ],
      [seasonNames.CREATE_SEASON_TEAM]: [
        { function: seasonNames.GET_SEASON_TEAM, type: 'add', params: ['season_id'] },
      ],
      [seasonNames.UPDATE_SEASON_TEAM]: [
        {
          function: seasonNames.GET_SEASON_TEAM,
          type: 'update',
          findKeys: ['season_team_id'],
          params: ['season_id'],
        },
      ],
      [seasonNames.DELETE_SEASON_TEAM]: [
        {
          function: seasonNames.GET_SEASON_TEAM,
          type: 'delete',
          findKeys: ['season_team_id'],
          params: ['season_id'],
        },
      ],
      [seasonNames.UPDATE_LINEUP]: [
        {
          function: seasonNames.GET_LINEUPS,
          type: 'update_or_add',
          findKeys: ['lineup_id'],
          params: ['season_id', 'match_day'],
        },
      ],
    },
  ),
};
