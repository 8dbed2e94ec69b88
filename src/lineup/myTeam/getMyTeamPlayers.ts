import type { NextMatches } from '@/api/main/calendar';
import { translation } from '@/i18n';
import { startCase } from '@/i18n/startCase';
import { getComparator } from '@/plain/rows';
import { rolesMapFlat } from '@/players/roles/roles';
import { gameValueColumns } from '@/players/table/gameValueColumns';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { TableColumn } from '@/players/table/TableColumn';
import type { BRVRosterEntry } from '@/store/records/game';
import type { PlayerWithStats } from '@/store/records/players';

type ByPlayer<Value> = Readonly<Record<string, Value | undefined>>;

/** Somebody whom a manager has bought, at his present price. */
interface OwnedPlayerRow extends PlayerTableRow {
  actual_fvm?: number;
  /** What the manager would gain. */
  dif_fvm?: number;
}

/** A manager's roster in the game: goalkeepers first, and in each role the dearest. */
export function getMyTeamPlayers(
  team: readonly BRVRosterEntry[],
  players: ByPlayer<PlayerWithStats>,
  prices: ByPlayer<{ price: number }>,
  nextMatches: Pick<NextMatches, 'day'> | undefined,
): { columns: TableColumn[]; rows: OwnedPlayerRow[] } {
  function rowOf(entry: BRVRosterEntry): OwnedPlayerRow {
    const { player_id, start_price = 0, price_discount = 0 } = entry;
    const player: Partial<PlayerWithStats> = players[player_id] ?? nobody;
    const price = prices[player_id]?.price;
    return {
      ...player,
      ...entry,
      actual_fvm: price,
      dif_fvm: price === undefined ? undefined : price - start_price - price_discount,
    } as OwnedPlayerRow;
  }

  const byPrice = getComparator('desc', 'actual_fvm');
  const rows = team.map(rowOf);
  return {
    columns: columnsBefore(nextMatches?.day),
    rows: rows.sort((one, other) => placeOf(one) - placeOf(other) || byPrice(one, other)),
  };
}

/** A bought player keeps his row when no list knows him any more; it has no role. */
const nobody = { name: '-', mantra_roles: [], team_name_short: '' };

function placeOf({ role }: PlayerTableRow): number {
  const place = rolesMapFlat.indexOf(role);
  return place < 0 ? rolesMapFlat.length : place;
}

const columnsBefore = (matchDay: number | undefined): TableColumn[] => [
  { accessor: 'face', Header: '', cellProps: { align: 'left' } },
  {
    accessor: 'name_with_team',
    id: 'name',
    Header: startCase(translation.t('player_name_cardtable_title')),
    cellProps: { align: 'left', fullWidth: true },
    handleClick: (row) => {
      if (row.team_name_short) openPlayerSheet(row);
    },
  },
  ...gameValueColumns(matchDay),
];
