import type { Assignment, Auction, Purchase, RaiseEntry } from '@/store/records/auctions';

/**
 * How a write to the shared records ended. "refused": the record as the server holds it does not allow it, or it came
 * too late. "dropped": there was no connection, and nothing was sent. "open": the line broke before the answer, so
 * the record has to be read before the same is offered again.
 */
export type WriteOutcome = 'written' | 'refused' | 'dropped' | 'open';

export interface Call {
  player_id: string;
  price: number;
  /** Null for a call that nobody leads. */
  fantateam_id: string | null;
  raise_state: readonly RaiseEntry[];
  /** The team whose turn the caller needs; null for the administrator, who calls at any time. */
  turnOf: string | null;
  timer_in_sec?: number;
}

export interface Raise {
  player_id: string;
  price: number;
  fantateam_id: string;
  /** In ordered bidding: from the order that the server holds, which must have this team on turn unless `anyTurn`. */
  order: ((present: Auction) => RaiseEntry[]) | null;
  anyTurn: boolean;
}

export interface Fold {
  /** Whom the button named: refused when another team is on turn by then. */
  fantateam_id: string;
  /** The countdown ended by itself, and must have ended by the server's record too. */
  isAutomatic: boolean;
}

export type AssignmentChange = Partial<Omit<Assignment, 'last_bid_time'>>;

/** One league's shared records, open for as long as its room is. Closing ends every listener, timer and wait. */
export interface Line {
  firstCall(call: Call): Promise<WriteOutcome>;
  raise(raise: Raise): Promise<WriteOutcome>;
  fold(fold: Fold): Promise<WriteOutcome>;
  /** `seen`: the record whose countdown ended; `nobodyOnTurn`: ordered bidding has come to its end before that. */
  setAuctionClosed(seen: Auction, nobodyOnTurn: boolean): Promise<WriteOutcome>;
  /**
   * Holds the record that the administrator saw while its purchase is written: a bidding is closed and stays so, and
   * where nobody is in play no call begins.
   */
  beginSale(seen: Auction, purchase_id: string): Promise<WriteOutcome>;
  /** Refused while a sale is under way. */
  reopenAsta(order: RaiseEntry[] | null): Promise<WriteOutcome>;
  /** Ends a sale while the record is held for it; an absent turn stays with whoever has it. */
  confirmPlayer(player_id: string, next_turn: string | null, purchase_id: string): Promise<WriteOutcome>;
  /**
   * Ends a call without a sale while the record holds this player, or none for null. Refused while a purchase is
   * written, except to whoever names it.
   */
  resetAuction(
    player_id: string | null,
    next_turn: string | null,
    purchase_id?: string | null,
  ): Promise<WriteOutcome>;
  /** What phones do by themselves: refused unless `from` has the turn (null: nobody), and while anybody is in play. */
  passTurn(from: string | null, next_turn: string): Promise<WriteOutcome>;
  updateTurn(next_turn: string): Promise<WriteOutcome>;
  /** Adds the team to those left out of the turns, which takes the turn from it, or takes it back. */
  updateTeamsToSkip(fantateam_id: string, isSkipped: boolean): Promise<WriteOutcome>;
  /** Makes every phone in the room load the league's record again. Sent even while disconnected. */
  updateAuctionLastUpdate(): Promise<WriteOutcome>;

  /** Merges into the assignment that the room watches; with a player it begins one when there is none. */
  assign(change: AssignmentChange): Promise<WriteOutcome>;
  removeAssign(): Promise<WriteOutcome>;

  /** Fills in the times that the record lacks. One that is there already under its id counts as written. */
  addPurchase(purchase: Purchase): Promise<WriteOutcome>;
  deletePurchase(purchase_id: string): Promise<WriteOutcome>;
  deleteBulkPurchases(purchase_ids: readonly string[]): Promise<WriteOutcome>;

  /** Measures the clock's lead over the server again, at once. */
  measureClock(): void;
  /** Whether this opening has measured it yet, or has waited long enough for the last opening's figure to serve. */
  isClockKnown(): boolean;

  close(): void;
}
