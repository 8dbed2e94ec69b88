/*
 * Turns the two lists of player ids in a trade into table rows and adds the columns, the last of
 * which is for deleting. Ids without a known player are left out.
 */
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { TableColumn } from '@/players/table/TableColumn';
import type { AdviceData } from '@/store/records/creators';
import type { PlayerWithStats } from '@/store/records/players';
import { clubColumn, nameColumn, roleColumn } from './columns';

interface ExchangeTables {
  rows: [gives: PlayerTableRow[], gets: PlayerTableRow[]];
  columns: TableColumn[];
}

/** Both sides of a trade, each in the order in which its players were added. */
export function getExchangePlayers(
  isMantra: boolean,
  playersById: Readonly<Record<string, PlayerWithStats>>,
  { players = [] }: AdviceData,
): ExchangeTables {
  // A side may be one id or a list: "p1" and ["p1"] give the same rows, and a missing side gives
  // none.
  const sideOf = (ids: string | readonly string[] = []) =>
    [ids].flat().flatMap((player_id) => playersById[player_id] ?? []);
  return {
    rows: [sideOf(players[0]), sideOf(players[1])],
    columns: [roleColumn(isMantra), clubColumn, nameColumn(120), { accessor: 'delete' }],
  };
}
