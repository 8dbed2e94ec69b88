import { useTrackPage } from '@/analytics';
import { MainLayout } from '@/components/layout/MainLayout';
import { LazyLoading, View } from '@/components/MD';
import type { AppScreenProps } from '@/navigation';
import { isCurrentSeasonLoaded } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import { ChampionshipInfo } from './ChampionshipInfo';

/** In ms: the page has come in by then. */
const ENTRANCE = 300;

export function SerieAPage({ navigation, route }: AppScreenProps<'Serie A'>) {
  useTrackPage('/serie-a');
  // Standings and calendar do without players who cannot be had.
  const ready = useAppSelector((state) => isCurrentSeasonLoaded(state) || state.player.missing['serie-a']);
  return (
    <MainLayout navigation={navigation} route={route}>
      <View flex1 scrollable>
        <LazyLoading ready={ready} delay={ENTRANCE} loading="circular">
          <ChampionshipInfo />
        </LazyLoading>
      </View>
    </MainLayout>
  );
}
