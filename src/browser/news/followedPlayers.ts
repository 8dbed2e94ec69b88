import { getComparator, stableSort } from '@/plain/rows';
import type { PlayerTable } from '@/players/table/TableColumn';
import type { PlayerInterest } from '@/store/records/news';
import type { FindPlayer } from './useNewsPlayers';

/** The players whom the person follows, by name. */
export function getInboxFilterData(
  interests: readonly PlayerInterest[],
  findPlayer: FindPlayer,
): PlayerTable {
  const players = interests.flatMap(({ player_id, follow }) => (follow && findPlayer(player_id)) || []);
  return {
    columns: [
      { accessor: 'mantra_roles' },
      { accessor: 'name_with_team', cellProps: { fullWidth: true } },
      { accessor: 'delete' },
    ],
    rows: stableSort(players, getComparator('asc', 'name')),
  };
}
