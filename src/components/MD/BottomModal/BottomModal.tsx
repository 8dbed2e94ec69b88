import BottomSheet, {
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  type BottomSheetProps,
} from '@gorhom/bottom-sheet';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform, View as PlatformView, StyleSheet, useWindowDimensions } from 'react-native';
import { ReduceMotion } from 'react-native-reanimated';
import { listenToBackKey } from '@/platform/backKey';
import { Cover } from '@/platform/inert';
import { rgba } from '../colors/shades';
import { useLeftPage } from '../Dialog/useLeftPage';
import { theme } from '../theme/theme';
import { readableWidth } from '../View/readableWidth';

export interface BottomModalProps extends Omit<BottomSheetProps, 'index'> {
  ref?: Ref<BottomSheet>;
  /** The snap point at which the sheet starts; -1 starts it closed. */
  startIndex?: number;
}

/** In px from where the finger came down. */
const VERTICAL_DRAG: [number, number] = [-5, 5];
const SIDEWAYS_DRAG: [number, number] = [-10, 10];

/** A browser would scroll down to a control that gets the focus while the sheet moves, and never back. */
const box: object | undefined = Platform.OS === 'web' ? { overflowX: 'clip', overflowY: 'clip' } : undefined;

/** The parts of a sheet would else pass for sliders, which nobody could move. */
const unheard = { accessible: false, accessibilityRole: null, accessibilityLabel: null } as const;

const Handle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle {...props} {...unheard} accessibilityHint={null} />
);

const Background = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <PlatformView pointerEvents={pointerEvents} style={[styles.surface, style]} />
);

/** A sheet that slides up from the bottom of the box that it stands in. One with a backdrop covers the rest. */
export function BottomModal({
  ref,
  startIndex = 0,
  snapPoints = ['90%'],
  onChange,
  enablePanDownToClose,
  children,
  style,
  ...settings
}: BottomModalProps) {
  const sheet = useRef<BottomSheet>(null);
  useImperativeHandle(ref, () => sheet.current as BottomSheet);
  const [index, setIndex] = useState(startIndex);
  const { width } = useWindowDimensions();
  const closable = Boolean(enablePanDownToClose) && index >= 0;

  useEffect(() => {
    if (closable) return listenToBackKey(() => sheet.current?.close());
  }, [closable]);
  useLeftPage(closable, () => sheet.current?.close());

  return (
    <>
      {settings.backdropComponent && index >= 0 ? <Cover /> : null}
      <BottomSheet
        {...unheard}
        handleComponent={Handle}
        backgroundComponent={Background}
        animateOnMount
        // Else the content's own height would count as one more snap point.
        enableDynamicSizing={false}
        // Else a sideways drag in the content moves the sheet.
        activeOffsetY={VERTICAL_DRAG}
        failOffsetX={SIDEWAYS_DRAG}
        overrideReduceMotion={ReduceMotion.Never}
        backgroundStyle={styles.background}
        handleIndicatorStyle={styles.handle}
        containerStyle={box}
        {...settings}
        style={[{ marginHorizontal: (width - readableWidth(width)) / 2 }, style]}
        ref={sheet}
        index={startIndex}
        snapPoints={snapPoints}
        enablePanDownToClose={enablePanDownToClose}
        onChange={(next, position, type) => {
          setIndex(next);
          onChange?.(next, position, type);
        }}
      >
        {children}
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  surface: { borderRadius: 15 },
  background: {
    backgroundColor: theme.palette.background.primary,
    borderWidth: 1,
    borderColor: rgba('white', 0.15),
  },
  handle: { backgroundColor: theme.palette.text.secondary },
});
