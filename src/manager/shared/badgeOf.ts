import type { BRVUserItem, Friend, OwnedItem } from '@/store/records/game';

export interface TeamBadge {
  item_id?: string;
  /** Of its picture, for one without an id. */
  url?: string;
  /** 1 to 4 for a rare one; 0 for any other. */
  level: number;
}

type Belonging = BRVUserItem | OwnedItem;

const isBadge = (belonging: Belonging) =>
  ('item' in belonging ? belonging.item : belonging).item_type === 'badge';

/** A manager's badge, whether his own record lists his belongings, a match or a friendship. */
export function badgeOf(
  belongings: readonly Belonging[] | Friend['userItems'] | null,
): TeamBadge | undefined {
  if (!belongings) return undefined;
  if ('item_id' in belongings) return { item_id: belongings.item_id, level: belongings.level ?? 0 };
  const badge = belongings.find(isBadge);
  if (!badge) return undefined;
  if (!('item' in badge)) return { item_id: badge.item_id, level: badge.itemUsers?.level ?? 0 };
  const { item_id = badge.item.item_id, level = badge.item.level ?? 0 } = badge;
  return { ...(item_id ? { item_id } : { url: badge.item.url }), level };
}
