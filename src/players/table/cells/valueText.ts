/*
 * Holds the text styles and the rules for weight and colour that the value cells share, read from
 * a column's class names or from a value's sign.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { theme } from '@/components/MD';
import type { ColumnLook } from '../TableColumn';

/**
 * A column without classes counts as not bold.
 */
export const isBold = ({ classes }: ColumnLook) => classes?.includes('table-text-bold') ?? false;
export const standsOut = ({ tdClasses }: ColumnLook) =>
  tdClasses?.includes('DataTable-highlight-text') ?? false;

/** By the sign of a value that is a change. */
export function changeColor(value: unknown): string {
  // Text such as "-" becomes NaN, which is neither above nor below 0, so it gets the same
  // secondary colour as 0.
  const change = Number(value);
  if (change > 0) return theme.palette.contrast.main;
  return change < 0 ? theme.palette.error.main : theme.palette.text.secondary;
}

export const valueText = StyleSheet.create({
  plain: { fontWeight: 400 },
  bold: { fontWeight: 600 },
  standingOut: { color: 'greenyellow' } satisfies TextStyle,
});
