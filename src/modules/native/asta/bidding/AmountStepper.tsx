import { NumberSelector } from '@/components/MD';
import { selectActivePlayer } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import type { Amount } from './useAmount';
import { useMaxAssignment, useMyMaxOffer } from './useMaxAmount';

interface AmountStepperProps {
  amount: Amount;
  /** An amount that is not the person's to choose. */
  given?: number;
  isAssigning: boolean;
}

export function AmountStepper({ amount, given, isAssigning }: AmountStepperProps) {
  const hasPlayer = useAppSelector((state) => Boolean(selectActivePlayer(state)));
  const maxAssignment = useMaxAssignment();
  const maxOffer = useMyMaxOffer();
  return (
    <NumberSelector
      fullwidth
      minWidth={140}
      preAppend="$"
      value={given ?? amount.value}
      onChange={amount.set}
      min={1}
      max={isAssigning ? maxAssignment : maxOffer}
      // Whoever assigns has to hear that a team cannot pay a price, not find another one in its place.
      keepsTyped={isAssigning}
      isActive={hasPlayer && given === undefined}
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
