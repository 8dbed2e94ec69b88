import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { theme } from '@/components/MD';

/** The scrolling body of a page of texts, no wider than is pleasant to read. */
export function PageColumn({ children }: { children: ReactNode }) {
  return (
    <ScrollView contentContainerStyle={styles.column} showsVerticalScrollIndicator={false}>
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
