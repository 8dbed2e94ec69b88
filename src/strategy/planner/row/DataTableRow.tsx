import { memo } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { compare } from '@/components/MD';
import type { ValueEditorCallback } from '@/store/records/requests';
import { setOpenModal, setOpenNoteModal, setUpdateElement } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { savePlayerStrategy } from '../../savePlayerStrategy';
import { DataTableBodyCell } from '../cells/DataTableBodyCell';
import { CELL_TYPES } from '../table/cellTypes';
import type { StrategyColumn, StrategyTableRow } from '../table/StrategyTableRow';
import { choiceEdit, numberEdit } from './edits';
import { Row } from './Row';

export interface DataTableRowProps {
  row: StrategyTableRow;
  columns: readonly StrategyColumn[];
  /** How far the table is scrolled sideways, in px; absent as long as nobody has scrolled it. */
  xOffset?: SharedValue<number>;
  /** Opens the player sheet. */
  handlePlayerClick: (row: StrategyTableRow) => void;
}

/** What the value editors answer, and where they were asked. */
interface Answer {
  index?: number;
  prov?: number | string;
  e?: { target: { value: number | string } };
}

/** A player in the planner's table. Drawn again only when something in it has changed. */
export const DataTableRow = memo(function DataTableRow({
  row,
  columns,
  xOffset,
  handlePlayerClick,
}: DataTableRowProps) {
  const openPlayer = () => handlePlayerClick(row);

  const handleChange: ValueEditorCallback = (kind, answer) => {
    const { index = -1, prov, e } = (answer ?? {}) as Answer;
    const column = columns[index];
    if (column?.accessor === 'quotazione') store.dispatch(setOpenModal({ type: 'quotazione' }));
    else if (kind === CELL_TYPES.NOTE) store.dispatch(setOpenNoteModal(row));
    else if (column && kind === CELL_TYPES.INPUT) editNumber(row, column, prov);
    else if (column && kind === CELL_TYPES.PICKER) editChoice(row, column, e?.target.value);
    else openPlayer();
  };

  return (
    <Row row={row} xOffset={xOffset} onPress={openPlayer}>
      {columns.map((column, index) => (
        <DataTableBodyCell
          key={column.accessor}
          column={column}
          index={index}
          row={row}
          handleChange={handleChange}
          onRowClicked={openPlayer}
        />
      ))}
    </Row>
  );
}, compare);

function editNumber(row: StrategyTableRow, column: StrategyColumn, typed: Answer['prov']) {
  const change = numberEdit(row, column, typed);
  if (!change) return;
  savePlayerStrategy(change);
  store.dispatch(setUpdateElement(row.player_id));
}

/** A player whose tier changes goes to that tier's section and is not marked. */
function editChoice(row: StrategyTableRow, column: StrategyColumn, picked?: number | string) {
  savePlayerStrategy(choiceEdit(row, column, picked));
  if (column.accessor !== 'fascia_main') store.dispatch(setUpdateElement(row.player_id));
}
