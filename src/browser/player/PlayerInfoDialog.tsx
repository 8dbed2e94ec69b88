import type BottomSheet from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { BottomModal, SheetBackdrop, SheetCloseButton, View } from '@/components/MD';
import { useAppSelector } from '@/store/hooks';
import type { PlayerSheetRequest } from '@/store/records/requests';
import { setPlayerModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { Player } from './Player';
import { SheetBackground } from './SheetBackground';

const snapPoints = ['95%'];
const forget = () => store.dispatch(setPlayerModal(false));

/** Shows the player that any screen asks for with `setPlayerModal`. */
export function PlayerInfoDialog() {
  const request = useAppSelector(({ appGeneral }) => appGeneral.playerModal);
  return request ? <PlayerSheet request={request} /> : null;
}

function PlayerSheet({ request: { player, playerStrategy, isMantra } }: { request: PlayerSheetRequest }) {
  const sheet = useRef<BottomSheet>(null);
  const section = useAppSelector((state) => state.player.section);
  return (
    <BottomModal
      ref={sheet}
      snapPoints={snapPoints}
      enablePanDownToClose
      handleComponent={null}
      backdropComponent={SheetBackdrop}
      backgroundComponent={SheetBackground}
      onClose={forget}
      style={styles.sheet}
    >
      <View bottomModal scrollable testID="player-sheet">
        <Player
          known={player}
          playerStrategy={playerStrategy}
          isMantra={isMantra}
          show={section === 'season' ? 'stats' : 'asta'}
        />
      </View>
      <SheetCloseButton onClick={() => sheet.current?.close()} testID="player-sheet-close" />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  sheet: { overflow: 'hidden', borderTopLeftRadius: 16, borderTopRightRadius: 16 },
});
