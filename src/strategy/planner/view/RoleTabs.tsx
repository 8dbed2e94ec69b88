/*
 * Draws the roles as a horizontally scrolling row of round tabs. The parent holds the selection: a
 * press reports the tab's index, and the highlight moves once `selected` comes back changed.
 */
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { Typography, theme } from '@/components/MD';

interface RoleTabsProps {
  roles: readonly string[];
  selected: number;
  onSelect: (index: number) => void;
}

export function RoleTabs({ roles, selected, onSelect }: RoleTabsProps) {
  const { specific, palette } = theme;
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {roles.map((role, index) => {
        const isSelected = index === selected;
        // Only the selected tab has its role's colour; the others share the secondary background.
        const backgroundColor = isSelected ? specific.roles[role] : palette.background.secondary;
        return (
          <Pressable
            key={role}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(index)}
            style={[styles.tab, { backgroundColor }]}
          >
            <Typography variant="h7" color="textStrong">
              {role}
            </Typography>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * Growing to the full width lets a few tabs stand centred, while a longer row can still scroll.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  tab: { width: 45, height: 45, borderRadius: 23, alignItems: 'center', justifyContent: 'center' },
});
