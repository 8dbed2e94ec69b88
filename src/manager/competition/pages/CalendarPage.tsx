import { FlashList } from '@shopify/flash-list';
import { StyleSheet } from 'react-native';
import { useGetBRVCalendar } from '@/api/game/hooks';
import { Loaded } from '@/components/layout/Loaded';
import { MainLayout } from '@/components/layout/MainLayout';
import { PlatformView, theme } from '@/components/MD';
import type { AppScreenProps } from '@/navigation';
import type { BRVMatch } from '@/store/records/game';
import { CalendarEntry } from '../../shared/CalendarEntry';
import { NoMatches } from '../NoMatches';

/** How the manager's match days have gone. */
export function CalendarPage({ navigation }: AppScreenProps<'Calendario'>) {
  return (
    <MainLayout navigation={navigation} withoutBottomSafeArea>
      <Loaded of={[useGetBRVCalendar({ refetchOnMountOrArgChange: true })]} flex1>
        {(calendar) => <CalendarView calendar={calendar} />}
      </Loaded>
    </MainLayout>
  );
}

function CalendarView({ calendar }: { calendar: Record<string, BRVMatch[]> }) {
  // The last day is still being played.
  const days = Object.keys(calendar)
    .sort((one, other) => Number(one) - Number(other))
    .slice(0, -1);
  return (
    <FlashList
      data={days}
      keyExtractor={(day) => `item_${day}`}
      renderItem={({ item }) => <CalendarEntry item={item} entry={calendar[item] ?? []} />}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={NoMatches}
      contentContainerStyle={styles.list}
      showsVerticalScrollIndicator={false}
    />
  );
}

const Gap = () => <PlatformView style={styles.gap} />;

const styles = StyleSheet.create({
  list: {
    width: '100%',
    maxWidth: theme.breakpoints.values.md,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 18,
  },
  gap: { height: 18 },
});
