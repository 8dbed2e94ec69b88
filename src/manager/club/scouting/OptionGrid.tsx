/*
 * Lays out a set of choices as a grid of radio buttons, with one more button beneath that clears
 * the choice. The parent owns the selection: `selected` decides which button is marked, and a
 * press goes out through `onClick`. Each `Option` shows either what `draw` returns or, failing
 * that, its name.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { PlatformView, rgba, Typography } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';

export interface DirectionContentProps<Value extends string> {
  /** Empty for any. */
  selected: Value | '';
  onClick: (value: Value | '') => void;
}

interface OptionGridProps<Value extends string> extends DirectionContentProps<Value> {
  values: readonly Value[];
  perRow: number;
  /**
   * Text for the last button, which reports an empty string and is marked while nothing is
   * selected.
   */
  anyKey: TextKey;
  /** Read out in place of the value. */
  nameOf?: (value: Value) => string | undefined;
  /** In place of the value itself. */
  draw?: (value: Value) => ReactNode;
}

/** What the scout may be told, and under it that anything will do. */
export function OptionGrid<Value extends string>({
  values,
  perRow,
  selected,
  onClick,
  anyKey,
  nameOf,
  draw,
}: OptionGridProps<Value>) {
  // Cuts the values into rows of at most `perRow`, keeping their order. Five values at two per row
  // give ceil(5 / 2) = 3 rows, with slices 0-2, 2-4 and 4-6; the last holds a single value, which
  // stretches over the whole row because options have `flex: 1`.
  const rows = Array.from({ length: Math.ceil(values.length / perRow) }, (_, row) =>
    values.slice(row * perRow, (row + 1) * perRow),
  );
  return (
    <PlatformView style={styles.grid} role="radiogroup">
      {rows.map((row) => (
        <PlatformView key={row[0]} style={styles.row}>
          {row.map((value) => (
            <Option
              key={value}
              isChosen={value === selected}
              name={nameOf?.(value) ?? value}
              onPress={() => onClick(value)}
            >
              {draw?.(value)}
            </Option>
          ))}
        </PlatformView>
      ))}
      <PlatformView style={styles.row}>
        <Option
          isChosen={!selected}
          name={translation.t(anyKey).toLocaleUpperCase()}
          onPress={() => onClick('')}
        />
      </PlatformView>
    </PlatformView>
  );
}

interface OptionProps {
  isChosen: boolean;
  /** Shown unless there are children. */
  name: string;
  onPress: () => void;
  children?: ReactNode;
}

/**
 * The name stays the accessible label even when a drawing replaces it on screen. As the fallback
 * uses `??`, a `draw` that returns null or undefined for a value leaves the name visible.
 */
function Option({ isChosen, name, onPress, children }: OptionProps) {
  return (
    <Pressable
      onPress={onPress}
      role="radio"
      aria-label={name}
      aria-checked={isChosen}
      style={[styles.option, isChosen && styles.chosen]}
    >
      {children ?? (
        <Typography variant="h6" align="center" color={isChosen ? 'black' : 'white'}>
          {name}
        </Typography>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  grid: { gap: 8, paddingVertical: 8 },
  row: { flexDirection: 'row', gap: 8 },
  option: {
    flex: 1,
    minHeight: 52,
    padding: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: rgba('white', 0.4),
    backgroundColor: rgba('white', 0.1),
  },
  chosen: { backgroundColor: 'white' },
});
