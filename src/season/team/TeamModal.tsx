import type BottomSheet from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BottomModal,
  LazyLoading,
  PlatformView,
  SheetBackdrop,
  SheetCloseButton,
  spacingOf,
  View,
} from '@/components/MD';
import { MyLineupBanner } from './MyLineupBanner';
import { MyTeam } from './MyTeam';

interface TeamModalProps {
  /** How far the banner floats above the bottom's safe area, in px. */
  bottomMargin?: number;
}

/** Under whatever scrolls beneath the banner, in px. */
export const BANNER_ROOM = 80;

const snapPoints = ['100%'];
/** In ms: the sheet sets off before its content is drawn. */
const CONTENT_DELAY = 100;

/** One's own team, on a sheet that a floating banner opens. */
export function TeamModal({ bottomMargin = 70 }: TeamModalProps) {
  const { top, bottom } = useSafeAreaInsets();
  const reducedMotion = useReducedMotion();
  const sheet = useRef<BottomSheet>(null);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <PlatformView pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <MyLineupBanner
        absolute
        bottomMargin={bottom + bottomMargin}
        onClick={() => setIsOpen(true)}
        testID="open-my-team"
      />
      {isOpen ? (
        <BottomModal
          ref={sheet}
          snapPoints={snapPoints}
          topInset={top}
          enablePanDownToClose
          backdropComponent={SheetBackdrop}
          enableOverDrag={false}
          animateOnMount={!reducedMotion}
          onClose={() => setIsOpen(false)}
        >
          <View flex1 style={{ paddingBottom: spacingOf(bottom) }}>
            <View flex1 scrollable bottomModal testID="my-team-sheet">
              <LazyLoading ready delay={CONTENT_DELAY} loading="circular">
                <MyTeam />
              </LazyLoading>
            </View>
          </View>
          <SheetCloseButton onClick={() => sheet.current?.close()} testID="close-my-team" />
        </BottomModal>
      ) : null}
    </PlatformView>
  );
}
