import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SummaryViewHeader, View } from '@/components/MD';

/** Of every block of a creator's page, in units of 4 px. */
export const CREATORS_BORDER_RADIUS = 3;

interface ContentRowProps {
  title: string;
  /** Cards, side by side. */
  children: ReactNode;
}

/** What a creator has published of one kind. */
export function ContentRow({ title, children }: ContentRowProps) {
  return (
    <View backgroundColor="black" borderRadius={CREATORS_BORDER_RADIUS} overflowHidden>
      <SummaryViewHeader size="large" title={title} borderBottom="none" px={1.5} pt={1.5} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12, padding: 12 } });
