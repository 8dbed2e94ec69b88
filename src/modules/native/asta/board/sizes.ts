/** In px. */
export const COLUMN_WIDTH = 95;
export const PLACE_HEIGHT = 40;

/** Of a column whose team is left out of the turns, and of the parts of one that has folded. */
export const DIMMED = 0.4;
