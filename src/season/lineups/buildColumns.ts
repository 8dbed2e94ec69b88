import { translation } from '@/i18n';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import type { TableColumn } from '@/players/table/TableColumn';

/** Of a table of probable starters or reserves. `canAdvise` is a creator's, who marks whom he recommends. */
export function buildColumns(canAdvise: boolean, showIS: boolean): TableColumn[] {
  return [
    { accessor: 'roles', cellProps: { align: 'left', width: canAdvise ? 40 : 50 } },
    {
      accessor: 'name_next_match',
      id: 'name',
      Header: translation.t('name_cardtable_header'),
      cellProps: { align: 'left', fullWidth: true },
      handleClick: (row) => openPlayerSheet(row),
    },
    ...(canAdvise ? [{ accessor: 'advise', cellProps: { width: 44 } }] : []),
    {
      accessor: 'titolarita',
      Header: translation.t('formation_starting_upperC_label'),
      // Beside the advice names would not fit on the narrowest phones.
      cellProps: { width: canAdvise ? 64 : 80 },
    },
    ...(showIS
      ? [{ accessor: 'deployability', Header: translation.t('deployability_cardtable_header') }]
      : []),
  ];
}
