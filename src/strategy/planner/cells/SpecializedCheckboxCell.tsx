/*
 * Reads the auction from the store and lets the administrator, or the team whose turn it is, pick
 * the next player. The choice is a single id, so ticking one player unticks another without
 * further work. When choosing is not allowed the box is still drawn, disabled, and shows who is
 * active.
 */
import { Pressable, StyleSheet } from 'react-native';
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
  // Selects a boolean instead of the id, so a new choice re-renders only the cells whose tick
  // changes.
  const isActive = useAppSelector(({ asta }) => asta.activePlayerId === playerId);
  const isPaused = useAppSelector(({ asta }) => asta.auctionState === 'paused');
  // Without the check on teamId, a missing team would equal a missing next_turn and count as one's
  // turn.
  const isMyTurn = useAppSelector(({ auction }) => Boolean(teamId) && auction.auction?.next_turn === teamId);
  const dispatch = useAppDispatch();

  const style = [styles.box, cellWidth(width)];
  // Being administrator or having the turn is not enough: the auction must be paused and the
  // player unsold.
  if (!isPaused || !(imAdmin || isMyTurn) || purchased) {
    return (
      <Pressable onPress={ignore} accessible={false} tabIndex={-1} style={style}>
        <Checkbox aria-label={name} checked={isActive} disabled />
      </Pressable>
    );
  }
  return (
    <PlatformView style={style}>
      <Checkbox
        aria-label={name}
        checked={isActive}
        onChange={(isChosen) => dispatch(setActivePlayerId(isChosen ? playerId : null))}
      />
    </PlatformView>
  );
}

/** The row would take the press and open the player's sheet. */
const ignore = () => {};

const styles = StyleSheet.create({
  box: { height: CELL_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
