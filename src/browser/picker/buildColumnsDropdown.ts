import { Dimensions } from 'react-native';
import { assets } from '@/assets';
import { readableWidth } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { startCase } from '@/i18n/startCase';
import { buildColumns } from '@/players/table/buildColumns';
import { gameValueColumns } from '@/players/table/gameValueColumns';
import { roleAccessor } from '@/players/table/ruleSetFields';
import type { ColumnLook, TableColumn } from '@/players/table/TableColumn';

/** In px: what a name leaves to the other columns, and what it needs itself on the smallest phones. */
const BESIDE_NAME = 280;
const SHORTEST_NAME = 110;

const BOLD: ColumnLook = { classes: 'table-text-bold' };
const { dollar } = assets.icons.colored;

const text = (key: TextKey) => startCase(translation.t(key));

/**
 * The columns with the wanted keys, in that order; a key without a column is left out. Names take the width
 * that is left in a table with `fullWidth`.
 */
export function buildColumnsDropdown(
  isMantra: boolean,
  wantedKeys: readonly string[],
  fullWidth: boolean,
  /** 0 after the last one. */
  nextMatchDay?: number,
): TableColumn[] {
  const own = pickerColumns(fullWidth, nextMatchDay);
  return [...new Set(wantedKeys)].flatMap((key) => {
    const column = own.find(({ accessor }) => accessor === key);
    return column ?? buildColumns(isMantra, [], [key === 'role' ? roleAccessor(isMantra) : key]);
  });
}

/** What only the picker shows, or shows in its own way. */
function pickerColumns(fullWidth: boolean, nextMatchDay: number | undefined): TableColumn[] {
  const nameWidth = Math.max(SHORTEST_NAME, readableWidth(Dimensions.get('window').width) - BESIDE_NAME);
  const name: ColumnLook = { ...BOLD, align: 'left', fullWidth, width: fullWidth ? undefined : nameWidth };
  const nameHeader = text('name_cardtable_header');
  return [
    { accessor: 'face', Header: '', cellProps: { align: 'center' } },
    { accessor: 'lineup_selection', Header: '', cellProps: { width: 30 } },
    { accessor: 'name', Header: nameHeader, cellProps: name },
    { accessor: 'name_with_team', Header: nameHeader, cellProps: { ...name, border: 'right' } },
    {
      accessor: 'name_next_match',
      Header: nameHeader,
      cellProps: { ...name, justifyContent: 'flex-start' },
    },
    ...gameValueColumns(nextMatchDay),
    { accessor: 'fvm', Header: text('fvm_acronym'), headerIcon: dollar, cellProps: BOLD },
    { accessor: 'renew', Header: text('renew'), cellProps: { ...BOLD, width: 100 } },
    { accessor: 'plusvalenza', Header: '+-', cellProps: BOLD },
    { accessor: 'open', Header: '', cellProps: { width: 60 } },
    { accessor: 'titolarita', Header: text('formation_starting_upperC_label'), cellProps: { width: 80 } },
  ];
}
