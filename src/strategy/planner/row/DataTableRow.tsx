import { memo } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { compare } from '@/components/MD';
import { DataTableBodyCell } from '../cells/DataTableBodyCell';
import type { StrategyColumn, StrategyTableRow } from '../table/StrategyTableRow';
import { Row } from './Row';

export interface DataTableRowProps {
  row: StrategyTableRow;
  columns: readonly StrategyColumn[];
  /** How far the table is scrolled sideways, in px; absent as long as nobody has scrolled it. */
  xOffset?: SharedValue<number>;
  /** Opens the player sheet. */
  handlePlayerClick: (row: StrategyTableRow) => void;
}

/** A player in the planner's table. Drawn again only when something in it has changed. */
export const DataTableRow = memo(function DataTableRow({
  row,
  columns,
  xOffset,
  handlePlayerClick,
}: DataTableRowProps) {
  const openPlayer = () => handlePlayerClick(row);
  return (
    <Row row={row} xOffset={xOffset} onPress={openPlayer}>
      {columns.map((column) => (
        <DataTableBodyCell key={column.accessor} column={column} row={row} onRowClicked={openPlayer} />
      ))}
    </Row>
  );
}, compare);
