import { selectStrategy } from '@/auth/selectStrategy';
import { Dialog } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import type { Strategy } from '@/store/records/strategies';

interface StrategyPickerProps {
  open: boolean;
  onClose: () => void;
  strategies: readonly Strategy[];
  selected: Strategy;
}

/** Changes to another strategy of the coming season. */
export function StrategyPicker({ open, onClose, strategies, selected }: StrategyPickerProps) {
  const planned = strategies.filter(({ season }) => season === appConfig.nextSeason);

  function pick(strategy_id: string) {
    const strategy = planned.find((own) => own.strategy_id === strategy_id);
    if (strategy) selectStrategy(strategy);
    onClose();
  }
  return (
    <Dialog
      open={open}
      onClose={onClose}
      title={translation.t('strategy_label')}
      type="list"
      list={planned.map(({ strategy_id, strategy_name }) => ({ id: strategy_id, value: strategy_name }))}
      selectedFromList={selected.strategy_id}
      onListElementClicked={pick}
      hideCloseButton
    />
  );
}
