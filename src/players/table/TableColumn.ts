import type { ReactNode } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import type { Picture } from '@/assets';
import type { KitStyle } from '@/components/MD';
import type { PlayerTableRow } from './PlayerTableRow';

/** How a column's cells look. */
export interface ColumnLook {
  /** In px. */
  width?: number;
  /** Takes the width that the other columns leave. */
  fullWidth?: boolean;
  /** Of the header; centred without it. */
  align?: 'left' | 'center';
  /** That the header may take where the cells carry it; one without it. */
  headerLines?: number;
  /** Of the header's text and arrow in a table that scrolls. */
  justifyContent?: ViewStyle['justifyContent'];
  /** Words, of which "table-text-bold" makes the values bold. */
  classes?: string;
  /** Words, of which "DataTable-highlight-text" makes the values stand out. */
  tdClasses?: string;
  textColor?: TextStyle['color'];
  /** The values are changes: an arrow and a colour stand for the sign. */
  highlight?: boolean;
  /** Written right after the value. */
  append?: string;
  /** Beside the value. */
  preAppendIcon?: ReactNode;
  appendIcon?: ReactNode;
  /** The side with a fine line. */
  border?: 'left' | 'right';
  /** The row's `team` is a code, not the long name by which logos are found. */
  nameShort?: boolean;
  /** Of the boxes around clubs' logos. */
  style?: KitStyle<ViewStyle>;
}

export interface TableColumn {
  /** The row's field that the column shows; also chooses the cell and sorts the table. */
  accessor: string;
  /** The column's key in catalogues, where that is not its accessor. */
  id?: string;
  Header?: string;
  /** Stands for the header's text in a table that scrolls. */
  headerIcon?: Picture;
  cellProps?: ColumnLook;
  handleClick?(row: PlayerTableRow): void;
}

export interface PlayerTable {
  columns: TableColumn[];
  rows: PlayerTableRow[];
}
