import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/MD';

interface SpecializedSelectionCellProps {
  value: boolean;
  label: string;
  width: number;
}

/** Shows a choice that a press on the row makes. */
export function SpecializedSelectionCell({ value, label, width }: SpecializedSelectionCellProps) {
  return (
    <View style={[styles.cell, { width }]}>
      <Checkbox checked={value} accessibilityLabel={label} />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center' },
});
