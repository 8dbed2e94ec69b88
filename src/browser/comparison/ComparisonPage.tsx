/*
 * Shows the player comparison for the selected league and one rating over its pairs.
 * PlayersComparison receives the state setter, so the pairs it reports land in this page's state.
 * The rating is not stored: getPerc works it out again at each render, from those pairs and the
 * current season's list.
 */
import { useState } from 'react';
import { useTrackPage } from '@/analytics';
import { MainLayout } from '@/components/layout/MainLayout';
import { rgba, theme } from '@/components/MD';
import appConfig from '@/config';
import type { AppScreenProps } from '@/navigation';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import { PlayersComparison } from '../PlayersComparison';
import type { Comparisons } from './comparisons';
import { getPerc } from './getPerc';
import { TradeRating } from './TradeRating';

/** The players of the selected league's trades, and what the trades are worth together. */
export function ComparisonPage({ navigation, route }: AppScreenProps<'Comparatore'>) {
  useTrackPage('/confronti');
  const league = useAppSelector(({ persisted }) => persisted.season);
  // Passed on so that today's figures count: somebody saved with 6.3 who now stands at 5.8 is
  // rated with 5.8.
  const players = useAppSelector((state) => playersOfSeason(state, appConfig.currentSeason));
  const [comparisons, setComparisons] = useState<Comparisons>([]);
  return (
    <MainLayout navigation={navigation} route={route} backgroundColor={rgba(theme.palette.black.main, 0.8)}>
      <PlayersComparison
        season_id={league?.season_id}
        isMantra={league?.season_type === 'mantra'}
        setAllComparisons={setComparisons}
      />
      <TradeRating rating={getPerc(comparisons, players ?? [])} />
    </MainLayout>
  );
}
