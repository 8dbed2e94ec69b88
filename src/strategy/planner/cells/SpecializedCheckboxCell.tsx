import { StyleSheet } from 'react-native';
import { Checkbox, PlatformView } from '@/components/MD';
import { CELL_HEIGHT } from '@/players/table/cells/Cell';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setActivePlayerId } from '@/store/slices/asta';
import type { CellProps } from '../table/cellTypes';
import { cellWidth } from './cellWidth';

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
  const isActive = useAppSelector(({ asta }) => asta.activePlayerId === playerId);
  const isPaused = useAppSelector(({ asta }) => asta.auctionState === 'paused');
  const isMyTurn = useAppSelector(({ auction }) => Boolean(teamId) && auction.auction?.next_turn === teamId);
  const dispatch = useAppDispatch();

  return (
    <PlatformView style={[styles.box, cellWidth(width)]}>
      <Checkbox
        aria-label={name}
        checked={isActive}
        disabled={!isPaused || !(imAdmin || isMyTurn) || Boolean(purchased)}
        onChange={(isChosen) => dispatch(setActivePlayerId(isChosen ? playerId : null))}
      />
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  box: { height: CELL_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
