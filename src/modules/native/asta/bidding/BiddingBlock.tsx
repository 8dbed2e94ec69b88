import { PlatformView } from '@/components/MD';
import { selectActivePlayer } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { AmountStepper } from './AmountStepper';
import { AssignButton, CancelAssignmentButton, ConfirmAssignmentButton } from './AssignmentButtons';
import { BudgetLine } from './BudgetLine';
import { CallButton } from './CallButton';
import { FoldButton } from './FoldButton';
import type { FooterControl } from './footerControls';
import { OfferButton } from './OfferButton';
import { TeamSelection } from './TeamSelection';
import type { Amount } from './useAmount';
import { useListedPrice } from './useListedPrice';

interface BiddingBlockProps {
  controls: readonly FooterControl[];
  amount: Amount;
}

/** The amount, what can be done with it, and what it leaves. */
export function BiddingBlock({ controls, amount }: BiddingBlockProps) {
  const isIdle = useAppSelector((state) => !selectActivePlayer(state));
  const listed = useListedPrice();
  const watched = useAppSelector(({ auction }) => auction.assignment?.price);
  const offers = (control: FooterControl) => controls.includes(control);

  const given = offers('call') ? listed : controls.length === 1 ? watched : undefined;
  return (
    <PlatformView style={styles.block}>
      {offers('teams') ? <TeamSelection /> : null}
      <PlatformView style={[styles.row, (isIdle || controls.length === 1) && styles.idle]}>
        <AmountStepper amount={amount} given={given} isAssigning={offers('confirmAssignment')} />
        {offers('call') ? <CallButton amount={amount.wanted} /> : null}
        {offers('offer') ? <OfferButton amount={amount} /> : null}
        {offers('fold') ? <FoldButton amount={amount} /> : null}
        {offers('assign') ? <AssignButton /> : null}
        {offers('confirmAssignment') ? <ConfirmAssignmentButton amount={amount.wanted} /> : null}
        {offers('cancelAssignment') ? <CancelAssignmentButton /> : null}
      </PlatformView>
      <BudgetLine amount={given ?? amount.value} />
    </PlatformView>
  );
}

const styles = {
  block: { gap: 3 },
  row: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  idle: { opacity: 0.3 },
} as const;
