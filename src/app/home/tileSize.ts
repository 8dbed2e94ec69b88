/** Grid columns and rows, as in "2x1". */
export type TileSpan = `${number}x${number}`;

/** In units of 8 px. */
export interface TileSpacing {
  /** Around the grid. */
  externalPadding?: number;
  /** Between the tiles. */
  internalPadding?: number;
  /** Added to the tile's height. */
  verticalPadding?: number;
}

const ROW_HEIGHT = 85;

/** In px: four columns share the window's width. */
export function tileSize(
  span: TileSpan,
  windowWidth: number,
  { externalPadding = 0, internalPadding = 0, verticalPadding = 0 }: TileSpacing,
) {
  const [columns = 1, rows = 1] = span.split('x').map(Number);
  const columnWidth = (windowWidth / 2 - 12 * externalPadding - 8 * internalPadding) / 2;
  return { width: columnWidth * columns, height: ROW_HEIGHT * rows + 8 * verticalPadding };
}
