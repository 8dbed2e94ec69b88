import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { oneLine, theme } from '@/components/MD';

export type CellSize = 'medium' | 'large';

export const TARGET_COLOR = '#F2A41F';

interface CellTextProps {
  children: ReactNode;
  size?: CellSize;
  lines?: number;
  style?: StyleProp<TextStyle>;
}

// A table draws some fifty texts a row, so these have fixed styles in place of the kit's many properties.

export function CellCaption({ children, size = 'medium', lines = 1, style }: CellTextProps) {
  return (
    <Text
      allowFontScaling={false}
      numberOfLines={lines}
      style={[lines === 1 && oneLine, captions[size], style]}
    >
      {children}
    </Text>
  );
}

export function CellValue({ children, size = 'medium', lines = 1, style }: CellTextProps) {
  return (
    <Text
      allowFontScaling={false}
      numberOfLines={lines}
      style={[lines === 1 && oneLine, values[size], style]}
    >
      {children}
    </Text>
  );
}

interface CaptionedValueProps {
  caption?: string;
  value: string;
  /** Puts a star after the value. */
  starred?: boolean;
}

/** Both lines of a standard cell in one text, which costs a third of two texts in their boxes. */
export function CaptionedValue({ caption = '', value, starred = false }: CaptionedValueProps) {
  return (
    <Text allowFontScaling={false} style={[values.medium, styles.both]}>
      <Text style={captions.medium}>{`${caption}\n`}</Text>
      {value}
      {starred ? <Text style={styles.star}>{STAR}</Text> : null}
    </Text>
  );
}

/** No emoji: those are missing from many Linux browsers. */
const STAR = '★';

const { size: fontSize } = theme.typography;
const { primary, secondary } = theme.palette.text;

const captions = StyleSheet.create({
  medium: { fontSize: fontSize.xs, fontWeight: 400, color: secondary },
  large: { fontSize: fontSize.sm, fontWeight: 400, color: primary },
});

const values = StyleSheet.create({
  medium: { fontSize: fontSize.md, fontWeight: 600, color: primary, fontVariant: ['tabular-nums'] },
  large: { fontSize: 22, fontWeight: 600, color: primary, fontVariant: ['tabular-nums'] },
});

const styles = StyleSheet.create({
  /** A long caption may reach into the gaps between the cells. */
  both: { marginHorizontal: -4, textAlign: 'center', lineHeight: 20 },
  star: { color: theme.palette.warning.focus },
});
