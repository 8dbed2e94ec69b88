import type BottomSheet from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { TitledSheet } from '@/components/layout/TitledSheet';
import { Chip, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import {
  advancedStats,
  type StatisticCategory,
  type StatisticEntry,
} from '@/players/catalogue/advancedStats';
import { categoriesMap } from '@/players/catalogue/categoriesMap';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setOpenStatsSelector, setSelectedStat } from '@/store/slices/appGeneral';

/** In ms: the chosen chip is seen before the sheet goes down. */
const CLOSING_DELAY = 200;

/** Chooses the statistic by which the ranking goes. */
export function StatsSelector() {
  const isOpen = useAppSelector(({ appGeneral }) => appGeneral.openStatsSelector);
  return isOpen ? <StatisticSheet /> : null;
}

function StatisticSheet() {
  const dispatch = useAppDispatch();
  const sheet = useRef<BottomSheet>(null);
  const chosen = useAppSelector(({ appGeneral }) => appGeneral.selectedStat?.id);
  const catalogue = advancedStats();

  function choose(statistic: StatisticEntry) {
    dispatch(setSelectedStat(statistic));
    setTimeout(() => sheet.current?.close(), CLOSING_DELAY);
  }
  return (
    <TitledSheet
      title={translation.t('statistics_title_upperC')}
      sheet={sheet}
      onClose={() => dispatch(setOpenStatsSelector(false))}
      testID="stats-selector"
    >
      {(Object.keys(catalogue) as StatisticCategory[]).map((category) => (
        <View key={category} spacing={2}>
          <Typography variant="h6" role="heading" uppercase>
            {categoriesMap()[category]}
          </Typography>
          <View direction="row" wrap spacing={1.5}>
            {catalogue[category].map((statistic) => (
              <Chip
                key={statistic.id}
                label={statistic.name}
                isSelected={statistic.id === chosen}
                onClick={() => choose(statistic)}
                height={31}
                fontSize={14}
                testID={`${statistic.name}-chip-SS`}
              />
            ))}
          </View>
        </View>
      ))}
    </TitledSheet>
  );
}
