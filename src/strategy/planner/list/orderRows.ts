import { compareFields, fieldOf } from '@/players/table/fieldOf';
import type { RuleSet, SeasonCode } from '@/store/records/players';
import type { SortKey } from '@/store/slices/persisted';
import type { StrategyTableData, StrategyTableRow } from '../table/StrategyTableRow';

export interface TierSeparator {
  id: 'spazio';
  fascia: number;
}

export type ListItem = StrategyTableRow | TierSeparator;

export const isSeparator = (item: ListItem): item is TierSeparator => 'id' in item;

/** How the table is sorted until the person chooses an order. */
export const defaultOrders: SortKey[] = [
  { id: 'fascia', direction: 'asc' },
  { id: 'price', direction: 'desc' },
  { id: 'quotazione', direction: 'desc' },
];

/** The chosen order, or the usual one, by the statistics of that season and the market values of the rule set. */
export function inSeason(
  chosen: readonly SortKey[] | null | undefined,
  season: SeasonCode,
  rules: RuleSet,
): SortKey[] {
  const order = chosen?.length ? chosen : defaultOrders;
  const value = rules === 'mantra' ? 'quotazione_mantra' : 'quotazione';
  return order.map(({ id, direction }) => ({
    id: id.replace(/^s_\d\d_\d\d(?=_)/, season).replace(/^quotazione(_mantra)?$/, value),
    direction,
  }));
}

/** Tier by tier under separators, or one list when something else than the tier comes first. */
export function orderRows(rows: StrategyTableData['rows'], order: readonly SortKey[]): ListItem[] {
  const [first, ...others] = order;
  const tiers = Object.keys(rows).map(Number);
  if (first?.id !== 'fascia') return tiers.flatMap((tier) => rows[tier] ?? []).sort(comparator(order));

  const sign = first.direction === 'desc' ? -1 : 1;
  tiers.sort((one, other) => Number(one === 0) - Number(other === 0) || sign * (one - other));
  const compare = comparator(others);
  return tiers.flatMap((fascia): ListItem[] => {
    const players = rows[fascia] ?? [];
    return players.length > 0 ? [{ id: 'spazio', fascia }, ...[...players].sort(compare)] : [];
  });
}

const sortValue = (row: StrategyTableRow, id: string) => fieldOf(row, id) as string | number | undefined;

/** Whoever has no value, or 0, comes last in either direction. */
function comparator(order: readonly SortKey[]) {
  // A level may have a direction and no field yet.
  const keys = order.filter(({ id }) => id);
  return (one: StrategyTableRow, other: StrategyTableRow): number => {
    for (const { id, direction } of keys) {
      const [mine, theirs] = [sortValue(one, id), sortValue(other, id)];
      if (!mine || !theirs) {
        if (mine || theirs) return mine ? -1 : 1;
        continue;
      }
      const difference = compareFields(mine, theirs);
      if (difference) return direction === 'asc' ? difference : -difference;
    }
    return 0;
  };
}
