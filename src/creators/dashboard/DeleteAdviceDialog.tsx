import type { MainArgument } from '@/api/main/methodsMap';
import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import type { AdviceRequest } from '@/store/records/creators';
import { deleteAdvice } from './deleteAdvice';

interface DeleteAdviceDialogProps {
  /** The dialog is open while there is one. */
  request: AdviceRequest | undefined;
  list: MainArgument<'getAdviceRequests'>;
  onClose: () => void;
}

export function DeleteAdviceDialog({ request, list, onClose }: DeleteAdviceDialogProps) {
  return (
    <Dialog
      open={Boolean(request)}
      onClose={onClose}
      title={translation.t('remove_advice_label')}
      subTitle={translation.t('confirm_advice_removal_text')}
      actionClick={request && (() => deleteAdvice(request.id, list).then(onClose))}
      testID="delete-advice"
    />
  );
}
