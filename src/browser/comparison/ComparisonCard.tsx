import { memo, useState } from 'react';
import { compare, rgba, theme, View } from '@/components/MD';
import appConfig from '@/config';
import { chosenSeason } from '@/players/loading/chosenSeason';
import { useGetPrevPlayersStats } from '@/players/loading/useGetPrevPlayersStats';
import { useAppSelector } from '@/store/hooks';
import type { SeasonCode } from '@/store/records/players';
import { ComparisonTable } from './ComparisonTable';
import type { Pair } from './comparisons';
import { PlayerInfo } from './PlayerInfo';

interface ComparisonCardProps {
  comparisonData: Pair;
  isMantra: boolean;
}

/** Two players, each in a season of his own. The list is read anew at each change: equal players stay as they are. */
export const ComparisonCard = memo(function ComparisonCard({
  comparisonData,
  isMantra,
}: ComparisonCardProps) {
  const [left, right] = comparisonData;
  const [leftSeason, setLeftSeason] = useSeason();
  const [rightSeason, setRightSeason] = useSeason();
  return (
    <View
      borderRadius={theme.borders.borderRadius.card}
      backgroundColor={theme.palette.background.secondary}
      p={1}
    >
      <View direction="row" spacing={1} divider={rgba('white', 0.2)}>
        <PlayerInfo
          comparisonData={left}
          seasonSelected={leftSeason}
          onSeasonSelectedChanged={setLeftSeason}
          isMantra={isMantra}
          alignItems="flex-start"
        />
        <PlayerInfo
          comparisonData={right}
          seasonSelected={rightSeason}
          onSeasonSelectedChanged={setRightSeason}
          isMantra={isMantra}
          alignItems="flex-end"
        />
      </View>
      <ComparisonTable data={comparisonData} seasonSelected={[leftSeason, rightSeason]} isMantra={isMantra} />
    </View>
  );
}, compare);

/** One side's season, whose players are loaded. One that cannot be had gives way to the current one. */
function useSeason() {
  const [season, setSeason] = useState<SeasonCode>(useAppSelector(chosenSeason));
  useGetPrevPlayersStats(season, () => setSeason(appConfig.currentSeason));
  return [season, setSeason] as const;
}
