import { useDeferredValue, useState } from 'react';
import { PlainTable } from './PlainTable';
import type { PlayerTableRow } from './PlayerTableRow';
import { ScrollingTable } from './ScrollingTable';
import { pressHeader, sortRows, type TableOrder } from './sortRows';
import type { TableContent } from './TableLayoutProps';

export interface CardTableProps<Row extends object = PlayerTableRow>
  extends Omit<TableContent, 'onRowClicked'> {
  /** Players, or whatever else has what the columns show. */
  rows?: readonly Row[];
  onRowClicked?(row: Row): void;
  /** The column by which the table is sorted at first, the highest value on top. */
  defaultOrder?: string;
  /** Starts in the order of `rows`, not by role. */
  skipOrder?: boolean;
  /** Draws only what is in sight and scrolls by itself; else the table is as high as its rows. */
  virtual?: boolean;
}

const noRows: readonly never[] = [];

/** Rows that a press on a column's header sorts. */
export function CardTable<Row extends object = PlayerTableRow>({
  rows = noRows,
  onRowClicked,
  defaultOrder,
  skipOrder = false,
  virtual = true,
  ...content
}: CardTableProps<Row>) {
  const { isMantra = false } = content;
  const [order, setOrder] = useState<TableOrder>({
    key: defaultOrder || (skipOrder ? undefined : 'roles'),
    direction: 'desc',
  });
  // The header's arrow turns at once.
  const rowOrder = useDeferredValue(order);
  // A cell reads no more of its row than its column stands for.
  const sorted = sortRows(rows as readonly object[] as readonly PlayerTableRow[], rowOrder, isMantra);
  const Layout = virtual ? ScrollingTable : PlainTable;
  return (
    <Layout
      {...content}
      onRowClicked={onRowClicked as TableContent['onRowClicked']}
      rows={sorted}
      order={order}
      onSort={(accessor) => setOrder(pressHeader(order, accessor))}
    />
  );
}
