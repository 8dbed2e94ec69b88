import type { ReactElement } from 'react';
import type { PlayerTableRow } from './PlayerTableRow';
import type { TableOrder } from './sortRows';
import type { RowSettings } from './TableRow';

/** What both ways to lay out a table are told. */
export interface TableContent extends RowSettings {
  /** The rows' field that identifies them. */
  mainId?: string;
  /** What `mainId` is in the rows that are chosen. */
  selectedRows?: readonly unknown[];
  /** The rows of a table that does not scroll by itself fill its width. */
  fullWidth?: boolean;
  /** The rows repeat the name once it has been scrolled out of sight. */
  isAnimatedTableContent?: boolean;
  /** Above the column headers of a scrolling table. */
  ListHeaderComponent?: ReactElement;
  /** Under the last row of a scrolling table, for what covers the page's foot. In px. */
  footRoom?: number;
  /** What the rows answer to; after a change of it a scrolling table shows its top. */
  query?: unknown;
  /** The scrolling table stands in a bottom sheet. */
  bottomModal?: boolean;
}

export interface TableLayoutProps extends TableContent {
  /** In the order to show. */
  rows: readonly PlayerTableRow[];
  order: TableOrder;
  onSort: (accessor: string) => void;
}
