import { isOut } from '@/store/records/titolarita';
import { mantraRolesMapFlat, rolesMapFlat } from '../roles/roles';
import { absencePictures } from './absence';
import { compareFields, fieldOf } from './fieldOf';
import type { PlayerTableRow } from './PlayerTableRow';

export interface TableOrder {
  /** A column's accessor; without one the rows stay in the caller's order. */
  key?: string;
  direction: 'asc' | 'desc';
}

type SortValue = string | number;

/** Whatever column shows the roles, all of them sort alike. */
export const isRoleColumn = (accessor = '') => ['roles', 'role', 'mantra_roles'].includes(accessor);

export function isSortedBy({ key }: TableOrder, accessor: string): boolean {
  return key === accessor || (isRoleColumn(key) && isRoleColumn(accessor));
}

/** The order after a press on a column's header. */
export function pressHeader(order: TableOrder, accessor: string): TableOrder {
  const turns = isSortedBy(order, accessor) && order.direction === 'desc';
  return { key: accessor, direction: turns ? 'asc' : 'desc' };
}

/**
 * Rows that are equal under the key keep the caller's order, and those without a figure among figures stay at the end,
 * in either direction.
 */
export function sortRows(
  rows: readonly PlayerTableRow[],
  { key, direction }: TableOrder,
  isMantra: boolean,
): readonly PlayerTableRow[] {
  if (!key) return rows;
  const values = isRoleColumn(key)
    ? rows.map(rolePlace(isMantra, direction))
    : comparable(rows.map((row) => sortValue(row, key)));
  // Roles are placed for the direction already.
  const sign = direction === 'desc' && !isRoleColumn(key) ? -1 : 1;
  return rows
    .map((row, index) => ({ row, value: values[index] ?? 0 }))
    .sort(
      (one, other) =>
        compareFields(Number(Number.isNaN(one.value)), Number(Number.isNaN(other.value))) ||
        sign * compareFields(one.value, other.value),
    )
    .map(({ row }) => row);
}

/** A role that the rule set does not know comes first in either direction. */
function rolePlace(isMantra: boolean, direction: TableOrder['direction']) {
  const roles: readonly string[] = isMantra ? mantraRolesMapFlat : rolesMapFlat;
  const inOrder = direction === 'desc' ? roles : [...roles].reverse();
  return ({ role, mantra_roles }: PlayerTableRow) =>
    inOrder.indexOf((isMantra ? mantra_roles?.[0] : role) ?? '');
}

/** Below whoever has no chance to start. */
const OUT = -10;

function sortValue(row: PlayerTableRow, key: string): SortValue {
  switch (key) {
    case 'titolarita':
      if (row.titolarita && isOut(row.titolarita)) return OUT;
      return row.titolaritaPercentage ?? Number.NaN;
    case 'name_with_team':
    case 'name_next_match':
      return row.name;
    case 'bonus-malus':
      return row.bonus_malus ?? '';
    case '5mv':
      return row.mv_5 ?? '';
    case 'deployability':
      // A picture of what keeps him away stands in place of his score.
      return absencePictures(row).length > 0 ? Number.NaN : Number.parseFloat(row.deployability ?? '');
    default: {
      const value = fieldOf(row, key) ?? '';
      return typeof value === 'number' ? value : String(value);
    }
  }
}

/**
 * Figures and texts of one column on one scale, since comparing each pair by its own kind would run in circles.
 * Among figures a missing value counts as 0; a text that is none, such as "-", is no number.
 */
function comparable(values: readonly SortValue[]): readonly SortValue[] {
  const areFigures = values.some((value) => typeof value === 'number') || values.every(isFigure);
  if (!areFigures) return values;
  return values.map(Number);
}

const isFigure = (value: SortValue) => value === '-' || !Number.isNaN(Number(value));
