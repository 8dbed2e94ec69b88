import { PlatformView } from '@/components/MD';
import { useAppSelector } from '@/store/hooks';
import { AmountStepper } from './AmountStepper';
import { AssignButton, CancelAssignmentButton, ConfirmAssignmentButton } from './AssignmentButtons';
import { BudgetLine } from './BudgetLine';
import { BUTTON_GAP } from './biddingWidths';
import { CallButton } from './CallButton';
import { FoldButton } from './FoldButton';
import type { FooterControl } from './footerControls';
import { NewControl } from './NewControl';
import { OfferButton } from './OfferButton';
import { TeamSelection } from './TeamSelection';
import type { Amount } from './useAmount';
import { useCall } from './useCall';
import { useListedPrice } from './useListedPrice';

interface BiddingBlockProps {
  controls: readonly FooterControl[];
  amount: Amount;
}

/** The amount, what can be done with it, and what it leaves. */
export function BiddingBlock({ controls, amount }: BiddingBlockProps) {
  const isIdle = useAppSelector(({ asta }) => !asta.activePlayerId);
  const hasListedPrice = useListedPrice() !== undefined;
  const call = useCall(amount.value);
  /** Before a choice there is nothing to pay, and an assigned player may be somebody else's. */
  const isPaying = useAppSelector(
    ({ asta }) => Boolean(asta.activePlayerId) && asta.auctionState !== 'assign',
  );
  const offers = (control: FooterControl) => controls.includes(control);

  const listed = offers('call') && hasListedPrice ? call.price : undefined;
  const shown = listed ?? amount.value;
  return (
    <PlatformView style={styles.block}>
      {offers('teams') ? <TeamSelection /> : null}
      <PlatformView style={styles.row}>
        <NewControl isTappedOn style={[styles.stepper, isIdle && styles.idle]}>
          <AmountStepper
            amount={amount}
            shown={shown}
            isActive={!isIdle && listed === undefined}
            mayAssign={offers('assign') || offers('confirmAssignment')}
          />
        </NewControl>
        {offers('call') ? <CallButton call={call} /> : null}
        {offers('offer') ? <OfferButton amount={amount} /> : null}
        {offers('fold') ? <FoldButton amount={amount} /> : null}
        {offers('assign') ? <AssignButton amount={amount.value} /> : null}
        {offers('confirmAssignment') ? <ConfirmAssignmentButton amount={amount.value} /> : null}
        {offers('cancelAssignment') ? <CancelAssignmentButton /> : null}
      </PlatformView>
      <BudgetLine amount={isPaying ? shown : 0} />
    </PlatformView>
  );
}

const styles = {
  block: { gap: 3 },
  row: { height: 44, flexDirection: 'row', alignItems: 'center', gap: BUTTON_GAP },
  stepper: { flex: 1, minWidth: 140, flexDirection: 'row' },
  idle: { opacity: 0.3 },
} as const;
