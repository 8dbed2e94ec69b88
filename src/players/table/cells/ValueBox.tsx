/*
 * Lays out the frame that value cells share: a box as high as a row, an optional caption on top
 * and the value's line in the height that is left. Width, side border and caption lines come from
 * the column's look.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PlatformView, rgba } from '@/components/MD';
import type { ColumnLook } from '../TableColumn';
import { CELL_HEIGHT } from './Cell';
import { CellCaption } from './CellText';

interface ValueBoxProps {
  /**
   * A string is set in the caption's style with `headerLines`; an element is drawn as it comes and
   * brings its own style.
   */
  caption?: ReactNode;
  look: ColumnLook;
  children: ReactNode;
}

/** A value's line with room for a caption above it. */
export function ValueBox({
  caption,
  look: { width = CELL_HEIGHT, border, headerLines },
  children,
}: ValueBoxProps) {
  // `border` is used as a key into the styles below, so their names `left` and `right` must match
  // its values. Without `headerLines` the caption counts as one line and gets no side padding.
  return (
    <PlatformView style={[styles.box, { width }, border && styles[border]]}>
      {typeof caption === 'string' && caption ? (
        <CellCaption lines={headerLines} style={[styles.caption, (headerLines ?? 1) > 1 && styles.wrapped]}>
          {caption}
        </CellCaption>
      ) : (
        caption
      )}
      <PlatformView style={styles.line}>{children}</PlatformView>
    </PlatformView>
  );
}

const lineColor = rgba('#333', 0.7);

const styles = StyleSheet.create({
  box: { height: CELL_HEIGHT, paddingVertical: 4, alignItems: 'center' },
  caption: { textAlign: 'center' },
  /** Away from the window's edge. */
  wrapped: { paddingHorizontal: 6 },
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 2 },
  left: { borderLeftWidth: 0.5, borderLeftColor: lineColor },
  right: { borderRightWidth: 0.5, borderRightColor: lineColor },
});
