import { useUnarchiveStrategy } from '@/api/main/hooks';
import { Dialog } from '@/components/MD';
import { crashReporter } from '@/platform/crashReporter';
import { useAppDispatch } from '@/store/hooks';
import type { Strategy } from '@/store/records/strategies';
import { setShowSnackbar } from '@/store/slices/appGeneral';

interface ConfirmUnarchiveProps {
  strategy: Strategy;
  onBusy: (isBusy: boolean) => void;
  /** Closes this dialog alone. */
  onClose: () => void;
  onDone: () => void;
}

export function ConfirmUnarchive({ strategy, onBusy, onClose, onDone }: ConfirmUnarchiveProps) {
  const { strategy_id, strategy_name } = strategy;
  const unarchiveStrategy = useUnarchiveStrategy();
  const dispatch = useAppDispatch();

  async function unarchive() {
    onBusy(true);
    try {
      await unarchiveStrategy({ strategy_id }).unwrap();
      onDone();
    } catch (error) {
      crashReporter.report('A strategy could not be taken out of the archive', error);
      dispatch(setShowSnackbar({ message: 'Errore nel disarchiviare la strategia', failed: true }));
    } finally {
      onBusy(false);
    }
  }

  return (
    <Dialog
      open
      onClose={onClose}
      title="Conferma disarchiviazione"
      text={`Sei sicuro di voler disarchiviare la strategia "${strategy_name}"?`}
      actionButtonText="Disarchivia"
      actionClick={unarchive}
      testID="confirm-unarchive"
    />
  );
}
