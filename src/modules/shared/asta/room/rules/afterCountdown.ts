import { isMine } from '../../selectors';
import { auctionFindTurn } from '../../turns/auctionFindTurn';
import type { Scene } from './Scene';

export type Ending =
  | { kind: 'fold'; fantateam_id: string }
  | { kind: 'offerSkip' }
  | { kind: 'close'; nobodyOnTurn: boolean }
  | { kind: 'wait' };

/** What this phone does about a bidding whose time is up: the others have their own part in it. */
export function afterCountdown({ league, auction, team, isAdministrator }: Scene): Ending {
  const isOrdered = league.raise_mode === 'ordered';
  const onTurn = isOrdered ? auctionFindTurn(auction.raise_state, auction.fantateam_id) : null;
  if (onTurn && isMine(onTurn, team?.fantateam_id)) return { kind: 'fold', fantateam_id: onTurn };
  if (!isAdministrator) return { kind: 'wait' };
  return onTurn ? { kind: 'offerSkip' } : { kind: 'close', nobodyOnTurn: isOrdered };
}
