import type { BRVTransfers } from '@/api/game/team';
import type { MarketPlayers } from './marketPlayers';

export const TRANSFERS_PER_DAY = 3;

/** Who goes and who comes. */
export type Side = keyof BRVTransfers;
/** The two players' ids, as far as they are chosen. */
export type Pair = Partial<Record<Side, string>>;

export interface Slot extends Pair {
  /** Confirmed: it stays as it is until the next match day. */
  isLocked: boolean;
}

const places = Array.from({ length: TRANSFERS_PER_DAY }, (_, place) => place);

/**
 * The day's transfers: those that are confirmed, and between them what the manager has chosen since. Where another
 * phone has taken the place of a choice, that moves to a free one.
 */
export function slotsOf(saved: BRVTransfers, chosen: readonly (Pair | undefined)[]): Slot[] {
  const isConfirmed = (place: number) => Boolean(saved.new_players[place]);
  const open = places.map((place) => openPart(saved, chosen[place]));
  const displaced = open.filter((pair, place) => isConfirmed(place) && !isEmpty(pair));
  return places.map((place) => {
    if (!isConfirmed(place)) {
      const pair = open[place];
      return { ...(isEmpty(pair) ? displaced.shift() : pair), isLocked: false };
    }
    return {
      old_players: saved.old_players[place] ?? undefined,
      new_players: saved.new_players[place] ?? undefined,
      isLocked: true,
    };
  });
}

const isEmpty = (pair: Pair | undefined) => !pair?.old_players && !pair?.new_players;

/** Without whoever has gone or come already. */
function openPart(saved: BRVTransfers, { old_players, new_players }: Pair = {}): Pair {
  return {
    old_players: saved.old_players.includes(old_players ?? null) ? undefined : old_players,
    new_players: saved.new_players.includes(new_players ?? null) ? undefined : new_players,
  };
}

/** What the open transfers would bring, or cost below 0. Whoever has no price counts nothing. */
export function creditsChange(slots: readonly Slot[], players: MarketPlayers): number {
  const worth = (id?: string) => (id && players[id]?.actual_fvm) || 0;
  return slots
    .filter(({ isLocked }) => !isLocked)
    .reduce((sum, { old_players, new_players }) => sum + worth(old_players) - worth(new_players), 0);
}

/** Whether there is something to confirm, and nothing half done. */
export function canConfirm(slots: readonly Slot[], credits: number): boolean {
  const open = slots.filter(({ isLocked }) => !isLocked);
  const isWhole = ({ old_players, new_players }: Slot) => Boolean(old_players) === Boolean(new_players);
  return credits >= 0 && open.every(isWhole) && open.some(({ new_players }) => new_players);
}

/** What is sent: the new pairs alone, in the record as the server gave it. */
export function newTransfers(saved: BRVTransfers, slots: readonly Slot[]): BRVTransfers {
  const open = slots.filter(({ isLocked }) => !isLocked);
  return {
    ...saved,
    old_players: open.flatMap(({ old_players }) => old_players ?? []),
    new_players: open.flatMap(({ new_players }) => new_players ?? []),
  };
}
