import type { Auction, AuctionLeague, Purchase } from '@/store/records/auctions';
import type { PlayersById } from '../selectors';
import { auctionFindTurn } from '../turns/auctionFindTurn';
import { secondsToBid } from '../turns/secondsToBid';
import { openBooks } from './openBooks';

/** In ms: by so much the phones' measured clocks may differ. */
const tolerance = 1000;
/** In ms: a bid that follows another one sooner may be refused. */
const bidDistance = 500;

export interface Bid {
  player_id: string;
  price: number;
  fantateam_id: string;
}

interface RefereeOptions {
  players: PlayersById;
  readLeague(): AuctionLeague;
  /** Phones with an older version merge blindly: what they alone can break is not held against the room. */
  hasOldPhones: boolean;
  /** Tells what went wrong. */
  blame(fault: string): void;
}

/** Sees each change of the server's records, and knows what may follow what. */
export function openReferee({ players, readLeague, hasOldPhones, blame }: RefereeOptions) {
  const booksOf = (purchases: readonly Purchase[]) => openBooks(readLeague(), players, purchases);

  function judgeClose(before: Auction, now: number): void {
    const league = readLeague();
    const isDecided =
      league.raise_mode === 'ordered' && !auctionFindTurn(before.raise_state, before.fantateam_id);
    const left = Number(before.last_bid_time) + secondsToBid(before, league) * 1000 - now;
    if (!isDecided && left > tolerance) blame(`the bidding on ${before.player_id} ended ${left} ms early`);
  }

  function judgeRaise(before: Auction, after: Auction): void {
    if (hasOldPhones) return;
    const isHigher = after.player_id === before.player_id && after.price > before.price;
    if (!isHigher || before.asta_state === 'closed') {
      blame(`${after.fantateam_id} got ${after.player_id} at ${after.price} after ${before.price}`);
    }
  }

  /** `purchases`: as they were when the call began, and as they are at its end. */
  function judgeTurn(before: Auction, after: Auction, purchases: readonly Purchase[], isSale: boolean): void {
    const next = isSale
      ? booksOf(purchases).callerAfter(before.next_turn, before.teamsToSkip)
      : before.next_turn;
    if (next && after.next_turn !== next) {
      blame(`after ${before.next_turn} the turn went to ${after.next_turn}, not to ${next}`);
    }
  }

  /** By `purchase_id`: the sales after which the turn has moved on. */
  let counted: readonly string[] = [];

  return {
    judge(before: Auction, after: Auction, purchases: readonly Purchase[], now: number): void {
      const sales = purchases.map(({ purchase_id }) => purchase_id);
      // Unsold players who were put up again may be discarded once more.
      counted = counted.filter((sale) => sales.includes(sale));
      switch (after.update_type) {
        case 'close_auction':
          // A player who is discarded leaves at any time.
          if (before.asta_state !== 'closed' && after.sale_time === null) judgeClose(before, now);
          break;
        case 'raise':
          judgeRaise(before, after);
          break;
        case 'confirm':
        case 'reset':
          judgeTurn(before, after, purchases, sales.length > counted.length);
          counted = sales;
      }
    },

    /** The room has stood at this record for long. */
    judgeWait({ player_id, next_turn, teamsToSkip }: Auction, purchases: readonly Purchase[]): void {
      const books = booksOf(purchases);
      if (!player_id && next_turn && !books.canBuy(next_turn) && books.callerAfter(next_turn, teamsToSkip))
        blame(`everybody waits for ${next_turn}, which can buy nobody`);
    },

    /** A sale as it is written, while the record still holds its player. */
    judgeSale(
      { player_id, fantateam_id = null, price, call_type }: Purchase,
      { player_id: inPlay, ...record }: Auction,
    ) {
      if (inPlay !== player_id || record.asta_state !== 'closed' || call_type === 'skip') return;
      // Only a phone with an older version bids on a closed record: too late for this sale.
      if (record.update_type === 'raise') return;
      if (price === record.price && fantateam_id === record.fantateam_id) return;
      blame(
        `${player_id} went to ${fantateam_id} for ${price}, not to ${record.fantateam_id} for ${record.price}`,
      );
    },

    /** Whether the room has to take this bid, unless another one comes first. */
    isValidBid(
      { player_id, price, fantateam_id }: Bid,
      present: Auction,
      purchases: readonly Purchase[],
      now: number,
    ) {
      const { raise_mode } = readLeague();
      const role = players[player_id]?.role;
      const isOpen = present.player_id === player_id && present.asta_state !== 'closed';
      const isOnTurn =
        raise_mode === 'free' || auctionFindTurn(present.raise_state, present.fantateam_id) === fantateam_id;
      const isSeen = now - Number(present.last_bid_time) > bidDistance + tolerance;
      const isOwner = purchases.some(
        (one) => one.player_id === player_id && one.fantateam_id === fantateam_id,
      );
      if (!role || !isOpen || !isOnTurn || !isSeen || isOwner) return false;
      return price > present.price && booksOf(purchases).canPay(fantateam_id, role, price);
    },

    /** Whether nobody can buy anybody any more. */
    isOver: (purchases: readonly Purchase[]) => booksOf(purchases).isOver(),

    judgeRosters(purchases: readonly Purchase[]): void {
      const league = readLeague();
      const buyers = new Map<string, string[]>();
      for (const { player_id, fantateam_id } of purchases)
        if (fantateam_id) buyers.set(player_id, [...(buyers.get(player_id) ?? []), fantateam_id]);
      for (const [player_id, teams] of buyers) {
        if (teams.length > league.max_purchases_per_player || new Set(teams).size < teams.length)
          blame(`${player_id} was sold to ${teams.join(' and ')}`);
      }
      const books = booksOf(purchases);
      for (const { fantateam_id } of league.fantateams) {
        const fault = books.findFault(fantateam_id);
        if (fault) blame(`${fantateam_id} ${fault}`);
      }
    },
  };
}
