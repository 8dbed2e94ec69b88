/*
 * Lists the catalogue as chips in a bottom sheet and stores the tapped statistic as the selected
 * one. The flag openStatsSelector decides whether the sheet exists. A tap closes the sheet through
 * its ref, and the sheet's onClose then clears the flag, which unmounts it.
 */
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
  // With the sheet in a component of its own, no catalogue is built and no chip listens to the
  // store while it is closed.
  const isOpen = useAppSelector(({ appGeneral }) => appGeneral.openStatsSelector);
  return isOpen ? <StatisticSheet /> : null;
}

function StatisticSheet() {
  const dispatch = useAppDispatch();
  const sheet = useRef<BottomSheet>(null);
  const catalogue = advancedStats();

  function choose(statistic: StatisticEntry) {
    dispatch(setSelectedStat(statistic));
    // Clearing the flag here would remove the sheet at once instead of letting it go down. It may
    // already be gone when the time is up, in which case the ref is empty and nothing happens.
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
              <StatisticChip key={statistic.id} statistic={statistic} onChoose={choose} />
            ))}
          </View>
        </View>
      ))}
    </TitledSheet>
  );
}

interface StatisticChipProps {
  statistic: StatisticEntry;
  onChoose: (statistic: StatisticEntry) => void;
}

/** Knows by itself whether it is chosen: of some sixty, a press changes two. */
function StatisticChip({ statistic, onChoose }: StatisticChipProps) {
  // The selector yields a boolean, so going from "fmv" to "assist" redraws just the chips of those
  // two. Ids are compared because the stored entry need not be the same object as the one in the
  // catalogue.
  const isSelected = useAppSelector(({ appGeneral }) => appGeneral.selectedStat?.id === statistic.id);
  return (
    <Chip
      label={statistic.name}
      isSelected={isSelected}
      onClick={() => onChoose(statistic)}
      height={31}
      fontSize={14}
      testID={`${statistic.name}-chip-SS`}
    />
  );
}
