/*
 * Chooses the component that draws one cell of a player's row, by the accessor of its column. What
 * many branches share is worked out first: the width, the header, the look and a printable value
 * of the row's field. An accessor without a branch of its own shows that value in a static cell.
 * The row is not changed here: the delete and advice cells report through `onRowUpdate`, and the
 * `name_next_match` cell calls the column's `handleClick`.
 */
import { mapTeams } from '@/store/records/teams';
import { nextAdvice } from './cells/advice';
import { ClubLogoCell } from './cells/ClubLogoCell';
import { FaceCell } from './cells/FaceCell';
import { FVMCellNative } from './cells/FVMCellNative';
import { LineupCell } from './cells/LineupCell';
import { NameCell } from './cells/NameCell';
import { NameWithLast5Cell } from './cells/NameWithLast5Cell';
import { NextMatchCell } from './cells/NextMatchCell';
import { OpenCell } from './cells/OpenCell';
import { RenewalCell } from './cells/RenewalCell';
import { ShirtCell } from './cells/ShirtCell';
import { SpecializedAdviseCell } from './cells/SpecializedAdviseCell';
import { SpecializedDeployabilityCell } from './cells/SpecializedDeployabilityCell';
import { SpecializedLast5Cell } from './cells/SpecializedLast5Cell';
import { SpecializedNameCell } from './cells/SpecializedNameCell';
import { SpecializedRemoveCell } from './cells/SpecializedRemoveCell';
import { SpecializedSelectionCell } from './cells/SpecializedSelectionCell';
import { SpecializedTitolaritaCell } from './cells/SpecializedTitolaritaCell';
import { StaticCellNative } from './cells/StaticCellNative';
import { columnWidth } from './columnWidth';
import { fieldOf } from './fieldOf';
import type { FormFigure } from './lastMatches/bars';
import { LastMatchesAnalysis } from './lastMatches/LastMatchesAnalysis';
import type { PlayerTableRow } from './PlayerTableRow';
import type { RowUpdate } from './RowUpdate';
import type { TableColumn } from './TableColumn';

export interface TableCellProps {
  column: TableColumn;
  row: PlayerTableRow;
  /** In the order shown; -1 without a place in it. */
  index: number;
  isSelected: boolean;
  isMantra: boolean;
  /** Without a header row the cells carry their column's header. */
  showHeader: boolean;
  deleteXIcon: boolean;
  /**
   * Takes the event's name and its data as two arguments. Without it, presses on the delete and
   * advice cells have no effect.
   */
  onRowUpdate?: (...update: RowUpdate) => void;
  testID?: string;
}

