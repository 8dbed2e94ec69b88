import { useState } from 'react';
import { ActionButton } from '@/components/MD';
import { translation } from '@/i18n';
import type { StatSelection } from '@/store/slices/persisted';
import { DialogMultiselectionFilter, type StatisticsToChoose } from './statistics/DialogMultiselectionFilter';

interface FilterStatsProps extends StatisticsToChoose {
  /** Called with what the person has confirmed. */
  onSavedStats: (selection: StatSelection) => void;
}

/** The button that lets one choose the statistics of a table. */
export function FilterStats({ onSavedStats, ...choices }: FilterStatsProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <ActionButton
        icon="filter_alt"
        text={translation.t('filter_statistics')}
        title={translation.t('select_more_statistics')}
        color="secondary"
        onClick={() => setIsOpen(true)}
        testID="filter-stats-btn-FS"
      />
      <DialogMultiselectionFilter
        {...choices}
        openDialog={isOpen}
        handleDialogClose={close}
        onActionClick={(selection) => {
          close();
          onSavedStats(selection);
        }}
      />
    </>
  );
}
