import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { MainLayout } from '@/components/layout/MainLayout';
import { LazyLoading, PlatformView, readableWidth, View } from '@/components/MD';
import { ScrollView } from '@/platform/scrollers';
import { useAppDispatch } from '@/store/hooks';
import { setSection } from '@/store/slices/player';
import { AuctionLinks } from './AuctionLinks';
import { AuctionsStrip } from './AuctionsStrip';
import { CounterCards } from './CounterCards';
import { PlansStrip } from './PlansStrip';

interface ManageAstaPageProps {
  /** Its name is the title to which the pages opened from here lead back. */
  route: { name: string };
}

/** All that belongs to auctions, from the plan to the room: the home's second tab, and a page of its own. */
export function ManageAstaPage({ route: { name } }: ManageAstaPageProps) {
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  useFocusEffect(
    // The hook runs its effect again for every new function.
    useCallback(() => {
      dispatch(setSection('strategy'));
    }, [dispatch]),
  );

  return (
    <MainLayout divider={false} withoutBottomSafeArea>
      <LazyLoading ready delay={300} drawAhead loading="circular" flex1>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <PlatformView style={{ width: readableWidth(width) }}>
            <View divider spacing={2}>
              <PlansStrip from={name} />
              <AuctionsStrip from={name} />
              <CounterCards />
              <AuctionLinks from={name} />
            </View>
          </PlatformView>
        </ScrollView>
      </LazyLoading>
    </MainLayout>
  );
}

const styles = StyleSheet.create({
  /** Below, the tab bar's middle button stands out of the bar. */
  content: { alignItems: 'center', paddingBottom: 40 },
});
