import type { PlayerTableRow } from './PlayerTableRow';

export interface TableColumn {
  /** The row's field that the column shows; also chooses the cell and sorts the table. */
  accessor: string;
  /** The column's key in catalogues, where that is not its accessor. */
  id?: string;
  Header?: string;
  cellProps?: {
    /** In px. */
    width?: number;
    /** Takes the width that the other columns leave. */
    fullWidth?: boolean;
    /** Of the header; centred without it. */
    align?: 'left' | 'center';
    /** Words, of which "table-text-bold" makes the values bold. */
    classes?: string;
    /** Written right after the value. */
    append?: string;
  };
  handleClick?(row: PlayerTableRow): void;
}

export interface PlayerTable {
  columns: TableColumn[];
  rows: PlayerTableRow[];
}
