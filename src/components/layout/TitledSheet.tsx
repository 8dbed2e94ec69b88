import type BottomSheet from '@gorhom/bottom-sheet';
import { type ReactNode, type RefObject, useDeferredValue, useRef } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomModal, SheetBackdrop, SheetCloseButton, spacingOf, Typography, View } from '@/components/MD';

interface TitledSheetProps {
  title: string;
  /** Closes the sheet from outside. */
  sheet?: RefObject<BottomSheet | null>;
  /** Called when the sheet is down. */
  onClose: () => void;
  children: ReactNode;
  testID: string;
}

const snapPoints = ['95%'];

/** Parts of one thing, one under the other, in a sheet over the whole page. */
export function TitledSheet({ title, sheet: given, onClose, children, testID }: TitledSheetProps) {
  const own = useRef<BottomSheet>(null);
  const sheet = given ?? own;
  const { bottom } = useSafeAreaInsets();
  const reducedMotion = useReducedMotion();
  // The sheet comes up at once, and its parts while it does.
  const isFilled = useDeferredValue(true, false);
  return (
    <BottomModal
      ref={sheet}
      snapPoints={snapPoints}
      enablePanDownToClose
      animateOnMount={!reducedMotion}
      backdropComponent={SheetBackdrop}
      onClose={onClose}
    >
      <View justify="center" pl={2} pr={CLOSE_BUTTON_ROOM} minHeight={60}>
        <Typography variant="h5" role="heading">
          {title}
        </Typography>
      </View>
      <View
        bottomModal
        scrollable
        divider
        spacing={2}
        px={2}
        pt={1}
        style={{ paddingBottom: spacingOf(bottom) + 4 }}
        testID={testID}
      >
        {isFilled ? children : null}
      </View>
      <SheetCloseButton onClick={() => sheet.current?.close()} testID={`${testID}-close`} />
    </BottomModal>
  );
}

/** In units of 8 px. */
const CLOSE_BUTTON_ROOM = 7.5;
