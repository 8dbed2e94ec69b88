/*
 * Draws a square table cell with an optional caption above and below its content, either as a
 * plain view or as a button. The size chooses both the side of the square and the style of the
 * captions.
 */
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet } from 'react-native';
import { PlatformView } from '@/components/MD';
import { CellCaption, type CellSize } from './CellText';

/** The side of a standard cell, in px. */
export const CELL_HEIGHT = 50;
export const LARGE_CELL_HEIGHT = 60;

interface CellProps {
  children?: ReactNode;
  headerText?: string;
  footerText?: string;
  onClick?: PressableProps['onPress'];
  clickable?: boolean;
  size?: CellSize;
}

/** A square with a value between two small lines. */
export function Cell({
  children,
  headerText,
  footerText,
  onClick,
  clickable = false,
  size = 'medium',
}: CellProps) {
  const content = (
    <>
      {headerText ? <CellCaption size={size}>{headerText}</CellCaption> : null}
      <PlatformView style={styles.value}>{children}</PlatformView>
      {footerText ? <CellCaption size={size}>{footerText}</CellCaption> : null}
    </>
  );
  // `clickable` alone decides: without it `onClick` is ignored, and the cell is no button to
  // screen readers.
  if (!clickable) return <PlatformView style={styles[size]}>{content}</PlatformView>;
  return (
    <Pressable role="button" onPress={onClick} style={styles[size]}>
      {content}
    </Pressable>
  );
}

/**
 * The padding lies inside the side: a cell of 50 px leaves 42 px of height for captions and value.
 * `as const` keeps "center" a literal, as the style type demands.
 */
const square = (side: number) =>
  ({ width: side, height: side, paddingVertical: 4, alignItems: 'center' }) as const;

const styles = StyleSheet.create({
  medium: square(CELL_HEIGHT),
  large: square(LARGE_CELL_HEIGHT),
  value: { flex: 1, justifyContent: 'center' },
});
