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
  const isPrice = request.type === 'price';
  // A player may well cost less than one percent of the credits.
  const least = isPrice ? 1 : 0;
  const [amount, setAmount] = useState(request.data?.prov || least);
  const name = isPrice ? translation.t('price_cardtable_header') : 'Budget';
  return (
    <Dialog
      open
      onClose={onClose}
      title={translation.t(isPrice ? 'choose_price_label' : 'choose_budget_label')}
      text={name}
      actionClick={() => answerRequest(request, amount)}
      hideCloseButton
    >
      <View centerCenter>
        <NumberSelector
          aria-label={name}
          min={least}
          value={amount}
          onChange={setAmount}
          editTestID="value-dialog-amount"
        />
      </View>
    </Dialog>
  );
}
