/*
 * Joins the handlers for leagues, teams, squads and lineups into one table keyed by request path.
 * The outside leagues are spread in first, so an entry below with the same path would replace
 * theirs; at present no path is in both.
 */
import type { Routes } from '../../http/routes';
import { outsideLeagueRoutes } from './outsideLeagues';
import { createSeason, deleteSeason, listLineups, listSeasons, renameSeason, saveLineup } from './seasons';
import {
  changeRoster,
  createTeam,
  deleteTeam,
  listOwnPlayers,
  listTeamPlayers,
  listTeams,
  renameTeam,
} from './teams';

export const seasonsRoutes: Routes = {
  ...outsideLeagueRoutes,
  seasons: listSeasons,
  'season/create': createSeason,
  'season/update': renameSeason,
  'season/delete': deleteSeason,
  'season/teams': listTeams,
  'season/team/create': createTeam,
  'season/team/update': renameTeam,
  'season/team/delete': deleteTeam,
  'season/team/players': listTeamPlayers,
  'season/team-player/update': changeRoster,
  'season/players-by-team': listOwnPlayers,
  'season/lineups': listLineups,
  'season/lineup/update': saveLineup,
};
