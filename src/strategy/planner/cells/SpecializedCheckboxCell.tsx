import { StyleSheet } from 'react-native';
import { Checkbox, PlatformView } from '@/components/MD';
import { CELL_HEIGHT } from '@/players/table/cells/Cell';
import { useAppSelector } from '@/store/hooks';
import type { CellProps } from '../table/cellTypes';
import { callPlayer } from './callPlayer';

interface SpecializedCheckboxCellProps {
  playerId: string;
  name: string;
  /** Whoever bought the player. */
  purchased?: string;
  cellProps: CellProps;
}

/** Chooses the player who is called next in the auction; at most one is. */
export function SpecializedCheckboxCell({
  playerId,
  name,
  purchased,
  cellProps: { width, imAdmin = false, teamId },
}: SpecializedCheckboxCellProps) {
  const isActive = useAppSelector(({ asta }) => asta.activePlayer?.player_id === playerId);
  const isPaused = useAppSelector(({ asta }) => asta.auctionState === 'paused');
  const isMyTurn = useAppSelector(({ auction }) => Boolean(teamId) && auction.auction?.next_turn === teamId);

  return (
    <PlatformView style={[styles.box, { width }]}>
      <Checkbox
        accessibilityLabel={name}
        checked={isActive}
        disabled={!isPaused || !(imAdmin || isMyTurn) || Boolean(purchased)}
        onChange={(isChosen) => callPlayer(isChosen ? playerId : null)}
      />
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  box: { height: CELL_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
