import type { RoomState } from '@/store/records/auctions';

/** What the amount in the stepper goes by. */
export interface AmountView {
  state: RoomState | null;
  /** In play. */
  player_id: string | null;
  /** In play, or picked for the next call or assignment. */
  activePlayerId: string | null;
  /** Of the player in play. */
  price: number;
  /** Of the assignment that the room watches. */
  assignedAt?: number;
  /** Where the league lets its players start, if that is no choice. */
  listed?: number;
}

/** What an amount is for, and ends with: a player in play, an assignment, or a choice for one of them. */
export function subjectOf({ state, player_id, activePlayerId }: AmountView): string {
  if (player_id) return `${player_id} in play`;
  return `${activePlayerId} ${state === 'assign' ? 'assigned' : 'chosen'}`;
}

function firstAmount(amount: number, before: AmountView, now: AmountView): number {
  if (now.player_id) return now.price + 1;
  const kept = now.activePlayerId === before.activePlayerId ? amount : 1;
  if (now.state === 'assign') return Math.max(1, now.assignedAt ?? now.listed ?? kept);
  // On a bad line an assignment may never have begun: who tries again means the same price.
  return before.state === 'assign' && before.assignedAt === undefined ? kept : 1;
}

/**
 * The amount after the room has moved on: it beats each new price, unless the person is typing another one. A lower
 * price is that of a new call, which a phone without a line takes for the old one.
 */
export function followedAmount(
  amount: number,
  isTyped: boolean,
  before: AmountView,
  now: AmountView,
): number {
  if (subjectOf(now) !== subjectOf(before)) return firstAmount(amount, before, now);
  const isOvertaken = now.price !== before.price && now.price >= amount;
  return !isTyped && (isOvertaken || now.price < before.price) ? now.price + 1 : amount;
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
