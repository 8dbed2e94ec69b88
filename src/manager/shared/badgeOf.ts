import type { BRVUserItem, OwnedItem } from '@/store/records/game';

export interface TeamBadge {
  item_id: string;
  /** 1 to 4 for a rare one; 0 for any other. */
  level: number;
}

type Belonging = BRVUserItem | OwnedItem;

const isBadge = (belonging: Belonging) =>
  ('item' in belonging ? belonging.item : belonging).item_type === 'badge';

/** A manager's badge, whether his own record lists his belongings, a match or a friendship. */
export function badgeOf(
  belongings: readonly Belonging[] | Pick<OwnedItem, 'item_id' | 'level'> | null | undefined,
): TeamBadge | undefined {
  if (!belongings) return undefined;
  if ('item_id' in belongings) return { item_id: belongings.item_id, level: belongings.level ?? 0 };
  const badge = belongings.find(isBadge);
  if (!badge) return undefined;
  return { item_id: badge.item_id, level: ('item' in badge ? badge.level : badge.itemUsers?.level) ?? 0 };
}
