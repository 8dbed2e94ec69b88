import type { RoomState } from '@/store/records/auctions';

/** What the amount in the stepper goes by. */
export interface PriceView {
  state: RoomState | null;
  /** In play. */
  player_id: string | null;
  /** In play, or picked for the next call or assignment. */
  activePlayerId: string | null;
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
    return begins ? (now.assignedAt ?? Math.max(now.opening, amount)) : amount;
  }
  if (now.state === 'paused' && (before.state !== 'paused' || now.activePlayerId !== before.activePlayerId))
    return 1;
  if (now.player_id && now.player_id !== before.player_id) return now.price + 1;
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

interface Call {
  amount: number;
  /** Where the league opens every call at it. */
  listed?: number;
  /** Otherwise the player is called for the table, and the first bid takes him at one credit more. */
  leads: boolean;
}

export function calledAmount({ amount, listed, leads }: Call): number {
  if (leads) return Math.max(1, listed ?? amount);
  return Math.max(0, (listed ?? 0) - 1);
}
