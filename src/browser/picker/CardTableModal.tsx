import type BottomSheet from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import { BottomModal, LazyLoading, SheetBackdrop, SheetCloseButton, View } from '@/components/MD';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { PlayerPickerRequest } from '@/store/records/requests';
import { PickerBody } from './PickerBody';
import { PickerWindow } from './PickerWindow';

export interface CardTableModalProps extends PlayerPickerRequest<PlayerTableRow> {
  /** Called when the sheet is down. */
  onClose: () => void;
}

const snapPoints = ['95%'];
/** In ms: the sheet comes up empty, and so without a jerk. */
const CONTENT_DELAY = 300;

/** A sheet with players to pick from. It stays open until the caller or the person closes it. */
export function CardTableModal({ onClose, inDialog = false, ...picker }: CardTableModalProps) {
  const sheet = useRef<BottomSheet>(null);
  const reducedMotion = useReducedMotion();
  const [isUp, setIsUp] = useState(reducedMotion);
  const close = () => sheet.current?.close();
  return (
    <PickerWindow inDialog={inDialog} onBack={close}>
      <BottomModal
        ref={sheet}
        snapPoints={snapPoints}
        enablePanDownToClose
        animateOnMount={!reducedMotion}
        backdropComponent={SheetBackdrop}
        onChange={() => setIsUp(true)}
        onClose={onClose}
      >
        <View flex1 testID="bottom-modal-CTM">
          {/* Browsers scroll to a field that gains the focus, and would push a rising sheet too far. */}
          <LazyLoading ready={isUp || !picker.autoFocus} delay={CONTENT_DELAY} loading="circular" flex1>
            <PickerBody {...picker} />
          </LazyLoading>
        </View>
        <SheetCloseButton onClick={close} testID="close-btn-BM" />
      </BottomModal>
    </PickerWindow>
  );
}
