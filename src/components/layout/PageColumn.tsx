import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { theme } from '@/components/MD';
import { ScrollView } from '@/platform/scrollers';

interface PageColumnProps {
  /** Between its parts, in px. */
  gap?: number;
  /** What the system's bar covers of it, in px: nothing on pages that end above the bar. */
  covered?: number;
  children: ReactNode;
}

/** The scrolling body of a page, no wider than is pleasant to read. */
export function PageColumn({ gap, covered = 0, children }: PageColumnProps) {
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.column, { gap, paddingBottom: 24 + covered }]}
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
  },
});
