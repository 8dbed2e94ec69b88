import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { mixpanel_events, trackEvent } from '@/analytics';
import { theme } from '@/components/MD';
import { ScrollView } from '@/platform/scrollers';
import { useAppDispatch } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';
import { setInputModal } from '@/store/slices/appGeneral';
import { Comparison } from './comparison/Comparison';
import { type Comparisons, type Side, withPlayer } from './comparison/comparisons';
import { useComparisons } from './comparison/useComparisons';
import { usePairsInSight } from './comparison/usePairsInSight';

interface PlayersComparisonProps {
  /** Of the league whose list is shown. */
  season_id?: string;
  isMantra: boolean;
  /** Hears of the list when it appears and whenever it changes. */
  setAllComparisons?: (comparisons: Comparisons) => void;
  /** Under the last pair, for what floats over the page. In px. */
  footRoom?: number;
}

/** Players side by side, in as many pairs as the person likes. Each league has its own. */
export function PlayersComparison(props: PlayersComparisonProps) {
  return <LeagueComparisons key={props.season_id} {...props} />;
}

function LeagueComparisons({ season_id, isMantra, setAllComparisons, footRoom = 0 }: PlayersComparisonProps) {
  const dispatch = useAppDispatch();
  const [comparisons, change] = useComparisons(season_id);
  useEffect(() => setAllComparisons?.(comparisons), [setAllComparisons, comparisons]);

  // What is picked in it would go into the list of a league that is no longer shown.
  useEffect(() => () => void dispatch(setInputModal(false)), [dispatch]);

  const { drawn, scroller } = usePairsInSight(comparisons.length);

  function choose(index: number, side: Side, player: PlayerWithStats | null) {
    trackEvent(mixpanel_events.stagione_comparazione_giocatore_selezionato);
    change(withPlayer(comparisons, index, side, player));
  }
  return (
    <ScrollView
      {...scroller}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.column, { paddingBottom: FOOT + footRoom }]}
      testID="comparisons"
    >
      {comparisons.slice(0, drawn).map((pair, index) => (
        <Comparison
          // biome-ignore lint/suspicious/noArrayIndexKey: its choosers stay, and with them an open picker
          key={index}
          comparisonData={pair}
          isMantra={isMantra}
          onChange={(side, player) => choose(index, side, player)}
        />
      ))}
    </ScrollView>
  );
}

/** In px. */
const FOOT = 16;

const styles = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: theme.breakpoints.values.md,
    alignSelf: 'center',
    gap: 24,
    padding: 8,
  },
});
