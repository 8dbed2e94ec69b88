import { Pressable, StyleSheet } from 'react-native';
import { Icon, Typography } from '@/components/MD';
import { translation } from '@/i18n';

interface MoreToggleProps {
  isOpen: boolean;
  /** How many there are with those out of sight. */
  count?: number;
  onClick: () => void;
  testID: string;
}

/** Ends a list of which the rest is out of sight at first. */
export function MoreToggle({ isOpen, count, onClick, testID }: MoreToggleProps) {
  const all = translation.t('view_all_label');
  const more = count === undefined ? all : `${all} (${count})`;
  return (
    <Pressable onPress={onClick} role="button" aria-expanded={isOpen} testID={testID} style={styles.toggle}>
      <Typography variant="h8">{isOpen ? translation.t('close_button') : more}</Typography>
      <Icon name={isOpen ? 'expand_less' : 'expand_more'} fontSize="medium" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  toggle: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
