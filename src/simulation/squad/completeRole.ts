import type { CompletionPlayer } from './CompletionPlayer';
import { anyOf, filterPlayers } from './filterPlayers';
import { assignPlayer, isPlaced, keptForPlace, type RoleDraft, spareOf } from './RoleDraft';
import { reverseLoopToReplacePlayers } from './reverseLoopToReplacePlayers';

const lastTier = 5;

/** The first defenders and midfielders leave something for those after them. */
function calculateMaxPrice({ role, budget }: RoleDraft, place: number, allowance: number): number {
  if (role === 'P' || role === 'A') return allowance;
  const spent = budget - allowance;
  if (place === 0) return allowance * 0.5;
  if (place === 1) return budget * 0.7 - spent;
  if (place === 2) return budget * 0.92 - spent;
  return allowance;
}

/** Of the best tier that has somebody at this price, from the given one down; a target before all others. */
function findPlayer(
  draft: RoleDraft,
  highestPrice: number,
  firstTier: number,
  random: () => number,
): CompletionPlayer | undefined {
  for (let fascia = firstTier; fascia <= lastTier; fascia += 1) {
    for (const isTarget of [true, false]) {
      const player = anyOf(filterPlayers(draft, { lowestPrice: 1, highestPrice, fascia, isTarget }), random);
      if (player) return player;
    }
  }
  return undefined;
}

/** The first goalkeeper's club mate takes the third place, so that one of them plays. */
function getSecondKeeper(draft: RoleDraft, first: CompletionPlayer) {
  if (!draft.slots[2] || draft.slots[2].id_player) return;
  const [second] = draft.candidates
    .filter((player) => player.team === first.team && !isPlaced(draft, player))
    .sort((one, other) => other.rating - one.rating);
  if (!second || second.price > spareOf(draft) + keptForPlace(draft)) return;
  assignPlayer(draft, 0, first, true);
  assignPlayer(draft, 2, { ...second, price: Math.max(second.price, 1) }, true);
}

/** Fills the empty places in their order, then spends what is left on better players. */
export function completeRole(start: RoleDraft, random: () => number): RoleDraft {
  const draft = { ...start };
  for (let place = 0; place < draft.slots.length; place += 1) {
    const slot = draft.slots[place];
    if (!slot || slot.id_player) continue;
    const allowance = spareOf(draft) + keptForPlace(draft);
    const highestPrice = Math.min(allowance, calculateMaxPrice(draft, place, allowance));
    const player = findPlayer(draft, highestPrice, slot.fascia_preferita ?? slot.fascia_default, random);
    if (!player) continue;
    assignPlayer(draft, place, player);
    if (draft.role === 'P' && place === 0) getSecondKeeper(draft, player);
  }
  reverseLoopToReplacePlayers(draft, random);
  return draft;
}
