import { HANDLE_HEIGHT } from './SheetHandle';

// Heights in px.

/** What the footer of a member covers of the handle's lower edge, and what a spectator sees below it. */
const EDGE = 5;

/** `inset`: the phone's own area below a sheet that stands on the screen's edge; null above a footer. */
export const collapsedHeight = (inset: number | null) =>
  inset === null ? HANDLE_HEIGHT - EDGE : HANDLE_HEIGHT + EDGE + inset;

/** Price and countdown stand above the open sheet. */
const PRICE_ROOM = 64;

/** Of a box that ends below the room's header or at the screen's top, whichever is lower. */
export function expandedHeight(box: number, screen: number, isPlayerShown: boolean): number {
  return isPlayerShown ? box - Math.max(0.08 * screen, PRICE_ROOM) : box;
}