/** One cell of a player's row, as its column's accessor wants it drawn. */
export function TableCell(cell: TableCellProps) {
  const { column, row, index, isMantra, onRowUpdate } = cell;
  const { accessor, handleClick, cellProps } = column;
  // Undefined under a header row, so that the cells do not repeat the text above them.
  const header = cell.showHeader ? undefined : column.Header;
  const width = columnWidth(column);
  // The computed width comes last and so wins over a width in `cellProps`.
  const look = { ...cellProps, width };
  const box = { width, fullWidth: cellProps?.fullWidth };
  const field = fieldOf(row, accessor);
  // Missing fields, lists and booleans become a dash, while 0 and an empty string pass as they
  // are. Branches that need such a field, like the roles, read it from the row instead.
  const value = typeof field === 'number' || typeof field === 'string' ? field : '-';

  switch (accessor) {
    case 'face':
      return <FaceCell row={row} width={width} />;
    case 'number':
      // Counts from 1 for people: index 0 shows 1, and -1, a row without a place, shows a dash.
      return <StaticCellNative value={index < 0 ? '-' : index + 1} cellProps={look} />;
    case 'logo': {
      // Logos are found by the long name, so a code in `team` is translated first.
      const club = cellProps?.nameShort ? mapTeams[row.team ?? ''] : row.team;
      return <ClubLogoCell club={club} size={width - 10} width={width} style={cellProps?.style} />;
    }
    case 'mantra_roles':
    case 'role':
    case 'roles':
    case 'team':
      return <ShirtCell row={row} isMantra={isMantra} width={width} />;
    case 'name':
      return <NameCell row={row} caption={header} {...box} />;
    case 'name_with_team':
      return <NameCell row={row} caption={mapTeams[row.team ?? '']} {...box} />;
    case 'name_next_match':
      // Stays undefined for a column without `handleClick`, instead of a function that would do
      // nothing.
      return <SpecializedNameCell row={row} onClick={handleClick && (() => handleClick(row))} {...box} />;
    case 'name_with_last_match':
      return <NameWithLast5Cell row={row} {...box} />;
    case 'last_5':
      return <SpecializedLast5Cell row={row} />;
    case 'next_match':
      return <NextMatchCell match={row.next_match} cellProps={cellProps} width={width} />;
    case '5mv':
    case 'fmv_5':
    case 'bonus-malus':
      return <LastFive row={row} type={formFigures[accessor]} header={header} />;
    case 'titolarita':
      return <SpecializedTitolaritaCell row={row} header={header} width={width} />;
    case 'deployability':
      return <SpecializedDeployabilityCell row={row} header={header} />;
    // The test id joins the parts that are defined: index 3 with the id "list" gives
    // "delete-row-3-list-SRC", and without an id "delete-row-3-SRC".
    case 'delete':
      return (
        <SpecializedRemoveCell
          deleteXIcon={cell.deleteXIcon}
          player={row.name}
          width={width}
          onClick={() => onRowUpdate?.('delete', row.player_id)}
          testID={['delete-row', index, cell.testID, 'SRC'].filter((part) => part !== undefined).join('-')}
        />
      );
    case 'selection':
      return <SpecializedSelectionCell value={cell.isSelected} label={row.name} width={width} />;
    case 'advise': {
      const { deployability_id, player_id, advise } = row;
      // The change holds the advice that follows the present one, not the one shown. The receiver
      // can store it as it is and need not work out the step again.
      const change = { deployability_id, player_id, advise: nextAdvice(advise) };
      return (
        <SpecializedAdviseCell
          advise={advise}
          player={row.name}
          width={width}
          onClick={() => onRowUpdate?.('update_deployability_advise', change)}
        />
      );
    }
    case 'lineup_selection':
      return <LineupCell place={row.lineup_selection} width={width} />;
    case 'open':
      return <OpenCell row={row} width={width} />;
    case 'price':
      // With `||` a price of 0 also shows as a dash, unlike a 0 in the default branch.
      return <StaticCellNative value={value || '-'} header={header} cellProps={look} />;
    case 'fvm':
      return <FVMCellNative value={value} header={header} cellProps={look} />;
    case 'renew':
      return <RenewalCell value={value} renew={row.renewPrice} cellProps={look} />;
    // Plain statistics end here, and so does an accessor that no case knows. Only `actual_fvm` can
    // be highlighted, when the row is discounted.
    default:
      return (
        <StaticCellNative
          value={value}
          header={header}
          cellProps={look}
          highlightValue={accessor === 'actual_fvm' && Boolean(row.discounted)}
        />
      );
  }
}

/**
 * From a column's accessor to the figure that the chart draws. A new chart column needs an entry
 * here as well as a case in the switch.
 */
const formFigures = {
  '5mv': 'mv',
  fmv_5: 'fmv',
  'bonus-malus': 'bonus-malus',
} as const satisfies Record<string, FormFigure>;

interface LastFiveProps {
  row: PlayerTableRow;
  type: FormFigure;
  header?: string;
}

/** A player's form on the last five match days of the season that his record is about. */
function LastFive({ row: { gamestats = [], giornate }, type, header }: LastFiveProps) {
  // A player without `gamestats` gets an empty list, so the chart is still drawn for him.
  return <LastMatchesAnalysis games={gamestats} nMatches={giornate} n={5} type={type} header={header} />;
}
