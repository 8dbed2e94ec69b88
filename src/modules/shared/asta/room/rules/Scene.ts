import type {
  Assignment,
  Auction,
  AuctionLeague,
  Fantateam,
  Purchase,
  RoomState,
} from '@/store/records/auctions';
import type { Summaries } from '../../rosters/Summaries';
import {
  type AuctionRootState,
  type PlayersById,
  selectIsAdministrator,
  selectMyTeam,
  selectPlayersById,
} from '../../selectors';

/** All that the room's decisions go by, as it stands at one moment. */
export interface Scene {
  league: AuctionLeague;
  auction: Auction;
  assignment: Assignment | null;
  purchases: readonly Purchase[];
  summaries: Summaries;
  /** May lack a player that other phones know. */
  players: PlayersById;
  uid: string;
  /** Absent for spectators, and for an administrator who plays no team. */
  team: Fantateam | undefined;
  isAdministrator: boolean;
  isSpectator: boolean;
  isConnected: boolean;
  /** How far this clock runs ahead of the server's, in ms. */
  offset: number;
  state: RoomState | null;
  activePlayerId: string | null;
}

/** Null until everything has come: a list that is not here yet must not pass for an empty one. */
export function readScene(root: AuctionRootState, fantaleague_id: string): Scene | null {
  const { asta: league, teamPurchasesInfo: summaries, auctionState, activePlayerId, isSpectator } = root.asta;
  const { auction, assignment } = root.auction;
  const { purchases } = root.purchases;
  const { user } = root.auth;
  if (league?.fantaleague_id !== fantaleague_id || !auction || !summaries || !purchases || !user) return null;
  return {
    league,
    auction,
    assignment,
    purchases,
    summaries,
    players: selectPlayersById(root),
    uid: user.uid,
    team: selectMyTeam(root),
    isAdministrator: selectIsAdministrator(root),
    isSpectator: Boolean(isSpectator),
    isConnected: root.auth.connected === true,
    offset: root.persisted.offset ?? 0,
    state: auctionState,
    activePlayerId,
  };
}
