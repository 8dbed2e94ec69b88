import { translation } from '@/i18n';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import { roleAccessor } from '@/players/table/ruleSetFields';
import type { TableColumn } from '@/players/table/TableColumn';

/** Ticks the chosen players. */
export const selectionColumn: TableColumn = {
  accessor: 'selection',
  cellProps: { align: 'center', width: 30 },
};

export const roleColumn = (isMantra: boolean): TableColumn => ({
  accessor: roleAccessor(isMantra),
  Header: 'R',
  cellProps: { align: 'center' },
});

export const clubColumn: TableColumn = {
  accessor: 'logo',
  cellProps: { align: 'center', width: 32, nameShort: true },
};

export const nameColumn = (width: number): TableColumn => ({
  accessor: 'name_next_match',
  id: 'name',
  Header: translation.t('name_cardtable_header'),
  cellProps: { align: 'left', width, fullWidth: true },
});

/** The columns that tell a creator whom to field. A press on a name opens the player's sheet. */
export const lineupColumns = (isMantra: boolean): TableColumn[] => [
  roleColumn(isMantra),
  { ...nameColumn(120), handleClick: (row) => openPlayerSheet(row) },
  clubColumn,
  { accessor: '5mv', Header: translation.t('last_5_cardtable_header'), cellProps: { width: 80 } },
  { accessor: 'mv', Header: translation.t('avg_rating_acronym') },
  { accessor: 'fmv', Header: translation.t('fantasy_avg_rating_acronym') },
  {
    accessor: 'next_match',
    Header: translation.t('next_match_cardtable_header'),
    cellProps: { width: 24 },
  },
  {
    accessor: 'titolarita',
    Header: translation.t('formation_starting_upperC_label'),
    cellProps: { width: 70 },
  },
];
