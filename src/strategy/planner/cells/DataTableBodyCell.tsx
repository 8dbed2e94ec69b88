/*
 * Picks the component for one table cell from the column's cellType and wires it to the row. The
 * value is read through the column's accessor, and edits go back through saveChoice or saveNumber
 * with the same row and column. For a locked row, the editable cells and the notes get a handler
 * that offers a copy of the strategy, which takes the place of the edit.
 */
import { fieldOf } from '@/players/table/fieldOf';
import { editTags } from '../../editNotes';
import { askForValue, offerCopy } from '../../requests';
import { saveChoice, saveNumber } from '../row/saveEdits';
import { CELL_TYPES } from '../table/cellTypes';
import type { StrategyColumn, StrategyTableRow } from '../table/StrategyTableRow';
import { FaceWithClubCell } from './FaceWithClubCell';
import { SpecializedCheckboxCell } from './SpecializedCheckboxCell';
import { SpecializedFasciaCell } from './SpecializedFasciaCell';
import { SpecializedInputCell } from './SpecializedInputCell';
import { SpecializedLiveValueCell } from './SpecializedLiveValueCell';
import { SpecializedMainCell } from './SpecializedMainCell';
import { SpecializedSelectCell } from './SpecializedSelectCell';
import { SpecializedStaticCell } from './SpecializedStaticCell';

interface DataTableBodyCellProps {
  column: StrategyColumn;
  row: StrategyTableRow;
  onRowClicked: () => void;
}

/** One cell of the strategy table, as its column wants it drawn. */
export function DataTableBodyCell({ column, row, onRowClicked }: DataTableBodyCellProps) {
  const { accessor, Header: header, cellProps } = column;
  // The cast is a promise by the column, not a check: accessors of editable and live columns must
  // point to numbers or to nothing.
  const value = fieldOf(row, accessor) as number | null | undefined;
  // Undefined for an unlocked row, which is how the cells below know to edit instead.
  const handleOpenCloneModal = row.locked ? () => offerCopy(row.strategy_id) : undefined;
  // Shared by the editable cells. A missing value becomes 0 here, which a price cell then draws as
  // '-'.
  const edited = { cellProps, header, value: value ?? 0, handleOpenCloneModal };
  const choose = (picked: number) => saveChoice(row, column, picked);

  switch (cellProps.cellType) {
    case CELL_TYPES.FACE:
      return <FaceWithClubCell row={row} onRowClicked={onRowClicked} />;
    // Pressing the name does the same as pressing the row; only the notes have an action of their
    // own, which depends on the lock.
    case CELL_TYPES.MAIN:
      return (
        <SpecializedMainCell
          entry={row}
          value={row.main}
          target={row.target}
          cellProps={cellProps}
          onPress={onRowClicked}
          onNotesPress={handleOpenCloneModal ?? (() => editTags(row))}
        />
      );
    case CELL_TYPES.INPUT:
      return <SpecializedInputCell {...edited} handleOnBlur={(typed) => saveNumber(row, column, typed)} />;
    case CELL_TYPES.FASCIA:
      return <SpecializedFasciaCell {...edited} handleOnChange={choose} />;
    // Takes none of the shared edit props: it chooses a player for the auction, and whether that
    // is allowed follows from cellProps and the auction's state, not from the row's lock.
    case CELL_TYPES.CHECKBOX:
      return (
        <SpecializedCheckboxCell
          playerId={row.player_id}
          name={row.name}
          purchased={row.purchased}
          cellProps={cellProps}
        />
      );
    case CELL_TYPES.PICKER:
      return <SpecializedSelectCell {...edited} handleOnChange={choose} />;
    // Gets the raw value instead of the one defaulted to 0, since it handles a missing value
    // itself.
    case CELL_TYPES.LIVEVALUE:
      return <SpecializedLiveValueCell value={value} header={header} cellProps={cellProps} />;
    case CELL_TYPES.TEXT:
      return (
        <SpecializedStaticCell
          {...{ value, header, cellProps, row }}
          // The row itself opens the player sheet, which is what the other values do.
          handleClick={accessor === 'quotazione' ? () => askForValue({ type: 'quotazione' }) : undefined}
        />
      );
    default:
      return null;
  }
}
