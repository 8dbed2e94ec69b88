/*
 * Asks for confirmation before one strategy is unarchived and reports the start and end of the
 * request through onBusy. Any failure that useAction holds is shown as one fixed text.
 */
import { Dialog, FailureLine, useAction } from '@/components/MD';
import type { Strategy } from '@/store/records/strategies';
import { unarchiveStrategy } from '../strategies/strategyActions';

interface ConfirmUnarchiveProps {
  strategy: Strategy;
  onBusy: (isBusy: boolean) => void;
  /** Closes this dialog alone. */
  onClose: () => void;
  onDone: () => void;
}

export function ConfirmUnarchive({ strategy, onBusy, onClose, onDone }: ConfirmUnarchiveProps) {
  const { run, failure } = useAction();

  async function unarchive() {
    onBusy(true);
    try {
      await unarchiveStrategy(strategy.strategy_id);
      // Skipped when the request fails: the rejection passes through finally and on to run, so
      // onDone means success alone.
      onDone();
    } finally {
      onBusy(false);
    }
  }

  return (
    <Dialog
      open
      onClose={onClose}
      title="Conferma disarchiviazione"
      text={`Sei sicuro di voler disarchiviare la strategia "${strategy.strategy_name}"?`}
      actionButtonText="Disarchivia"
      actionClick={() => run(unarchive)}
      testID="confirm-unarchive"
    >
      <FailureLine>{failure && 'Errore nel disarchiviare la strategia'}</FailureLine>
    </Dialog>
  );
}
