import { CELL_HEIGHT } from './cells/Cell';
import type { TableColumn } from './TableColumn';

/** In px, of cells that need more room than a figure. */
const OWN_WIDTHS: Readonly<Record<string, number | undefined>> = {
  '5mv': 60,
  fmv_5: 60,
  'bonus-malus': 60,
  mantra_roles: 60,
  open: 61,
};

/** Of the column's header and all its cells, so that they stand in line. */
export function columnWidth({ accessor, cellProps }: TableColumn): number {
  // Its width is that of the clubs' logos, of which it shows two.
  if (accessor === 'next_match') return 2 * CELL_HEIGHT + 16;
  return cellProps?.width ?? OWN_WIDTHS[accessor] ?? CELL_HEIGHT;
}
