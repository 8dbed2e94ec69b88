import type { UnknownAction } from '@reduxjs/toolkit';
import type { RealtimeClient } from '@/api/realtime';
import type { AuctionLeague, Purchase } from '@/store/records/auctions';
import type { Line } from '../line/Line';
import type { AuctionRootState } from '../selectors';

/** What a room needs of the app around it; where an evening is played by code, each phone has its own. */
export interface RoomServices {
  store: {
    getState(): AuctionRootState;
    dispatch(action: UnknownAction): unknown;
    /** The result ends it. */
    subscribe(listener: () => void): () => void;
  };
  /** The league's record has changed on the server. */
  reloadLeague(): void;
  /** The main service's copy of a sale; sent again, it replaces itself. */
  savePurchase(purchase: Purchase): Promise<unknown>;
  setLive(league: Pick<AuctionLeague, 'fantaleague_id'> & { is_live: boolean }): Promise<unknown>;
  /** Tells the person why nothing happened, in words from the translations. */
  say(text: string): void;
  /** The app's own when absent. */
  client?: RealtimeClient;
}

/**
 * What people do in an auction room. Everything reads the store when it runs. A refusal is either silent, because the
 * record that refused is on its way here, or told through the room's own messages; the promises only say when the
 * answer has come, so that a button can be busy until then. None of them rejects.
 */
export interface Room {
  /** A first call at this price by the team on turn, or by the administrator for anybody. */
  callPlayer(price: number, player_id: string): Promise<void>;
  /** Takes the player out of play, also after his bidding, when nobody can have him; the same team calls again. */
  handleCancelPlayer(): Promise<void>;
  /** Nobody gets the player in play, who cannot be called again; the next team calls. */
  handleSkipPlayer(): Promise<void>;

  /** Bids the present price and so much more. */
  raiseOffer(increment?: number): Promise<void>;
  /** Folds this team, which has to be on turn: the own one, or the one that the administrator skips. */
  foldOffer(fantateam_id: string): Promise<void>;
  /** The countdown on the screen has reached 0. */
  handleEndOfTimer(): void;

  /** Sells at the price and to the team that the person saw. */
  confirmPurchase(seen: { price: number; fantateam_id: string | null }): Promise<void>;
  handleReopenAsta(): Promise<void>;

  /** Lets the room watch the assignment of the chosen player, from this price on. */
  onAssignPress(price?: number): Promise<void>;
  handleAssignChange(change: { price?: number; fantateam_id?: string }): Promise<void>;
  /** Assigns to the store's `selectedTeam` at this price. Tells whether it was done. */
  handleAssign(price: number): Promise<boolean>;
  cancelAssignment(): Promise<void>;

  /** Draw the next player from those left, and call him or assign him. */
  onCallRandom(): Promise<void>;
  onCallAlphabetic(): Promise<void>;
  onAssignRandom(): Promise<void>;
  onAssignAlphabetic(): Promise<void>;

  /** Puts the players whom nobody took up for calling again. Tells whether none is left. */
  onRemoveNotPurchasedPlayers(): Promise<boolean>;

  readonly line: Pick<
    Line,
    'updateTurn' | 'updateTeamsToSkip' | 'updateAuctionLastUpdate' | 'deletePurchase'
  >;
  close(): void;
}
