/** What the tables of this page have in common. Widths and heights in px, the rest in the kit's units. */
export const INPUT_CELL_WIDTH = 169;
export const SMALL_CELL_WIDTH = 32;
export const CELL_HEIGHT = 32;
export const SPACING_CELLS_ROWS = 0.5;
export const generalCellStyles = { p: 0.5, borderRadius: 1 } as const;
