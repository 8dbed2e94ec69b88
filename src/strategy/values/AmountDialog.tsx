import { useState } from 'react';
import { Dialog, NumberSelector, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AskedFor } from '@/store/records/requests';
import { answerRequest } from './answerRequest';

interface AmountDialogProps {
  request: AskedFor<'price' | 'percentage'>;
  onClose: () => void;
}

export function AmountDialog({ request, onClose }: AmountDialogProps) {
  const [amount, setAmount] = useState(request.data?.prov || 1);
  const isPrice = request.type === 'price';
  return (
    <Dialog
      open
      onClose={onClose}
      title={translation.t(isPrice ? 'choose_price_label' : 'choose_budget_label')}
      text={isPrice ? translation.t('price_cardtable_header') : 'Budget'}
      actionClick={() => answerRequest(request, amount)}
      hideCloseButton
    >
      <View centerCenter>
        <NumberSelector min={1} value={amount} onChange={setAmount} editTestID="value-dialog-amount" />
      </View>
    </Dialog>
  );
}
