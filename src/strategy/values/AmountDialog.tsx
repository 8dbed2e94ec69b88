import { useState } from 'react';
import { Dialog, NumberSelector, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { CELL_TYPES } from '../planner/table/cellTypes';
import { answerRequest, closeDialog } from './answerRequest';

export function AmountDialog({ editor }: { editor: 'price' | 'percentage' }) {
  const data = useAppSelector(({ appGeneral }) => appGeneral.modalData);
  const [amount, setAmount] = useState(data && 'prov' in data ? Number(data.prov) || 1 : 1);
  const index = data && 'index' in data ? data.index : undefined;
  const isPrice = editor === 'price';
  return (
    <Dialog
      open
      onClose={closeDialog}
      title={translation.t(isPrice ? 'choose_price_label' : 'choose_budget_label')}
      text={isPrice ? translation.t('price_cardtable_header') : 'Budget'}
      actionClick={() => answerRequest(CELL_TYPES.INPUT, { prov: amount, index })}
      hideCloseButton
    >
      <View centerCenter>
        <NumberSelector min={1} value={amount} onChange={setAmount} editTestID="value-dialog-amount" />
      </View>
    </Dialog>
  );
}
