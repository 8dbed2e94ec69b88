import type { Auction, RoomState } from '@/store/records/auctions';
import { countTaken } from '../../rosters/slots';
import { isMine } from '../../selectors';
import { auctionFindTurn } from '../../turns/auctionFindTurn';
import { findNextTurn, isFull } from '../../turns/findNextTurn';
import { isAuctionRunning } from '../../turns/isAuctionRunning';
import { secondsToBid } from '../../turns/secondsToBid';
import { isDrawn } from './isDrawn';
import { isSoldOut } from './isSoldOut';
import type { Scene } from './Scene';
import { writtenEnd } from './sales';

/** What the room was derived from before. */
export interface Before {
  auction: Pick<Auction, 'player_id' | 'next_turn'>;
  isAssigning: boolean;
}

/** What a record asks of this phone beyond showing it. */
export type Duty =
  | { kind: 'passTurn'; from: string | null; next_turn: string }
  | { kind: 'removeAssign' }
  | { kind: 'takeBack' }
  | { kind: 'showRunning' }
  | { kind: 'endOfTimer' };

export interface Derivation {
  /** An absent member stays as it is. */
  state?: RoomState;
  activePlayerId?: string | null;
  duties: Duty[];
}

/** Whether somebody's choice of the next player ends with this record. */
function endsChoice(scene: Scene, before: Before | null): boolean {
  if (!before) return false;
  if (before.auction.player_id || before.auction.next_turn !== scene.auction.next_turn) return true;
  // Another of his devices may have given the player to somebody while this one was still assigning him.
  if (scene.activePlayerId && isSoldOut(scene, scene.activePlayerId)) return true;
  // An administrator who gave up an assignment still has the player that he had picked for it.
  return before.isAssigning && !(scene.isAdministrator && !isDrawn(scene.league));
}

/** Whether all whom the team has bought are in its summary: the lists that know their roles may come late. */
function isCounted({ purchases, summaries }: Scene, team: string): boolean {
  const owned = purchases.filter(({ fantateam_id }) => fantateam_id === team).length;
  return countTaken(Object.values(summaries[team]?.positions ?? {}).flat()) >= owned;
}

/**
 * Somebody always has the turn, and no full team keeps it while another one can buy: sales move it on by themselves,
 * but settings and corrected rosters also fill teams, or give places back.
 */
function passTurn(scene: Scene): Duty[] {
  const { league, auction, summaries, isAdministrator, isSpectator } = scene;
  const { next_turn: from, teamsToSkip } = auction;
  const cannotBuy = (team: string) => isFull(summaries[team], league.number_of_players_selection);
  if (from ? !isAdministrator || !cannotBuy(from) || !isCounted(scene, from) : isSpectator) return [];
  const next_turn = findNextTurn(league, from, summaries, teamsToSkip);
  return next_turn && !(from && cannotBuy(next_turn)) ? [{ kind: 'passTurn', from, next_turn }] : [];
}

function deriveRest(scene: Scene, before: Before | null, assigning: string | null): Derivation {
  const assigned = scene.assignment?.player_id ?? assigning;
  // An assignment moves the turn on when it ends.
  const duties = assigned && scene.auction.next_turn ? [] : passTurn(scene);
  if (assigned) return { state: 'assign', activePlayerId: assigned, duties };
  return { state: 'paused', ...(endsChoice(scene, before) && { activePlayerId: null }), duties };
}

function deriveCall(scene: Scene, player_id: string, before: Before | null): Derivation {
  const { league, auction, assignment, isAdministrator, offset, team } = scene;
  const duties: Duty[] = assignment && isAdministrator ? [{ kind: 'removeAssign' }] : [];
  const shown = { activePlayerId: player_id, duties };
  // A bid from an older version of the app can bring a player back whose sale was confirmed a moment ago, and so can
  // the administrator's call from a slow line. Nobody could confirm him.
  if (isAdministrator && isSoldOut(scene, player_id) && !writtenEnd(scene, player_id)) {
    duties.push({ kind: 'takeBack' });
    return { ...shown, state: 'checking' };
  }
  if (auction.asta_state === 'closed') return { ...shown, state: 'confirm' };

  const hasTime = isAuctionRunning(auction, offset, secondsToBid(auction, league));
  const isDecided =
    league.raise_mode === 'ordered' && !auctionFindTurn(auction.raise_state, auction.fantateam_id);
  if (!hasTime || isDecided) {
    duties.push({ kind: 'endOfTimer' });
    return shown;
  }
  // The clock is compared every few seconds, which is no new bid: a press would find the controls busy.
  const isKnown = before?.auction === auction && scene.state === 'running';
  if (isKnown || isMine(auction.fantateam_id, team?.fantateam_id) || auction.price === 0)
    return { ...shown, state: 'running' };
  duties.push({ kind: 'showRunning' });
  return { ...shown, state: 'checking' };
}

/** What the room shows for the shared records. `assigning`: whom this phone assigns, also before anybody else knows. */
export function deriveRoom(scene: Scene, before: Before | null, assigning: string | null): Derivation {
  const { player_id } = scene.auction;
  return player_id ? deriveCall(scene, player_id, before) : deriveRest(scene, before, assigning);
}
