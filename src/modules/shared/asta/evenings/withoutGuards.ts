import { serverTimestamp } from '@/api/realtime';
import type { Auction, AuctionLeague } from '@/store/records/auctions';
import type { Line, WriteOutcome } from '../line/Line';
import type { Phone } from '../line/testing/openPhone';
import { auctionFindTurn } from '../turns/auctionFindTurn';
import { getNewOrder } from '../turns/getNewOrder';

/**
 * A member's line as it was in older versions of the app, which people still have: it tests its own copy of the record
 * and then merges blindly.
 */
export function withoutGuards(
  line: Line,
  { store, client, uid }: Phone,
  { fantaleague_id, db }: AuctionLeague,
): Line {
  async function merge(test: (copy: Auction) => object | null): Promise<WriteOutcome> {
    const { auth, auction, persisted } = store.getState();
    const copy = auction.auction;
    const now = Date.now() - (persisted.offset ?? 0);
    const isSoon = copy?.last_bid_time && now - copy.last_bid_time <= 500;
    const change = copy && !isSoon && auth.connected ? test(copy) : null;
    if (!change) return 'refused';
    const fields = { fantaleague_id, last_bid_time: serverTimestamp(), last_update: now, ...change };
    await client.update(`auction/${fantaleague_id}`, fields, db);
    return 'written';
  }

  return {
    ...line,
    firstCall: ({ turnOf: _, ...call }) =>
      merge((copy) =>
        copy.player_id
          ? null
          : {
              ...call,
              user_id: uid,
              is_first: true,
              asta_state: null,
              closed_time: null,
              update_type: 'first_call',
            },
      ),
    raise: ({ player_id, price, fantateam_id, order }) =>
      merge((copy) => {
        const isOther = copy.player_id !== null && copy.player_id !== player_id;
        if (copy.asta_state === 'closed' || isOther || (copy.price && price <= copy.price)) return null;
        return {
          player_id,
          price,
          fantateam_id,
          user_id: uid,
          is_first: false,
          ...(order && { raise_state: order(copy) }),
          update_type: 'raise',
        };
      }),
    fold: () =>
      merge((copy) => {
        const onTurn = auctionFindTurn(copy.raise_state, copy.fantateam_id);
        if (!onTurn || onTurn === copy.fantateam_id) return null;
        return { raise_state: getNewOrder(copy.raise_state, 'folded', onTurn), update_type: 'fold' };
      }),
  };
}
