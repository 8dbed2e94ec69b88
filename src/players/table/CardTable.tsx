import { useState } from 'react';
import { PlainTable } from './PlainTable';
import type { PlayerTableRow } from './PlayerTableRow';
import { ScrollingTable } from './ScrollingTable';
import { pressHeader, sortRows, type TableOrder } from './sortRows';
import type { TableContent } from './TableLayoutProps';

export interface CardTableProps extends TableContent {
  rows?: readonly PlayerTableRow[];
  /** The column by which the table is sorted at first, the highest value on top. */
  defaultOrder?: string;
  /** Starts in the order of `rows`, not by role. */
  skipOrder?: boolean;
  /** Draws only what is in sight and scrolls by itself; else the table is as high as its rows. */
  virtual?: boolean;
}

const noRows: readonly PlayerTableRow[] = [];

/** Players in rows that a press on a column's header sorts. */
export function CardTable({
  rows = noRows,
  defaultOrder,
  skipOrder = false,
  virtual = true,
  ...content
}: CardTableProps) {
  const { isMantra = false } = content;
  const [order, setOrder] = useState<TableOrder>({
    key: defaultOrder || (skipOrder ? undefined : 'roles'),
    direction: 'desc',
  });
  const sorted = sortRows(rows, order, isMantra);
  const Layout = virtual ? ScrollingTable : PlainTable;
  return (
    <Layout
      {...content}
      rows={sorted}
      order={order}
      onSort={(accessor) => setOrder(pressHeader(order, accessor))}
    />
  );
}
