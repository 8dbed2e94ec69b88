import type { RosterSlot } from '@/store/records/auctions';
import { isTaken } from './slots';

/** Puts the player into the first free one of `count` places; a shorter list gets the missing ones. */
export function addPlayerToPosition(
  slots: readonly RosterSlot[],
  count: number,
  player?: RosterSlot,
): RosterSlot[] {
  const places = [...slots];
  while (places.length < count) places.push({});
  const free = places.findIndex((slot) => !isTaken(slot));
  if (player && free !== -1 && free < count) places[free] = player;
  return places;
}
