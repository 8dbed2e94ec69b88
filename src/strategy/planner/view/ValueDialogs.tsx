import { useState } from 'react';
import { Dialog, NumberSelector, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { setOpenModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { FIRST_OWN_TIER, getFasciaName } from '../../strategies/tiers';
import { CELL_TYPES } from '../table/cellTypes';

const close = () => store.dispatch(setOpenModal(false));

function answer(kind: string, details: object) {
  const { modalCallback, modalData } = store.getState().appGeneral;
  close();
  modalCallback?.(kind, { ...modalData, ...details });
}

/** Asks for the value, or explains the column, that the table's cells request. */
export function ValueDialogs() {
  const editor = useAppSelector(({ appGeneral }) => appGeneral.openModal);
  switch (editor) {
    case 'fascia':
    case 'indice':
      return <ChoiceDialog editor={editor} />;
    case 'price':
    case 'percentage':
      return <AmountDialog editor={editor} />;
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
    default:
      return null;
  }
}

function ChoiceDialog({ editor }: { editor: 'fascia' | 'indice' }) {
  const custom_fasce = useAppSelector(({ strategy }) => strategy.strategy?.custom_fasce);
  const ownTiers = Object.keys(custom_fasce ?? {})
    .map(Number)
    .filter((tier) => tier >= FIRST_OWN_TIER);
  const tiers = [1, 2, 3, 4, 5, ...ownTiers].map((id) => ({
    id,
    value: getFasciaName(id, true, undefined, custom_fasce),
  }));
  const levels = [5, 4, 3, 2, 1].map((id) => ({ id, value: String(id) }));
  return (
    <Dialog
      open
      noActions
      onClose={close}
      title={translation.t(editor === 'fascia' ? 'modify_slot_label' : 'modify_index_label')}
      type="list"
      list={editor === 'fascia' ? [...tiers, { id: 0, value: 'NESSUNA FASCIA' }] : levels}
      onListElementClicked={(value) => answer(CELL_TYPES.PICKER, { e: { target: { value } } })}
    />
  );
}

function AmountDialog({ editor }: { editor: 'price' | 'percentage' }) {
  const data = useAppSelector(({ appGeneral }) => appGeneral.modalData);
  const [amount, setAmount] = useState(data && 'prov' in data ? Number(data.prov) || 1 : 1);
  const isPrice = editor === 'price';
  return (
    <Dialog
      open
      onClose={close}
      title={translation.t(isPrice ? 'choose_price_label' : 'choose_budget_label')}
      text={isPrice ? translation.t('price_cardtable_header') : 'Budget'}
      actionClick={() => answer(CELL_TYPES.INPUT, { prov: amount })}
      hideCloseButton
    >
      <View centerCenter>
        <NumberSelector min={1} value={amount} onChange={setAmount} editTestID="value-dialog-amount" />
      </View>
    </Dialog>
  );
}
