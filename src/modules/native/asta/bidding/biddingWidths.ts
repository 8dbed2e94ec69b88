/** In px: "Offri" in ordered bidding, and "Folda" beside it. */
export const TURN_BUTTON = 76;

/** In px. */
export const BUTTON_GAP = 6;

/**
 * In px, from the row's right end: where the buttons of a bidding stand. A finger may still be tapping there when they
 * are gone, so nothing that sells a player or folds another team takes their place.
 */
export const BIDDING_PLACE = 2 * TURN_BUTTON + BUTTON_GAP;
