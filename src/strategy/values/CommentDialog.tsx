import { useState } from 'react';
import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import type { AskedFor } from '@/store/records/requests';
import { answerRequest } from './answerRequest';

interface CommentDialogProps {
  request: AskedFor<'comment'>;
  onClose: () => void;
}

export function CommentDialog({ request, onClose }: CommentDialogProps) {
  const [comment, setComment] = useState(request.data.prov ?? '');
  return (
    <Dialog
      open
      onClose={onClose}
      title={translation.t('write_note_label')}
      type="multiline"
      inputValue={comment}
      onInputChange={({ value }) => setComment(value)}
      actionClick={() => answerRequest(request, comment)}
    />
  );
}
