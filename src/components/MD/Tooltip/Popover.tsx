import { type ReactNode, type RefObject, useContext, useEffect, useState } from 'react';
import { Platform, View as PlatformView, StyleSheet, useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ScrollView } from '@/platform/scrollers';
import { rgba } from '../colors/shades';
import { Overlay } from '../Select/Overlay';
import { theme } from '../theme/theme';
import { type Frame, placePopover } from './placePopover';

interface PopoverProps {
  anchor: RefObject<PlatformView | null>;
  onClose: () => void;
  children: ReactNode;
}

const WIDTH = 200;

/** A small window beside the element that it explains. It cannot be seen until its place is known. */
export function Popover({ anchor, onClose, children }: PopoverProps) {
  const window = useWindowDimensions();
  // The system's buttons lie over the window's foot.
  const free = { ...window, height: window.height - (useContext(SafeAreaInsetsContext)?.bottom ?? 0) };
  const [anchorFrame, setAnchorFrame] = useState<Frame>();
  const [height, setHeight] = useState<number>();

  useEffect(() => {
    const element = anchor.current;
    if (Platform.OS === 'web') {
      // A browser's `measure` misses by how far a sheet has slid.
      element?.measureInWindow((x, y, width, height) => setAnchorFrame({ x, y, width, height }));
    } else {
      // `measureInWindow` leaves out Android's status bar, which the popover's own window doesn't.
      element?.measure((_x, _y, width, height, x, y) => setAnchorFrame({ x, y, width, height }));
    }
  }, [anchor]);

  const place =
    anchorFrame && height !== undefined
      ? placePopover(anchorFrame, { width: WIDTH, height }, free)
      : styles.unseen;
  return (
    <Overlay onClose={onClose}>
      <PlatformView
        role="tooltip"
        aria-live="polite"
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.popover, { maxHeight: window.height * 0.8 }, place]}
      >
        <ScrollView>{children}</ScrollView>
      </PlatformView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  popover: {
    position: 'absolute',
    width: WIDTH,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: rgba('white', 0.2),
    backgroundColor: theme.palette.black.main,
    overflow: 'hidden',
  },
  unseen: { opacity: 0 },
});
