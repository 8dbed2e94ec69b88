import { useDeferredValue, useState } from 'react';
import { GroupButtons, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { ListPlayers } from './lists/ListPlayers';
import { PlayersComparison } from './PlayersComparison';
import { StatsLists } from './StatsLists';

interface PlayersPageProps {
  /** Under the last player, for what floats over the page. In px. */
  footRoom?: number;
}

type PlayersView = 'ranking' | 'listone' | 'compare';

/** The players as a league's page shows them: who leads, everybody, and two side by side. */
export function PlayersPage({ footRoom }: PlayersPageProps) {
  const [view, setView] = useState<PlayersView>('ranking');
  const drawn = useDeferredValue<PlayersView | null>(view, null);
  const season = useAppSelector(({ persisted }) => persisted.season);
  return (
    <View flex1 testID="players-page">
      <View p={1}>
        <GroupButtons
          type="tab"
          selectorColor="success"
          // So that "Comparatore" fits on the narrowest phones.
          fontSize="sm"
          value={view}
          onChange={setView}
          buttons={[
            { id: 'ranking', label: translation.t('ranking_label') },
            { id: 'listone', label: translation.t('player_list_label') },
            { id: 'compare', label: translation.t('comparator_label') },
          ]}
        />
      </View>
      {drawn === 'ranking' ? <StatsLists footRoom={footRoom} /> : null}
      {drawn === 'listone' ? <ListPlayers footRoom={footRoom} /> : null}
      {drawn === 'compare' ? (
        <PlayersComparison
          season_id={season?.season_id}
          isMantra={season?.season_type === 'mantra'}
          footRoom={footRoom}
        />
      ) : null}
    </View>
  );
}
