import { StyleSheet } from 'react-native';
import { Checkbox, PlatformView } from '@/components/MD';
import appConfig from '@/config';
import { CELL_HEIGHT } from '@/players/table/cells/Cell';
import { useAppSelector } from '@/store/hooks';
import { setActivePlayer } from '@/store/slices/asta';
import { store } from '@/store/store';
import type { CellProps } from '../table/cellTypes';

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

  function choose(isChosen: boolean) {
    const players = store.getState().player.allPlayers[appConfig.currentSeason];
    const player = players?.find(({ player_id }) => player_id === playerId);
    store.dispatch(setActivePlayer({ activePlayer: (isChosen && player) || null }));
  }
  return (
    <PlatformView style={[styles.box, { width }]}>
      <Checkbox
        accessibilityLabel={name}
        checked={isActive}
        disabled={!isPaused || !(imAdmin || isMyTurn) || Boolean(purchased)}
        onChange={choose}
      />
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  box: { height: CELL_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
