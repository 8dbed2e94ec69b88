import { Children, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PlatformView, SummaryViewHeader, View } from '@/components/MD';
import { FlatList } from '@/platform/scrollers';

/** Of every block of a creator's page, in units of 4 px. */
const CREATORS_BORDER_RADIUS = 3;

interface ContentRowProps {
  title: string;
  /** Cards, side by side. */
  children: ReactNode;
}

/** What a creator has published of one kind. Each video brings a player of its own, so only those nearby are drawn. */
export function ContentRow({ title, children }: ContentRowProps) {
  return (
    <View backgroundColor="black" borderRadius={CREATORS_BORDER_RADIUS} overflowHidden>
      <SummaryViewHeader size="large" title={title} borderBottom="none" px={1.5} pt={1.5} />
      <FlatList
        horizontal
        data={Children.toArray(children)}
        renderItem={({ item }) => <>{item}</>}
        keyExtractor={(_, place) => String(place)}
        initialNumToRender={2}
        windowSize={3}
        ItemSeparatorComponent={Gap}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

const Gap = () => <PlatformView style={styles.gap} />;

const styles = StyleSheet.create({ cards: { padding: 12 }, gap: { width: 12 } });
