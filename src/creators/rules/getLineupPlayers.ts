import { unwrap } from '@/plain/rows';
import { inRosterOrder } from '@/players/list/inRosterOrder';
import { probableFields } from '@/players/list/probableStatus';
import type { PlayerTable } from '@/players/table/TableColumn';
import type { PlayerWithStats } from '@/store/records/players';
import type { ProbableLineups } from '@/store/records/seasons';
import { lineupColumns } from './columns';

/** A roster for a creator to judge, by role and name, with what the probable lineups say of each player. */
export function getLineupPlayers(
  playerIds: readonly string[],
  players: readonly PlayerWithStats[],
  isMantra: boolean,
  lineups: ProbableLineups | undefined,
): PlayerTable {
  const playersById = unwrap(players, 'player_id');
  const rows = playerIds.flatMap((player_id) => {
    const player = playersById[player_id];
    return player ? { ...player, ...probableFields(player, lineups) } : [];
  });
  return { rows: inRosterOrder(rows, isMantra), columns: lineupColumns(isMantra) };
}
