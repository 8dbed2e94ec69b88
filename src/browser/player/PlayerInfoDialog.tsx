import type BottomSheet from '@gorhom/bottom-sheet';
import { useDeferredValue, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BottomModal, SheetBackdrop, SheetCloseButton, View } from '@/components/MD';
import { isWindowOpen } from '@/platform/windowRoom';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Numbered, PlayerSheetRequest } from '@/store/records/requests';
import { closeRequest } from '@/store/slices/appGeneral';
import { OverDialog } from '../picker/PickerWindow';
import { Player } from './Player';
import { SheetBackground } from './SheetBackground';

const snapPoints = ['95%'];

/** Shows the player that any screen asks for with `setPlayerModal`. */
export function PlayerInfoDialog() {
  // The row that was pressed shows it before the sheet is there.
  const request = useDeferredValue(
    useAppSelector(({ appGeneral }) => appGeneral.playerModal),
    false,
  );
  // A sheet that is going down must not take the next request with it.
  return request ? <PlayerSheet key={request.number} {...request} /> : null;
}

function PlayerSheet({ number, player, playerStrategy, isMantra, role }: Numbered<PlayerSheetRequest>) {
  const dispatch = useAppDispatch();
  const sheet = useRef<BottomSheet>(null);
  const section = useAppSelector((state) => state.player.section);
  const [inDialog] = useState(isWindowOpen);
  const close = () => sheet.current?.close();
  return (
    <OverDialog inDialog={inDialog} onBack={close}>
      <BottomModal
        ref={sheet}
        snapPoints={snapPoints}
        enablePanDownToClose
        handleComponent={null}
        backdropComponent={SheetBackdrop}
        backgroundComponent={SheetBackground}
        onClose={() => dispatch(closeRequest(number))}
        style={styles.sheet}
      >
        <View bottomModal scrollable testID="player-sheet">
          <Player
            known={player}
            playerStrategy={playerStrategy}
            isMantra={isMantra}
            role={role}
            show={section === 'season' ? 'stats' : 'asta'}
          />
        </View>
        <SheetCloseButton onClick={close} testID="player-sheet-close" />
      </BottomModal>
    </OverDialog>
  );
}

const styles = StyleSheet.create({
  sheet: { overflow: 'hidden', borderTopLeftRadius: 16, borderTopRightRadius: 16 },
});
