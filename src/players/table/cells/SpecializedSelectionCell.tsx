/*
 * Draws a checkbox from `value` alone. It hands the checkbox no press handler, so the choice must
 * change outside and come back as a new `value`.
 */
import { StyleSheet } from 'react-native';
import { Checkbox, PlatformView } from '@/components/MD';

interface SpecializedSelectionCellProps {
  value: boolean;
  /**
   * Read by screen readers, as the cell shows no text.
   */
  label: string;
  width: number;
}

/** Shows a choice that a press on the row makes. */
export function SpecializedSelectionCell({ value, label, width }: SpecializedSelectionCellProps) {
  return (
    <PlatformView style={[styles.cell, { width }]}>
      <Checkbox checked={value} aria-label={label} />
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center' },
});
