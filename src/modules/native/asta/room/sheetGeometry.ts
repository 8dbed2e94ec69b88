import { HANDLE_HEIGHT } from './SheetHandle';

// Heights in px.

/** Below the tabs of a sheet that stands on the screen's edge. */
const EDGE = 10;

/** `inset`: the phone's own area at that edge; null where the sheet stands on the footer. */
export const collapsedHeight = (inset: number | null) =>
  inset === null ? HANDLE_HEIGHT : HANDLE_HEIGHT + EDGE + inset;

/** Price and countdown stand above the open sheet. */
const PRICE_ROOM = 64;

/** Of a box that ends below the room's header or at the screen's top, whichever is lower. */
export function expandedHeight(box: number, screen: number, isPlayerShown: boolean): number {
  return isPlayerShown ? box - Math.max(0.08 * screen, PRICE_ROOM) : box;
}
