/*
 * Shows the chosen clubs' logos beside six figures about their matches. The figures are worked out
 * anew at each render by getGoalkeeperSelectionData, and the component only lays them out, in two
 * rows of three. Their order there therefore decides where each one appears.
 */
import { TeamWithColor, theme, View } from '@/components/MD';
import type { GoalkeeperSelectionEntry } from '@/store/slices/persisted';
import { getGoalkeeperSelectionData, type OverviewTile } from './getGoalkeeperSelectionData';
import type { PairingDay } from './getGoalkeeperStrategyData';
import { NumberIndexView } from './NumberIndexView';

interface GoalKeeperSelectionOverviewProps {
  selection: readonly GoalkeeperSelectionEntry[];
  overviewData: readonly (PairingDay | undefined)[];
}

/** What the chosen clubs are worth together. */
export function GoalKeeperSelectionOverview({ selection, overviewData }: GoalKeeperSelectionOverviewProps) {
  // The summary comes as a list of one record or none. With none, overview is undefined and the
  // whole box is left out.
  const [overview] = getGoalkeeperSelectionData(selection, overviewData);
  if (!overview) return null;
  const { selectedTeams, selectionOverview } = overview;
  return (
    <View
      direction="row"
      alignItems="center"
      spacing={1}
      mx={2}
      p={2}
      border={`1px solid ${theme.palette.background.tertiary}`}
      borderRadius={3}
      backgroundColor="secondary"
    >
      <View spacing={1} minWidth={30}>
        {selectedTeams.map((club, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows keep their places
          <TeamWithColor key={row} team={club} logo="official" logoSize={30} noText noBackground />
        ))}
      </View>
      <View flex1 spacing={2}>
        <TileRow tiles={selectionOverview.slice(0, 3)} />
        <TileRow tiles={selectionOverview.slice(3)} />
      </View>
    </View>
  );
}

/**
 * The id is taken out of the tile before the rest is spread, since it serves as key and testID and
 * not as a prop of its own. It also picks out the one figure that is measured against 100.
 */
function TileRow({ tiles }: { tiles: readonly OverviewTile[] }) {
  return (
    <View direction="row" divider="white">
      {tiles.map(({ id, ...tile }) => (
        <NumberIndexView
          key={id}
          {...tile}
          testID={id}
          append={id === 'matchingIndex' ? '/100' : undefined}
          maxLines={2}
          flex1
        />
      ))}
    </View>
  );
}
