import type { Purchase } from '@/store/records/auctions';
import { type Fields, fieldsOf, numberOf, textOf, timeOf } from './fields';

function readPurchase([key, value]: [string, unknown]): Purchase[] {
  const record: Fields = fieldsOf(value);
  const player_id = textOf(record.player_id);
  if (!player_id) return [];
  return [
    {
      ...(record as Partial<Purchase>),
      purchase_id: key,
      player_id,
      user_id: textOf(record.user_id) ?? '',
      fantaleague_id: textOf(record.fantaleague_id) ?? '',
      fantateam_id: textOf(record.fantateam_id),
      price: numberOf(record.price) ?? 0,
      created_at: timeOf(record.created_at) ?? undefined,
    },
  ];
}

/** The league's purchases in the order of their keys, without what names no player. */
export const readPurchases = (value: unknown): Purchase[] =>
  Object.entries(fieldsOf(value)).flatMap(readPurchase);
