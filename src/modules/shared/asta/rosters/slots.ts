import type { RosterSlot } from '@/store/records/auctions';

export type TakenSlot = Exclude<RosterSlot, Record<string, never>>;

export const isTaken = (slot: RosterSlot): slot is TakenSlot => slot.player_id !== undefined;

export const countTaken = (slots: readonly RosterSlot[] = []): number => slots.filter(isTaken).length;

/** Sorts the players and leaves the free places behind them. */
export const sortTaken = (
  slots: readonly RosterSlot[],
  compare: (one: TakenSlot, other: TakenSlot) => number,
): RosterSlot[] => [...slots.filter(isTaken).sort(compare), ...slots.filter((slot) => !isTaken(slot))];
