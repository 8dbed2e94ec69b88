import type { CompletionPlayer } from './CompletionPlayer';
import { isPlaced, type RoleSquad } from './RoleDraft';

interface Wanted {
  lowestPrice: number;
  highestPrice: number;
  /** 0: any tier, also that of players of whom the strategy says nothing, but not "no tier". */
  fascia: number;
  isTarget: boolean;
  lowestRating?: number;
}

/** Those who fit and have no place yet. */
export function filterPlayers(squad: RoleSquad, wanted: Wanted): CompletionPlayer[] {
  const { lowestPrice, highestPrice, fascia, isTarget, lowestRating = 0 } = wanted;
  if (lowestPrice > highestPrice) return [];
  return squad.candidates.filter(
    (player) =>
      player.price >= lowestPrice &&
      player.price <= highestPrice &&
      (fascia ? player.fascia === fascia : player.fascia !== 0) &&
      Boolean(player.obiettivo) === isTarget &&
      player.rating >= lowestRating &&
      !isPlaced(squad, player),
  );
}

export const anyOf = <Item>(items: readonly Item[], random: () => number): Item | undefined =>
  items[Math.floor(random() * items.length)];
