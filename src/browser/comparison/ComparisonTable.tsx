/*
 * Puts two players' recent form and one group of statistics next to each other, each player in his
 * own season. The store's lists by season and the two chosen seasons are first joined into two
 * sides, and everything below reads from these. The sides' roles decide which groups have a
 * button, and the chosen group decides which rows are drawn.
 */
import { useState } from 'react';
import { useGetNextMatches } from '@/api/main/hooks';
import { GroupButtons, rgba, theme, View } from '@/components/MD';
import appConfig from '@/config';
import { type TextKey, translation } from '@/i18n';
import { advancedStats, type StatisticCategory } from '@/players/catalogue/advancedStats';
import { serieAPlayers } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import type { SeasonCode } from '@/store/records/players';
import { useIsNarrow } from '../player/header/useIsNarrow';
import { type BothSides, comparedSide, groupsFor } from './comparedSides';
import type { Pair } from './comparisons';
import { LastMatchComparison } from './LastMatchComparison';
import { StatsRow } from './StatsRow';

interface ComparisonTableProps {
  data: Pair;
  /** The left side's, then the right one's. */
  seasonSelected: readonly [SeasonCode, SeasonCode];
  isMantra: boolean;
}

const groupLabels: Readonly<Record<StatisticCategory, TextKey>> = {
  fanta: 'fanta_upperC_label',
  general: 'general_stats_title',
  defense: 'defense_title_acronym',
  attack: 'attack_title_acronym',
  goalkeeper: 'goalkeeper_title_acronym',
};

/** The figures of two players side by side. A longer bar is a larger figure, and no verdict. */
export function ComparisonTable({ data, seasonSelected, isMantra }: ComparisonTableProps) {
  // Lists keyed by season. A season without a list counts as still loading for a side that has a
  // player.
  const players = useAppSelector(serieAPlayers);
  const [nextMatches] = useGetNextMatches({ season: appConfig.season });
  const isNarrow = useIsNarrow();
  // Kept as the person chose it, even while the two players offer no such group.
  const [chosen, setChosen] = useState<StatisticCategory>('fanta');
  const sides: BothSides = [
    comparedSide(data[0], seasonSelected[0], players),
    comparedSide(data[1], seasonSelected[1], players),
  ];
  const groups = groupsFor(sides);
  // A new right player leaves the choice standing. With "goalkeeper" chosen and the only
  // goalkeeper replaced by a forward, that group is gone and "fanta" is shown, which groupsFor
  // includes for every pair. Once a goalkeeper is back, so is the earlier choice.
  const group = groups.includes(chosen) ? chosen : 'fanta';
  // With 13 as the next day, a side in the current season ends at day 12, one in an earlier season
  // at 38.
  const matches = { sides, nextDay: nextMatches?.day };
  return (
    <View spacing={2} pt={2}>
      <View spacing={1}>
        <LastMatchComparison type="mv" title={translation.t('avg_rating_acronym')} {...matches} />
        <LastMatchComparison
          type="bonus-malus"
          title={translation.t('bonus_title').toUpperCase()}
          {...matches}
        />
      </View>
      <View alignItems="center">
        <GroupButtons
          buttons={groups.map((id) => ({ id, label: translation.t(groupLabels[id]).toUpperCase() }))}
          value={group}
          onChange={setChosen}
          size={35}
          bottomWidth={90}
          fontSize={isNarrow && groups.length > 3 ? 'xs' : 'sm'}
          borderRadius={4}
          borderWidth={0}
          backgroundColor={rgba(theme.palette.info.main, 0.3)}
          selectorColor="info"
        />
      </View>
      <View backgroundColor={theme.palette.background.primary} borderRadius={6} px={1} py={1}>
        {advancedStats()[group].map((entry, index) => (
          <StatsRow key={entry.id} entry={entry} sides={sides} isMantra={isMantra} isOdd={index % 2 === 1} />
        ))}
      </View>
    </View>
  );
}
