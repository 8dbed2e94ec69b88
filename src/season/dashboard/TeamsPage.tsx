import { useFocusEffect } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MainLayout } from '@/components/layout/MainLayout';
import { LazyLoading, spacingOf, theme, View } from '@/components/MD';
import type { AppScreenProps } from '@/navigation';
import { followLeague } from '../followLeague';
import { ProbabiliPage } from '../lineups/ProbabiliPage';
import { SeasonTeams } from './SeasonTeams';

/** In ms: the page opens before its content is drawn. */
const CONTENT_DELAY = 300;

/** The probable lineups, and with them Serie A unless the person came for the lineups alone. */
export function TeamsPage({ navigation, route }: AppScreenProps<'Probabili'>) {
  useFocusEffect(followLeague);
  const { bottom } = useSafeAreaInsets();
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      hidePrevPage
      withoutBottomSafeArea
      backgroundColor={theme.palette.background.primary}
    >
      <LazyLoading ready delay={CONTENT_DELAY} loading="circular" flex1>
        {route.params?.from ? (
          <View flex1 scrollable style={{ paddingBottom: spacingOf(bottom) }}>
            <ProbabiliPage showSelector />
          </View>
        ) : (
          <SeasonTeams />
        )}
      </LazyLoading>
    </MainLayout>
  );
}
