import { useState } from 'react';
import { Dialog, useTakenAway } from '@/components/MD';
import { translation } from '@/i18n';
import type { AskedFor } from '@/store/records/requests';
import { answerRequest } from './answerRequest';

interface CommentDialogProps {
  request: AskedFor<'comment'>;
  onClose: () => void;
}

export function CommentDialog({ request, onClose }: CommentDialogProps) {
  const { prov, draft, keep } = request.data;
  const saved = prov ?? '';
  const [comment, setComment] = useState(draft ?? saved);
  const isChanged = comment !== saved;
  const decide = useTakenAway(() => {
    if (isChanged) keep?.(comment);
  });

  function drop() {
    decide();
    onClose();
  }
  function save() {
    decide();
    return answerRequest(request, comment);
  }
  return (
    <Dialog
      open
      onClose={drop}
      isChanged={isChanged}
      saveChanges={save}
      title={translation.t('write_note_label')}
      type="multiline"
      inputValue={comment}
      onInputChange={({ value }) => setComment(value)}
      actionClick={save}
    />
  );
}
