/** In px, like the heights. */
export const COLUMN_WIDTH = 95;
export const PLACE_HEIGHT = 40;
/** The same for every roster rule's lines, so that the places of all teams stand in rows. */
export const INFO_HEIGHT = 74;

/** Of a column whose team is left out of the turns, and of the parts of one that has folded. */
export const DIMMED = 0.4;
