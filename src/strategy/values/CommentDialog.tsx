import { useState } from 'react';
import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { answerRequest, closeDialog } from './answerRequest';

export function CommentDialog() {
  const data = useAppSelector(({ appGeneral }) => appGeneral.modalData);
  const [comment, setComment] = useState(data && 'prov' in data ? String(data.prov ?? '') : '');
  return (
    <Dialog
      open
      onClose={closeDialog}
      title={translation.t('write_note_label')}
      type="multiline"
      inputValue={comment}
      onInputChange={({ value }) => setComment(value)}
      actionClick={() => answerRequest('comment', comment)}
    />
  );
}
