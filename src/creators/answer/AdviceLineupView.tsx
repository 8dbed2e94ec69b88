/*
 * Shows a roster as a table whose rows can be picked, with a spinner until both the season's
 * players and the probable line-ups are there. The parent holds the picks: a press works out the
 * new list and passes it to `setSelectedRows`.
 */
import { CircularProgress } from '@/components/MD';
import { CardTable } from '@/players/table/CardTable';
import type { ProbableLineups } from '@/store/records/seasons';
import { selectionColumn } from '../rules/columns';
import { getLineupPlayers } from '../rules/getLineupPlayers';
import { useCurrentPlayers } from './useCurrentPlayers';

interface AdviceLineupViewProps {
  players: readonly string[];
  /** The roster waits for them. */
  probabili?: ProbableLineups;
  isMantra?: boolean;
  selectedRows: readonly string[];
  /** Without it the picks can only be read. */
  setSelectedRows?: (players: string[]) => void;
}

/** A whole roster, of which a creator picks the players to field. */
export function AdviceLineupView({
  players,
  probabili,
  isMantra = false,
  selectedRows,
  setSelectedRows,
}: AdviceLineupViewProps) {
  const season = useCurrentPlayers();
  if (!season || !probabili) return <CircularProgress />;

  function press(player_id: string) {
    // A length that shrinks means the player was picked and is now taken out; otherwise he goes to
    // the end. From [a, b], pressing a gives [b], and pressing a again gives [b, a]. No limit is
    // applied here.
    const others = selectedRows.filter((id) => id !== player_id);
    setSelectedRows?.(others.length < selectedRows.length ? others : [...others, player_id]);
  }

  const { rows, columns } = getLineupPlayers(players, season, isMantra, probabili);
  return (
    <CardTable
      rows={rows}
      columns={[selectionColumn, ...columns]}
      skipOrder
      virtual={false}
      showHeader={false}
      selectableRows={setSelectedRows !== undefined}
      selectedRows={selectedRows}
      onRowClicked={({ player_id }) => press(player_id)}
      isMantra={isMantra}
      fullWidth
      isAnimatedTableContent
      minCellHeight={82}
    />
  );
}
