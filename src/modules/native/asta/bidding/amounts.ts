import type { AuctionLeague, RoomState } from '@/store/records/auctions';
import type { PlayerWithStats } from '@/store/records/players';

/** What the amount in the stepper goes by. */
export interface PriceView {
  state: RoomState | null;
  /** Of the player in play. */
  price: number;
  /** Of the assignment that the room watches; null while none is published. */
  assignedAt: number | null;
  /** Where an assignment starts. */
  opening: number;
}

/** The amount after the room has moved on: it beats each new price, and starts anew with each player. */
export function followedAmount(amount: number, before: PriceView, now: PriceView): number {
  if (now.state === 'assign') {
    const begins = before.state !== 'assign' || (before.assignedAt === null && now.assignedAt !== null);
    return begins ? (now.assignedAt ?? now.opening) : amount;
  }
  if (now.state === 'paused' && before.state !== 'paused') return 1;
  return now.price !== before.price && now.price >= amount ? now.price + 1 : amount;
}

/** Credits are whole: what follows a point or comma does not count. Undefined for a text without an amount. */
export function typedAmount(text: string): number | undefined {
  return Number.parseInt(text, 10) || undefined;
}

/** What a bid goes out at: as much as the team can pay, and null when that would not beat the price. */
export function offeredAmount(wanted: number, max: number, price: number): number | null {
  const offer = Math.min(wanted, max);
  return offer > price ? offer : null;
}

/** Absent for a player whose quotation nobody knows. */
export function listedPrice(
  player: Pick<PlayerWithStats, 'quotazione' | 'quotazione_mantra'> | undefined,
  { asta_type }: Pick<AuctionLeague, 'asta_type'>,
): number | undefined {
  return (asta_type === 'mantra' ? player?.quotazione_mantra : player?.quotazione) || undefined;
}

interface Call {
  amount: number;
  /** Where the league opens calls at it. */
  listed?: number;
  /** Otherwise the player is called for the table, and the first bid takes him at one credit more. */
  leads: boolean;
}

export function calledAmount({ amount, listed, leads }: Call): number {
  if (leads) return listed ?? Math.max(1, amount);
  return listed ? listed - 1 : 0;
}
