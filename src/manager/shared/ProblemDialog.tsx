import { Dialog, Typography } from '@/components/MD';
import { translation } from '@/i18n';

interface ProblemDialogProps {
  /** Why the game has not done what was asked; nothing keeps the dialog closed. */
  problem: string | undefined;
  onClose: () => void;
}

export function ProblemDialog({ problem, onClose }: ProblemDialogProps) {
  return (
    <Dialog
      open={problem !== undefined}
      title={translation.t('error_label')}
      onClose={onClose}
      hideCloseButton
      testID="problem"
    >
      <Typography align="center">{problem}</Typography>
    </Dialog>
  );
}
