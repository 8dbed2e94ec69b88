import { NumberSelector } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import type { Amount } from './useAmount';
import { useMaxAssignment, useMyMaxOffer } from './useMaxAmount';

interface AmountStepperProps {
  amount: Amount;
  /** The person's own amount, or one that is not his to choose. */
  shown: number;
  isActive: boolean;
  /** The amount may be what another team pays. */
  mayAssign: boolean;
}

export function AmountStepper({ amount, shown, isActive, mayAssign }: AmountStepperProps) {
  const maxAssignment = useMaxAssignment();
  const maxOffer = useMyMaxOffer();
  const toBeat = useAppSelector(({ auction }) =>
    auction.auction?.player_id ? auction.auction.price + 1 : undefined,
  );
  return (
    <NumberSelector
      key={amount.subject}
      fullwidth
      aria-label={translation.t('price_cardtable_header')}
      preAppend="$"
      value={shown}
      least={toBeat}
      onChange={amount.set}
      min={1}
      max={mayAssign ? maxAssignment : maxOffer}
      // Whoever assigns has to hear that a team cannot pay a price, not find another one in its place.
      keepsTyped={mayAssign}
      isActive={isActive}
      prov={amount.text}
      setProv={amount.setText}
      error={amount.isRefused}
      setError={amount.setRefused}
      addIconTestID="asta-amount-add"
      removeIconTestID="asta-amount-remove"
      editTestID="asta-amount-entry"
    />
  );
}
