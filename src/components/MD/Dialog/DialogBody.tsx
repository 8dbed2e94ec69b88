import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useAnimatedRef } from 'react-native-reanimated';
import { GestureScrollView, type ScrollView } from '@/platform/scrollers';
import { SPACING_UNIT } from '../styles/processStyle';
import { View } from '../View/View';
import { DialogScroller } from './DialogScroller';

interface DialogBodyProps {
  /** Takes all the height that there is, for content that scrolls by itself. */
  fills: boolean;
  /** In units of 8 px. */
  padding: number;
  children: ReactNode;
}

export function DialogBody({ fills, padding, children }: DialogBodyProps) {
  const scroller = useAnimatedRef<ScrollView>();
  if (fills) {
    return (
      // `flex1` would leave it no height in a dialog that is only as high as its content.
      <View flexGrow flexShrink fullWidth overflowHidden p={padding}>
        {children}
      </View>
    );
  }
  return (
    <GestureScrollView
      ref={scroller}
      // Else iOS tells too late where it has scrolled to.
      scrollEventThrottle={1}
      bounces={false}
      style={styles.scroller}
      contentContainerStyle={{ padding: padding * SPACING_UNIT }}
    >
      <DialogScroller value={scroller}>{children}</DialogScroller>
    </GestureScrollView>
  );
}

const styles = StyleSheet.create({
  /** As high as its content, and less where the window has less. */
  scroller: { width: '100%', flexGrow: 0, flexShrink: 1 },
});
