import type { SortKey } from '@/store/slices/persisted';
import { defaultOrders } from '../list/orderRows';

/** A level without a field leaves the order to the others. */
const emptyLevel: SortKey = { id: '', direction: 'desc' };

/** What a level becomes when its own field is pressed again. */
const fallbacks: readonly SortKey[] = [{ id: 'fascia', direction: 'desc' }, emptyLevel, emptyLevel];

/** The three levels as the person finds them in the dialog. */
export function levelsOf(savedOrder: readonly SortKey[] | null | undefined): SortKey[] {
  const order = savedOrder?.length ? savedOrder : defaultOrders;
  return fallbacks.map((_, place) => order[place] ?? emptyLevel);
}

export function pressField(levels: readonly SortKey[], place: number, id: string): SortKey[] {
  return levels.map((level, index) => {
    if (index !== place) return level;
    return level.id === id ? (fallbacks[place] ?? emptyLevel) : { ...level, id };
  });
}

export function pickDirection(
  levels: readonly SortKey[],
  place: number,
  direction: SortKey['direction'],
): SortKey[] {
  return levels.map((level, index) => (index === place ? { ...level, direction } : level));
}
