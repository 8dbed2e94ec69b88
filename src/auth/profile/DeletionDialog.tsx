import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';

interface DeletionDialogProps {
  open: boolean;
  onClose: () => void;
  onConfirm: () => Promise<void>;
}

export function DeletionDialog({ open, onClose, onConfirm }: DeletionDialogProps) {
  return (
    <Dialog
      open={open}
      onClose={onClose}
      title={translation.t('are_you_sure_label')}
      text={translation.t('account_deletion_explanation_text')}
      actionClick={onConfirm}
      actionButtonColor="error"
      testID="delete-account"
    />
  );
}
