import { useState } from 'react';
import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { NotesDialog } from './notes/NotesDialog';
import { AmountDialog } from './values/AmountDialog';
import { closeDialog } from './values/answerRequest';
import { ChoiceDialog } from './values/ChoiceDialog';
import { CommentDialog } from './values/CommentDialog';

/** Asks for the one value that a screen has requested with `setOpenModal`, or explains a column. */
export function UpdatePlayerInfoModals() {
  const request = useRequestNumber();
  return (
    <>
      <RequestedDialog key={request} />
      <NotesDialog />
    </>
  );
}

/** Another one for each request, so that nothing typed for one player is left when the next one's dialog opens. */
function useRequestNumber(): number {
  const data = useAppSelector(({ appGeneral }) => appGeneral.modalData);
  const callback = useAppSelector(({ appGeneral }) => appGeneral.modalCallback);
  const [request, setRequest] = useState({ data, callback, number: 0 });
  if (request.data !== data || request.callback !== callback) {
    setRequest({ data, callback, number: request.number + 1 });
  }
  return request.number;
}

function RequestedDialog() {
  const editor = useAppSelector(({ appGeneral }) => appGeneral.openModal);
  switch (editor) {
    case 'fascia':
    case 'indice':
    case 'role':
      return <ChoiceDialog editor={editor} />;
    case 'price':
    case 'percentage':
      return <AmountDialog editor={editor} />;
    case 'comment':
      return <CommentDialog />;
    case 'altre_leghe':
      return (
        <Explanation
          title={translation.t('average_price_other_auctions')}
          text={translation.t('average_price_other_leagues_text')}
        />
      );
    case 'quotazione':
      return <Explanation title="Quotazione" text={translation.t('revidazurid_quote_info_text')} />;
    default:
      return null;
  }
}

function Explanation(texts: { title: string; text: string }) {
  return <Dialog open noActions onClose={closeDialog} {...texts} />;
}
