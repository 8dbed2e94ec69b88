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
  const league = useAppSelector(({ persisted }) => persisted.season);
  const ruleSet = league?.season_type;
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
      {drawn === 'ranking' ? <StatsLists ruleSet={ruleSet} footRoom={footRoom} /> : null}
      {drawn === 'listone' ? <ListPlayers ruleSet={ruleSet} footRoom={footRoom} /> : null}
      {drawn === 'compare' ? (
        <PlayersComparison
          season_id={league?.season_id}
          isMantra={ruleSet === 'mantra'}
          footRoom={footRoom}
        />
      ) : null}
    </View>
  );
}
