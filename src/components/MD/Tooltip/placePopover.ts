import { clamp } from '../colors/shades';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

type Size = Pick<Frame, 'width' | 'height'>;

/** Between the popover and what it explains, and to the window's edges, in px. */
const MARGIN = 8;

/** Below the anchor and centred on it; above where there is no room below; always inside the window. */
export function placePopover(anchor: Frame, popover: Size, window: Size) {
  const below = anchor.y + anchor.height + MARGIN;
  const fits = below + popover.height + MARGIN <= window.height;
  const top = fits ? below : anchor.y - MARGIN - popover.height;
  const left = anchor.x + (anchor.width - popover.width) / 2;
  return {
    top: clamp(top, MARGIN, Math.max(MARGIN, window.height - MARGIN - popover.height)),
    left: clamp(left, MARGIN, Math.max(MARGIN, window.width - MARGIN - popover.width)),
  };
}
