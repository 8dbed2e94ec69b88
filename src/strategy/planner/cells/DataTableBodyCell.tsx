import { fieldOf } from '@/players/table/fieldOf';
import type { ValueEditorCallback } from '@/store/records/requests';
import { openCloneModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { CELL_TYPES } from '../table/cellTypes';
import type { StrategyColumn, StrategyTableRow } from '../table/StrategyTableRow';
import { FaceCell } from './FaceCell';
import { SpecializedCheckboxCell } from './SpecializedCheckboxCell';
import { SpecializedFasciaCell } from './SpecializedFasciaCell';
import { SpecializedInputCell } from './SpecializedInputCell';
import { SpecializedLiveValueCell } from './SpecializedLiveValueCell';
import { SpecializedMainCell } from './SpecializedMainCell';
import { SpecializedSelectCell } from './SpecializedSelectCell';
import { SpecializedStaticCell } from './SpecializedStaticCell';

interface DataTableBodyCellProps {
  column: StrategyColumn;
  /** Of the column, which the editors hand back. */
  index: number;
  row: StrategyTableRow;
  handleChange: ValueEditorCallback;
  onRowClicked: () => void;
}

/** One cell of the strategy table, as its column wants it drawn. */
export function DataTableBodyCell({
  column: { accessor, Header: header, cellProps },
  index,
  row,
  handleChange,
  onRowClicked,
}: DataTableBodyCellProps) {
  const value = fieldOf(row, accessor) as number | null | undefined;
  const handleOpenCloneModal = row.locked ? () => store.dispatch(openCloneModal(row.strategy_id)) : undefined;
  const edited = { cellProps, index, header, value: value ?? 0, handleOpenCloneModal };

  switch (cellProps.cellType) {
    case CELL_TYPES.FACE:
      return <FaceCell row={row} onRowClicked={onRowClicked} />;
    case CELL_TYPES.MAIN:
      return (
        <SpecializedMainCell
          value={row.main}
          target={row.target}
          index={index}
          handleOpenCloneModal={handleOpenCloneModal}
          handleClickNote={(kind, answer) => (kind === 'NOTE' ? handleChange(kind, answer) : onRowClicked())}
        />
      );
    case CELL_TYPES.INPUT:
      return <SpecializedInputCell {...edited} handleOnBlur={handleChange} />;
    case CELL_TYPES.FASCIA:
      return <SpecializedFasciaCell {...edited} handleOnChange={handleChange} />;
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
      return <SpecializedSelectCell {...edited} handleOnChange={handleChange} />;
    case CELL_TYPES.LIVEVALUE:
      return <SpecializedLiveValueCell value={value} header={header} />;
    case CELL_TYPES.TEXT:
      return (
        <SpecializedStaticCell
          {...{ value, header, cellProps, index, row }}
          // The row itself opens the player sheet, which is what the other values do.
          handleClick={accessor === 'quotazione' ? handleChange : undefined}
        />
      );
    default:
      return null;
  }
}
