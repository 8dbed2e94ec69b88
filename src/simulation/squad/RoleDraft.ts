import type { ClassicRole } from '@/store/records/players';
import type { CompletionPlayer } from './CompletionPlayer';
import type { CompletionSlot } from './rosa';

/** One role of a squad and who may still come into it, including those who did. */
export interface RoleSquad {
  readonly role: ClassicRole;
  readonly candidates: readonly CompletionPlayer[];
  /** Those of them who can fill any place, the cheapest first. */
  readonly fillers: readonly CompletionPlayer[];
  slots: CompletionSlot[];
}

/** A role while it is filled. */
export interface RoleDraft extends RoleSquad {
  /** What the role should cost at most. */
  readonly budget: number;
  /** What it can cost at most: all that the other roles have not spent. */
  readonly purse: number;
}

const sumOf = (prices: readonly number[]) => prices.reduce((sum, price) => sum + price, 0);

/** In an auction nobody goes for less than a credit. */
export const costOf = ({ slots }: RoleSquad) =>
  sumOf(slots.map(({ id_player, price }) => (id_player ? price || 1 : 0)));

export const isPlaced = ({ slots }: RoleSquad, player: CompletionPlayer) =>
  slots.some(({ id_player }) => id_player === player.id);

export const checkEmptyPlayers = ({ slots }: RoleSquad) => slots.some(({ id_player }) => !id_player);

/** What it takes at least to fill each empty place. */
function fillingPrices(squad: RoleSquad): number[] {
  const prices = squad.slots.filter(({ id_player }) => !id_player).map(() => 1);
  let filled = 0;
  for (const player of squad.fillers) {
    if (filled === prices.length) break;
    if (isPlaced(squad, player)) continue;
    prices[filled] = player.price;
    filled += 1;
  }
  return prices;
}

/** What the role costs with its empty places filled as cheaply as can be. */
export const reservedFor = (squad: RoleSquad) => costOf(squad) + sumOf(fillingPrices(squad));

export const spareOf = (draft: RoleDraft) => draft.budget - reservedFor(draft);

/** What is kept for one more place: whoever costs no more leaves enough for the others. */
export const keptForPlace = (draft: RoleDraft) => Math.max(1, ...fillingPrices(draft));

/** Whoever was in the place can be chosen again. */
export function assignPlayer(
  squad: RoleSquad,
  place: number,
  { id, role, ...known }: CompletionPlayer,
  locked?: boolean,
) {
  squad.slots = squad.slots.map((slot, index) =>
    index === place ? { ...slot, ...known, id_player: id, locked: locked ?? slot.locked } : slot,
  );
}
