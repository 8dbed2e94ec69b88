import type { InstanceChoice } from '@/api/realtime';
import type { Purchase } from '@/store/records/auctions';
import { substitutePurchases } from './substitutePurchases';

/** For pages outside the room, whose own line deletes too. Without a connection it waits for one. */
export const deletePurchase = (
  { fantaleague_id, purchase_id }: Pick<Purchase, 'fantaleague_id' | 'purchase_id'>,
  db?: InstanceChoice,
): Promise<void> => substitutePurchases(fantaleague_id, { [purchase_id]: null }, db);
