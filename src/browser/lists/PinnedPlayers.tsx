import { rgba, spacingOf, View } from '@/components/MD';
import { ScrollView } from '@/platform/scrollers';
import type { Ranking } from '@/players/ranking/getFilterData';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { TableRow } from '@/players/table/TableRow';

interface PinnedPlayersProps {
  ranking: Ranking;
  /** Their ids. Whom the filters hide is left out. */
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
  ranking: { columns, rows, unranked },
  players,
  isMantra,
  footRoom = 0,
}: PinnedPlayersProps) {
  const isPinned = ({ player_id }: PlayerTableRow) => players.includes(player_id);
  const figure = columns.at(-1)?.accessor ?? '';
  const pinned = [
    ...rows.flatMap((row, index) => (isPinned(row) ? [{ row, index }] : [])),
    ...unranked.filter(isPinned).map((row) => ({ row: { ...row, [figure]: undefined }, index: -1 })),
  ];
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
