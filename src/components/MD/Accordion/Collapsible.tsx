import { type ReactNode, useState } from 'react';
import { View as PlatformView } from 'react-native';
import Animated from 'react-native-reanimated';

/** Runs between no height and that of its children, which are there only while it is open. */
export function Collapsible({ open, children }: { open: boolean; children: ReactNode }) {
  const [height, setHeight] = useState(open ? undefined : 0);
  return (
    <Animated.View style={[styles.frame, { height: open ? height : 0 }]}>
      {open ? (
        <PlatformView
          style={height !== undefined && styles.free}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          {children}
        </PlatformView>
      ) : null}
    </Animated.View>
  );
}

const styles = {
  frame: {
    overflow: 'hidden',
    transitionProperty: 'height',
    transitionDuration: 200,
    transitionTimingFunction: 'ease-in-out',
  },
  /** Phones give what lies in a frame no more height than the frame has, which is none at first. */
  free: { position: 'absolute', top: 0, left: 0, right: 0 },
} as const;
