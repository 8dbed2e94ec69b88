/*
 * Draws the dialog for the value request held in the store. The request's type picks the dialog,
 * and the dialog itself passes the answer to the request's callback. Closing sets the stored
 * request to false, which unmounts the dialog, so there is no open state here to keep in step. One
 * request is held at a time, and a new one takes the place of the old.
 */
import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Numbered, ValueEditorRequest } from '@/store/records/requests';
import { setOpenModal } from '@/store/slices/appGeneral';
import { AmountDialog } from './values/AmountDialog';
import { ChoiceDialog, TierDialog } from './values/ChoiceDialog';
import { CommentDialog } from './values/CommentDialog';

/** Asks for the one value that a screen has requested with `setOpenModal`, or explains a column. */
export function UpdatePlayerInfoModals() {
  const request = useAppSelector(({ appGeneral }) => appGeneral.openModal);
  // Nothing typed for one player is left when the next one's dialog opens.
  return request ? <RequestedDialog key={request.number} request={request} /> : null;
}

/**
 * Highest first, which is the order in which the choices are listed.
 */
const levels = [5, 4, 3, 2, 1].map((id) => ({ id, value: String(id) }));

function RequestedDialog({ request }: { request: Numbered<ValueEditorRequest> }) {
  const dispatch = useAppDispatch();
  const close = () => dispatch(setOpenModal(false));
  switch (request.type) {
    case 'fascia':
      return <TierDialog request={request} onClose={close} />;
    case 'indice':
      return (
        <ChoiceDialog
          request={request}
          title={translation.t('modify_index_label')}
          choices={levels}
          onClose={close}
        />
      );
    // The option object itself serves as the id, so the callback receives the full entry while the
    // list shows its value.
    case 'role':
      return (
        <ChoiceDialog
          request={request}
          title={translation.t('choose_role_label')}
          choices={request.data.options.map((option) => ({ id: option, value: option.value }))}
          onClose={close}
        />
      );
    // Both amounts share one dialog, which can tell them apart by the request's type.
    case 'price':
    case 'percentage':
      return <AmountDialog request={request} onClose={close} />;
    case 'comment':
      return <CommentDialog request={request} onClose={close} />;
    // This type and the next one explain a column: they have no action button and call nothing
    // back.
    case 'altre_leghe':
      return (
        <Dialog
          open
          noActions
          onClose={close}
          title={translation.t('average_price_other_auctions')}
          text={translation.t('average_price_other_leagues_text')}
        />
      );
    case 'quotazione':
      return (
        <Dialog
          open
          noActions
          onClose={close}
          title="Quotazione"
          text={translation.t('revidazurid_quote_info_text')}
        />
      );
  }
}
