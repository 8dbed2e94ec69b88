import { useDeferredValue, useEffect } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { View } from '@/components/MD';
import { useAppDispatch } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';
import { setInputModal } from '@/store/slices/appGeneral';
import { Comparison } from './comparison/Comparison';
import { type Comparisons, type Side, withPlayer } from './comparison/comparisons';
import { useComparisons } from './comparison/useComparisons';

interface PlayersComparisonProps {
  /** Of the league whose list is shown. */
  season_id?: string;
  isMantra: boolean;
  /** Hears of the list when it appears and whenever it changes. */
  setAllComparisons?: (comparisons: Comparisons) => void;
}

/** Players side by side, in as many pairs as the person likes. Each league has its own. */
export function PlayersComparison(props: PlayersComparisonProps) {
  return <LeagueComparisons key={props.season_id} {...props} />;
}

function LeagueComparisons({ season_id, isMantra, setAllComparisons }: PlayersComparisonProps) {
  const dispatch = useAppDispatch();
  const [comparisons, change] = useComparisons(season_id);
  useEffect(() => setAllComparisons?.(comparisons), [setAllComparisons, comparisons]);

  // What is picked in it would go into the list of a league that is no longer shown.
  useEffect(() => () => void dispatch(setInputModal(false)), [dispatch]);

  // One pair fills the window: the others are drawn while the page already answers.
  const areAllDrawn = useDeferredValue(true, false);

  function choose(index: number, side: Side, player: PlayerWithStats | null) {
    trackEvent(mixpanel_events.stagione_comparazione_giocatore_selezionato);
    change(withPlayer(comparisons, index, side, player));
  }
  return (
    <View spacing={3} p={1}>
      {comparisons.slice(0, areAllDrawn ? undefined : 1).map((pair, index) => (
        <Comparison
          // biome-ignore lint/suspicious/noArrayIndexKey: its choosers stay, and with them an open picker
          key={index}
          comparisonData={pair}
          isMantra={isMantra}
          onChange={(side, player) => choose(index, side, player)}
        />
      ))}
    </View>
  );
}
