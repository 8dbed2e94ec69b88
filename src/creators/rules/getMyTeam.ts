/*
 * Looks up the players of a season team, sorts them and returns them as a table whose first column
 * is for selecting.
 */
import { unwrap } from '@/plain/rows';
import { inRosterOrder } from '@/players/list/inRosterOrder';
import type { PlayerTable } from '@/players/table/TableColumn';
import type { PlayerWithStats } from '@/store/records/players';
import type { SeasonTeam } from '@/store/records/seasons';
import { clubColumn, nameColumn, roleColumn, selectionColumn } from './columns';

/** The asker's own roster to choose from, by role and name. */
export function getMyTeam(
  isMantra: boolean,
  players: readonly PlayerWithStats[],
  { season_team_players }: Pick<SeasonTeam, 'season_team_players'>,
): PlayerTable {
  const playersById = unwrap(players, 'player_id');
  // The empty array makes flatMap drop an id that is not among the players, so no row is
  // undefined.
  const roster = season_team_players.flatMap(({ player_id }) => playersById[player_id] ?? []);
  return {
    rows: inRosterOrder(roster, isMantra),
    columns: [selectionColumn, roleColumn(isMantra), clubColumn, nameColumn(130)],
  };
}
