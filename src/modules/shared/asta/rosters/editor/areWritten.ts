import type { Purchase } from '@/store/records/auctions';
import type { PurchaseChanges } from './getNewPurchases';

/** By `purchase_id`: the time in its new record, or null where the player is released. */
export type ChangeTimes = Readonly<Record<string, number | null>>;

export const timesOf = (changes: PurchaseChanges): ChangeTimes =>
  Object.fromEntries(Object.entries(changes).map(([id, record]) => [id, record?.updated_at ?? null]));

/** Whether the room has the changes, which reach it all at once: some may have changed or gone since. */
export function areWritten(times: ChangeTimes, purchases: readonly Purchase[]): boolean {
  const held = new Map(purchases.map((purchase) => [purchase.purchase_id, purchase.updated_at]));
  const written = Object.entries(times).filter(([, time]) => time !== null);
  return written.length > 0
    ? written.some(([id, time]) => held.get(id) === time)
    : Object.keys(times).every((id) => !held.has(id));
}
