/** A player whom the administrator puts on a team. */
export interface AddedPlayer {
  /** Drawn once, so that a save that is repeated stores him once. */
  purchase_id: string;
  player_id: string;
  fantateam_id: string;
  /** His purchases at that time. A sale that came later stands before this, even if it is then released. */
  earlier: readonly string[];
}

/**
 * What the administrator has changed about the rosters, and nothing else: sales may arrive while he works. Whatever
 * belongs to a purchase that is gone has no effect.
 */
export interface RosterEdits {
  /** Typed, by `purchase_id`. */
  prices: Readonly<Record<string, number>>;
  /** What the teams get back for the players whom they release, by `purchase_id`. */
  refunds: Readonly<Record<string, number>>;
  added: readonly AddedPlayer[];
  /** What each team's budget gains or loses besides, by `fantateam_id`. */
  credits: Readonly<Record<string, number>>;
}

export const noEdits: RosterEdits = { prices: {}, refunds: {}, added: [], credits: {} };
