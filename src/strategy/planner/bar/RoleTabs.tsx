/*
 * Draws one round tab per role and reports a press by its index. The selected tab lives with the
 * caller, so a press changes nothing here until selected comes back with the new index.
 */
import { Pressable, StyleSheet } from 'react-native';
import { PlatformView, Typography, theme } from '@/components/MD';
import { barStyles } from './barStyles';

interface RoleTabsProps {
  roles: readonly string[];
  selected: number;
  onSelect: (index: number) => void;
}

export function RoleTabs({ roles, selected, onSelect }: RoleTabsProps) {
  const { specific, palette } = theme;
  return (
    <PlatformView role="tablist" style={styles.row}>
      {roles.map((role, index) => {
        const isSelected = index === selected;
        // The role's own text is the key to its colour, and also the React key, so roles must not
        // repeat within one list.
        const backgroundColor = isSelected ? specific.roles[role] : palette.background.secondary;
        return (
          <Pressable
            key={role}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(index)}
            style={[barStyles.circle, { backgroundColor }]}
          >
            <Typography variant="h7" color="textStrong">
              {role}
            </Typography>
          </Pressable>
        );
      })}
    </PlatformView>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } });
