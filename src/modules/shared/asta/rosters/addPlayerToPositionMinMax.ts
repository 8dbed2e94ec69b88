import type { RosterSlot } from '@/store/records/auctions';
import { isTaken } from './slots';

/** Puts the player into the first free place, or into a new one while there are fewer than `max`. */
export function addPlayerToPositionMinMax(
  slots: readonly RosterSlot[],
  max: number,
  player: RosterSlot,
): RosterSlot[] {
  const places = [...slots];
  const free = places.findIndex((slot) => !isTaken(slot));
  if (free !== -1) places[free] = player;
  else if (places.length < max) places.push(player);
  return places;
}
