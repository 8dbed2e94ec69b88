/*
 * Loads the manager's calendar and lists its days from the earliest on, leaving out the last. The
 * page waits for the reply and passes it down as a record from day to matches; the view turns the
 * keys into a sorted list and looks up each day's matches while drawing its row.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGetBRVCalendar } from '@/api/game/hooks';
import { Loaded } from '@/components/layout/Loaded';
import { MainLayout } from '@/components/layout/MainLayout';
import { PlatformView, theme } from '@/components/MD';
import type { AppScreenProps } from '@/navigation';
import { FlashList } from '@/platform/FlashList';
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

/**
 * The keys are strings, so they are compared as numbers; as text, "10" would come before "9". From
 * the days 11, 9 and 10 the list shows 9 and 10. With one day or none it is empty and `NoMatches`
 * appears.
 */
function CalendarView({ calendar }: { calendar: Record<string, BRVMatch[]> }) {
  // The layout leaves the bottom safe area out, so the list adds it to its own end: an inset of 34
  // gives a padding of 18 + 34 = 52.
  const { bottom } = useSafeAreaInsets();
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
      contentContainerStyle={[styles.list, { paddingBottom: GAP + bottom }]}
      showsVerticalScrollIndicator={false}
    />
  );
}

/**
 * Stands outside the view to stay the same component across renders; one created inside would be
 * mounted anew each time.
 */
const Gap = () => <PlatformView style={styles.gap} />;

/** Around and between the days, in px. */
const GAP = 18;

const styles = StyleSheet.create({
  list: {
    width: '100%',
    maxWidth: theme.breakpoints.values.md,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingTop: GAP,
  },
  gap: { height: GAP },
});
