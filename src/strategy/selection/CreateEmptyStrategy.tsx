import { Pressable, StyleSheet } from 'react-native';
import { Icon, rgba, Typography } from '@/components/MD';
import { translation } from '@/i18n';

export function CreateEmptyStrategy({ onPress }: { onPress: () => void }) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.row} testID="select-strategy-create">
      <Icon name="add" fontSize="large" />
      <Typography variant="h6">{translation.t('create_empty_strategy_label')}</Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderRadius: 12,
    backgroundColor: rgba('white', 0.08),
  },
});
