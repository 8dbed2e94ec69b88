import { useFocusEffect } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useCallback } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useTrackPage } from '@/analytics';
import { useGetBRVInfo, useGetEvent } from '@/api/game/hooks';
import { useGetStrategies } from '@/api/main/hooks';
import { assets } from '@/assets';
import { HomeNewsPreview } from '@/browser/news/HomeNewsPreview';
import { Image, PlatformView, readableWidth, View } from '@/components/MD';
import { PublishedCreators } from '@/creators/PublishedCreators';
import { ScrollView } from '@/platform/scrollers';
import { useAppDispatch } from '@/store/hooks';
import { setSection } from '@/store/slices/player';
import { FeatureCards } from './FeatureCards';
import { HomeHeader } from './HomeHeader';
import { PlayerSearch } from './PlayerSearch';
import { QuickLinks } from './QuickLinks';
import { useDefaultLeague } from './useDefaultLeague';

interface HomeViewProps {
  /** Of the tabs that the page is one of. */
  navigation: { jumpTo: (tab: string) => void };
  /** Its name is the title to which the pages opened from here lead back. */
  route: { name: string };
}

/** The first tab: where everything else starts. */
export function HomeView({ navigation, route }: HomeViewProps) {
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  useTrackPage('/home');
  useDefaultLeague();
  useLoadedData();
  useFocusEffect(
    // The hook runs its effect again for every new function.
    useCallback(() => {
      dispatch(setSection('season'));
    }, [dispatch]),
  );

  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <PlatformView style={styles.picture}>
        <Image src={assets.background.home_bg} width="100%" height={320} />
      </PlatformView>
      <LinearGradient
        colors={['#9101FE', '#15095F']}
        locations={[0, 0.6]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.tint}
      />
      <HomeHeader />
      <PlatformView style={[styles.column, { width: readableWidth(width) }]}>
        <View px={2}>
          <PlayerSearch />
        </View>
        <PublishedCreators from={route.name} />
        <View px={2} pt={1} spacing={2}>
          <FeatureCards from={route.name} />
          <QuickLinks from={route.name} openTab={navigation.jumpTo} />
          <HomeNewsPreview />
        </View>
      </PlatformView>
    </ScrollView>
  );
}

/** Nothing of it is shown here, but the pages that are opened from here find it loaded. */
function useLoadedData() {
  useGetStrategies();
  useGetBRVInfo();
  useGetEvent();
}

const styles = StyleSheet.create({
  /** Below, the tab bar's middle button stands out of the bar. */
  content: { flexGrow: 1, paddingBottom: 40 },
  picture: { position: 'absolute', top: 0, width: '100%' },
  column: { alignSelf: 'center' },
  tint: { position: 'absolute', inset: 0, opacity: 0.4 },
});
