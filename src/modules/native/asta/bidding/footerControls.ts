import type { AuctionLeague, RoomState } from '@/store/records/auctions';

export type FooterControl =
  /** Ends a bidding that is over, one way or the other. */
  | 'reopen'
  | 'confirmPurchase'
  | 'waitingText'
  /** Finds the next player by lot or by letter. */
  | 'draw'
  /** Whose turn it is to bid. */
  | 'turnText'
  | 'skipTurn'
  | 'amount'
  | 'call'
  | 'offer'
  | 'fold'
  | 'assign'
  | 'teams'
  | 'confirmAssignment'
  | 'cancelAssignment';

/** What sells a player, reopens his bidding or folds a team. */
const finalControls: readonly FooterControl[] = ['reopen', 'confirmPurchase', 'skipTurn', 'fold'];

export const isFinal = (control: FooterControl) => finalControls.includes(control);

export interface FooterView extends Pick<AuctionLeague, 'raise_mode' | 'asta_mode'> {
  state: RoomState | null;
  administrator: boolean;
  /** Nobody may bid any more, and the administrator's phone does not close the bidding. */
  isLeftOpen: boolean;
  /** In ordered bidding: the own team has to raise or fold now. */
  onTurn: boolean;
}

/** What the footer offers to a member of the room. */
export function footerControls(view: FooterView): FooterControl[] {
  const { state, administrator, isLeftOpen } = view;
  if (!administrator && (state === 'confirm' || isLeftOpen)) return ['waitingText'];
  if (state === 'confirm') return ['reopen', 'confirmPurchase'];
  if (state === 'paused' && administrator && isDrawn(view)) return ['draw'];
  if (mayAct(view)) return ['amount', ...biddingControls(view)];

  const controls: FooterControl[] = isBidding(state) ? ['turnText'] : [];
  return administrator ? [...controls, 'skipTurn'] : controls;
}

/** Each bid is settled for a moment, in which nothing may change under a finger. */
const isBidding = (state: RoomState | null) => state === 'running' || state === 'checking';

const isDrawn = ({ asta_mode }: FooterView) => asta_mode === 'random' || asta_mode === 'alphabetic';

function mayAct({ state, raise_mode, administrator, onTurn }: FooterView): boolean {
  if (state === 'assign') return administrator;
  if (raise_mode === 'free' || state === 'paused') return true;
  return onTurn || (administrator && !isBidding(state) && state !== 'skipTeam');
}

function biddingControls({ state, raise_mode, administrator }: FooterView): FooterControl[] {
  switch (state) {
    case 'assign':
      return ['teams', 'confirmAssignment', 'cancelAssignment'];
    case 'running':
    case 'checking':
      return raise_mode === 'ordered' ? ['offer', 'fold'] : ['offer'];
    default:
      return [state === 'paused' ? 'call' : 'offer', ...(administrator ? ['assign' as const] : [])];
  }
}
