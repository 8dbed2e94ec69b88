import type { CompletionPlayer } from './CompletionPlayer';
import { anyOf, filterPlayers } from './filterPlayers';
import { assignPlayer, checkEmptyPlayers, costOf, keptForPlace, type RoleDraft, spareOf } from './RoleDraft';

/** Somebody dearer and no worse for this place, or anybody for an empty one. */
function replaceWithBetterPlayer(
  draft: RoleDraft,
  place: number,
  keepsTargets: boolean,
  random: () => number,
): CompletionPlayer | undefined {
  const slot = draft.slots[place];
  if (!slot || slot.fascia_preferita !== null || (slot.locked && slot.id_player)) return undefined;
  const spare = Math.max(spareOf(draft), 0);
  const fitting = filterPlayers(draft, {
    lowestPrice: (slot.price || 0) + 1,
    highestPrice: slot.id_player ? spare : Math.min(spare + keptForPlace(draft), draft.purse - costOf(draft)),
    fascia: 0,
    isTarget: keepsTargets && Boolean(slot.obiettivo),
    lowestRating: draft.role === 'P' ? 0 : slot.rating,
  });
  return anyOf(fitting, random);
}

/**
 * Spends what is left on better players, from the last place to the first: at first a target gives way to
 * another target only, then to whoever is no target. Every change fills a place or makes it dearer, so it ends.
 */
export function reverseLoopToReplacePlayers(draft: RoleDraft, random: () => number) {
  for (const keepsTargets of [true, false]) {
    let isChanged = true;
    while (isChanged && (spareOf(draft) > 0 || checkEmptyPlayers(draft))) {
      isChanged = false;
      for (let place = draft.slots.length - 1; place >= 0; place -= 1) {
        const player = replaceWithBetterPlayer(draft, place, keepsTargets, random);
        if (!player) continue;
        assignPlayer(draft, place, player);
        isChanged = true;
      }
    }
  }
}
