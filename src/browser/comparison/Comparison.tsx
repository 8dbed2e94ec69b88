import { useDeferredValue } from 'react';
import { View } from '@/components/MD';
import type { PlayerWithStats } from '@/store/records/players';
import { ComparisonCard } from './ComparisonCard';
import type { Pair, Side } from './comparisons';
import { PlayerSelector } from './PlayerSelector';

interface ComparisonProps {
  comparisonData: Pair;
  isMantra: boolean;
  onChange: (side: Side, player: PlayerWithStats | null) => void;
}

/** One pair: who is compared, and what the seasons say about them. */
export function Comparison({ comparisonData, isMantra, onChange }: ComparisonProps) {
  // Whoever was picked stands in his place at once, his figures after it.
  const compared = useDeferredValue(comparisonData);
  const [left, right] = compared;
  // Another left player starts afresh with the seasons and the statistics that are shown.
  const identity = left?.player_id ?? right?.player_id;
  return (
    <View spacing={2}>
      <View direction="row" spacing={2}>
        {([0, 1] as const).map((side) => (
          <PlayerSelector
            key={side}
            player={comparisonData[side]}
            isMantra={isMantra}
            onChange={(player) => onChange(side, player)}
            testID={`compared-${side}`}
          />
        ))}
      </View>
      {identity ? <ComparisonCard key={identity} comparisonData={compared} isMantra={isMantra} /> : null}
    </View>
  );
}
