import { once } from '@/players/table/cells/fills';

/** The width that a cell's column has, in px. Without one the cell keeps its own. */
export const cellWidth = once((width?: number) => (width === undefined ? {} : { width }));
