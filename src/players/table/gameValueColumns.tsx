import { assets } from '@/assets';
import { Icon } from '@/components/MD';
import type { ColumnLook, TableColumn } from './TableColumn';

const BOLD: ColumnLook = { classes: 'table-text-bold' };

/** What a player costs in the manager game by the next match day, which is 0 after the last one, and the change. */
export function gameValueColumns(nextMatchDay?: number): TableColumn[] {
  const coin = <Icon src={assets.icons.colored.dollar} fontSize={10} />;
  return [
    {
      accessor: 'actual_fvm',
      Header: matchDayHeader(nextMatchDay),
      cellProps: { ...BOLD, preAppendIcon: coin },
    },
    { accessor: 'dif_fvm', Header: '+/-', cellProps: { ...BOLD, highlight: true } },
  ];
}

function matchDayHeader(day: number | undefined): string {
  if (day === undefined) return '';
  return day === 0 ? 'Fine St.' : `${day}ª g`;
}
