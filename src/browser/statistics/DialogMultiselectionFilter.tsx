/*
 * Offers the statistics of a catalogue as tiles in a full-screen dialog and hands the confirmed
 * choice to the caller. The saved selection is shown until a tile is pressed; from then on an
 * edited one lives in local state, and both closing and confirming drop it. A press that
 * toggleStatistic turns down leaves the choice as it is and opens a second dialog that names the
 * limit.
 */
import { useDeferredValue, useState } from 'react';
import { Dialog, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { ScrollView } from '@/platform/scrollers';
import type { StatisticCategory, StatisticEntry } from '@/players/catalogue/advancedStats';
import type { StatSelection } from '@/store/slices/persisted';
import { FilterButton } from './FilterButton';
import { chosenStatistics, toggleStatistic } from './statisticSelection';

export interface StatisticsToChoose {
  savedSelection?: StatSelection | null;
  /** Chosen until something is saved. */
  defaultSelection: StatSelection;
  /** The most statistics that may be chosen; any number unless given. */
  maxStatsSelection?: number;
  /** What there is to choose from. */
  filterMap: Readonly<Record<StatisticCategory, readonly StatisticEntry[]>>;
}

interface DialogMultiselectionFilterProps extends StatisticsToChoose {
  openDialog: boolean;
  handleDialogClose: () => void;
  /** Called with what is chosen when the person confirms it. */
  onActionClick: (selection: StatSelection) => void;
  hideCloseButton?: boolean;
}

interface Choice {
  /** Null until the person changes something. */
  edited: StatSelection | null;
  /** One more was wanted than there may be. */
  isRefused: boolean;
}

/**
 * Being one shared object, it can be set again on an untouched dialog without React seeing a
 * change of state.
 */
const untouched: Choice = { edited: null, isRefused: false };

/** Chooses several statistics at once. What is not confirmed is forgotten. */
export function DialogMultiselectionFilter({
  openDialog,
  handleDialogClose,
  onActionClick,
  hideCloseButton = true,
  savedSelection,
  defaultSelection,
  maxStatsSelection,
  filterMap,
}: DialogMultiselectionFilterProps) {
  const [{ edited, isRefused }, setChoice] = useState(untouched);
  // Null and undefined both fall back to the default; a saved selection that holds no statistics
  // is still respected.
  const saved = savedSelection ?? defaultSelection;
  const selection = edited ?? saved;
  // Some sixty tiles come after the frame around them.
  const areTilesDrawn = useDeferredValue(openDialog);

  function toggle(category: StatisticCategory, id: string) {
    // The updater starts from the latest choice, so two quick presses both count instead of the
    // second undoing the first.
    setChoice((choice) => {
      const next = toggleStatistic(choice.edited ?? saved, category, id, maxStatsSelection);
      // With 15 chosen of at most 16, the next press gives a selection of 16. One more gives none:
      // `edited` stays as it was and only the refusal is raised.
      return next ? { edited: next, isRefused: false } : { ...choice, isRefused: true };
    });
  }
  function close() {
    // The component can stay mounted while the dialog is closed, so edits left here would show up
    // at the next opening.
    setChoice(untouched);
    handleDialogClose();
  }
  function confirm() {
    setChoice(untouched);
    // `selection` belongs to the current render, so the reset just before does not touch it. If
    // nothing was changed, the saved or default selection is handed over. Closing is left to the
    // caller, who owns openDialog.
    onActionClick(selection);
  }

  // One set serves both the number in the subtitle and the mark on each tile.
  const chosen = chosenStatistics(selection);
  // Without a limit the subtitle is left out, so the undefined maximum never gets into its text.
  const counts = { numberSelectedStats: chosen.size, maxStatsSelection };
  return (
    <Dialog
      open={openDialog}
      onClose={close}
      fullScreen
      pxContent={0}
      paddingContainer={0}
      title={translation.t('select_statistics_title')}
      subTitle={maxStatsSelection === undefined ? undefined : translation.t('selected_stats_text', counts)}
      hideCloseButton={hideCloseButton}
      actionClick={confirm}
      testID="multi-selection"
    >
      <ScrollView testID="multi-selection">
        <View divider spacing={2} pb={2}>
          {(areTilesDrawn ? (Object.keys(filterMap) as StatisticCategory[]) : []).map((category, index) => (
            <View key={category} direction="row" wrap justify="center" spacing={1} px={1}>
              {filterMap[category].map((element) => (
                <FilterButton
                  key={element.id}
                  element={element}
                  category={category}
                  index={index}
                  isSelected={chosen.has(element.id)}
                  handleClick={toggle}
                />
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
      <Dialog
        open={isRefused}
        onClose={() => setChoice((choice) => ({ ...choice, isRefused: false }))}
        title={translation.t('max_statistics_reached_text')}
        noActions
        testID="max-statistics"
      >
        <Typography align="center">
          {translation.t('maximum_filter_selection_text', { maxStatsSelection })}
        </Typography>
      </Dialog>
    </Dialog>
  );
}
