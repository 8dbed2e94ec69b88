import { ScrollView } from 'react-native';
import { rgba, spacingOf, View } from '@/components/MD';
import type { PlayerTable } from '@/players/table/TableColumn';
import { TableRow } from '@/players/table/TableRow';

interface PinnedPlayersProps {
  ranking: PlayerTable;
  /** Their ids. Whoever is not ranked is left out. */
  players: readonly string[];
  isMantra: boolean;
  /** Under them, for what floats over the page. In px. */
  footRoom?: number;
}

const ROW_HEIGHT = 56;
/** The half tells that there are more. */
const MOST_ROWS = 2.5;

/** Where the followed players stand, in sight however far the ranking is scrolled. */
export function PinnedPlayers({
  ranking: { columns, rows },
  players,
  isMantra,
  footRoom = 0,
}: PinnedPlayersProps) {
  const pinned = rows.flatMap((row, index) => (players.includes(row.player_id) ? [{ row, index }] : []));
  if (pinned.length === 0) return null;
  return (
    <View
      backgroundColor="primary"
      borderTop={`solid 1px ${rgba('white', 0.2)}`}
      style={{ paddingBottom: spacingOf(footRoom) }}
      testID="ranking-pinned"
    >
      <ScrollView style={{ maxHeight: MOST_ROWS * ROW_HEIGHT }}>
        {pinned.map(({ row, index }) => (
          <TableRow
            key={row.player_id}
            {...{ columns, row, index, isMantra }}
            isSelected
            showHeader={false}
            clickableRow={false}
            minCellHeight={ROW_HEIGHT}
          />
        ))}
      </ScrollView>
    </View>
  );
}
