import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { theme } from '@/components/MD';

interface PageColumnProps {
  /** Between its parts, in px. */
  gap?: number;
  children: ReactNode;
}

/** The scrolling body of a page, no wider than is pleasant to read. */
export function PageColumn({ gap, children }: PageColumnProps) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.column, { gap }]}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: theme.breakpoints.values.md,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingBottom: 24,
  },
});
