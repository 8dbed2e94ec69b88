import type { Auction, AuctionLeague, RoomState } from '@/store/records/auctions';
import { setActivePlayerId, setSelectedTeam } from '@/store/slices/asta';
import { getCallablePlayers } from '../calls/getCallablePlayers';
import { getMaxOffer } from '../rosters/getMaxOffer';
import { selectIsAdministrator, selectMyTeam, selectPlayersById } from '../selectors';
import { auctionFindTurn } from '../turns/auctionFindTurn';
import type { Bid } from './openReferee';
import type { RoomPhone } from './openRoomPhone';
import { type Dice, openDice } from './planEvening';

interface Seat {
  phone: RoomPhone;
  dice: Dice;
  seed: number;
  /** Notes what the person does. */
  note(what: string): void;
  /** Follows a bid up to its answer. */
  watch(bid: Bid, answer: Promise<unknown>): void;
}

interface View extends Seat {
  league: AuctionLeague;
  auction: Auction;
  state: RoomState | null;
  team: string | undefined;
}

/** What this player is worth to the team this evening, in credits. */
function worth({ seed, league }: View, team: string, player_id: string): number {
  return openDice(`worth ${seed} ${team} ${player_id}`).whole(1, Math.ceil(league.num_credits / 3));
}

/** Buttons get pressed twice, faster than they can react. */
function press({ dice, note }: Seat, what: string, operation: () => Promise<unknown>): Promise<unknown> {
  note(what);
  const answer = operation();
  if (dice.chance(0.1)) void operation();
  return answer;
}

/** The most that the team can pay for the player, by what this phone knows. */
function mostFor({ phone, league }: View, team: string, player_id: string): number {
  const state = phone.store.getState();
  const { role } = selectPlayersById(state)[player_id] ?? {};
  return getMaxOffer(state.asta.teamPurchasesInfo?.[team], league.number_of_players_selection, role);
}

/** Somebody whom the team has room for. */
function choose(view: View, team: string): string | null {
  const callable = getCallablePlayers(view.phone.store.getState())
    .map(({ player_id }) => player_id)
    .filter((player_id) => mostFor(view, team, player_id) > 0);
  return callable.length > 0 ? view.dice.pick(callable) : null;
}

const hasUnsold = ({ store }: RoomPhone) =>
  store.getState().purchases.purchases?.some(({ fantateam_id }) => !fantateam_id);

function call(view: View, team: string): void {
  const { phone, dice } = view;
  const player_id = choose(view, team);
  if (!player_id) return;
  const price = dice.whole(1, 3);
  press(view, `calls ${player_id} at ${price}`, () => phone.room.callPlayer(price, player_id));
}

function bid(view: View, team: string): void {
  const { phone, dice, league, auction } = view;
  if (!auction.player_id || auction.fantateam_id === team) return;
  const isOrdered = league.raise_mode === 'ordered';
  const isOnTurn = !isOrdered || auctionFindTurn(auction.raise_state, auction.fantateam_id) === team;
  if (!isOnTurn && dice.chance(0.95)) return;
  // Some press beyond what they have.
  const most = dice.chance(0.03) ? Number.POSITIVE_INFINITY : mostFor(view, team, auction.player_id);
  const left = Math.min(most, worth(view, team, auction.player_id)) - auction.price;
  if (left > 0) {
    const increment = dice.whole(1, Math.min(left, 5));
    const price = auction.price + increment;
    const answer = press(view, `bids ${price}`, () => phone.room.raiseOffer(increment));
    view.watch({ player_id: auction.player_id, price, fantateam_id: team }, answer);
  } else if (isOrdered && dice.chance(0.6)) {
    press(view, 'folds', () => phone.room.foldOffer(team));
  }
}

/** The administrator may give a player away without bidding, from the moment of choosing him on. */
function assign(view: View): void {
  const { phone, dice, league, auction } = view;
  const { store, room } = phone;
  if (view.state === 'paused') {
    const player_id = choose(view, auction.next_turn ?? '');
    if (!player_id) return;
    store.dispatch(setActivePlayerId(player_id));
    press(view, `begins to assign ${player_id}`, () => room.onAssignPress());
    return;
  }
  const { activePlayerId } = store.getState().asta;
  const buyers = league.fantateams.filter(
    ({ fantateam_id }) => activePlayerId && mostFor(view, fantateam_id, activePlayerId) > 0,
  );
  if (buyers.length === 0 || dice.chance(0.2)) {
    press(view, 'cancels the assignment', () => room.cancelAssignment());
    return;
  }
  const team = dice.pick(buyers);
  const price = dice.whole(1, mostFor(view, team.fantateam_id, activePlayerId ?? ''));
  store.dispatch(setSelectedTeam(team));
  void room.handleAssignChange({ price, fantateam_id: team.fantateam_id });
  press(view, `assigns ${activePlayerId} to ${team.fantateam_id} at ${price}`, () =>
    room.handleAssign(price),
  );
}

/** The administrator gives the turn to anybody, also to a full team, or leaves a team out for a while. */
function changeTurns({ phone, dice, league, auction, note }: View): void {
  const { line } = phone.room;
  const [skipped] = auction.teamsToSkip;
  const { fantateam_id } = dice.pick(league.fantateams);
  if (!skipped && dice.chance(0.5)) {
    note(`gives the turn to ${fantateam_id}`);
    void line.updateTurn(fantateam_id);
    return;
  }
  note(skipped ? `takes ${skipped} back into the turns` : `takes ${fantateam_id} out of the turns`);
  void line.updateTeamsToSkip(skipped ?? fantateam_id, !skipped);
}

/** What only the administrator's screen offers; tells whether he did something. */
function administer(view: View): boolean {
  const { phone, dice, league, auction, state } = view;
  const { room } = phone;
  const { price, fantateam_id, player_id, raise_state } = auction;
  const onTurn = auctionFindTurn(raise_state, fantateam_id);
  switch (state) {
    case 'confirm':
      // Only a cancelled call helps when the leader has no place any more.
      if (dice.chance(0.05)) press(view, 'reopens', () => room.handleReopenAsta());
      else if (dice.chance(0.03)) press(view, `cancels ${player_id}`, () => room.handleCancelPlayer());
      else press(view, 'confirms', () => room.confirmPurchase({ price, fantateam_id }));
      return true;
    case 'skipTeam':
      if (onTurn) press(view, `skips ${onTurn}`, () => room.foldOffer(onTurn));
      return true;
    case 'running':
      if (dice.chance(0.98)) return false;
      if (dice.chance(0.5)) press(view, `cancels ${player_id}`, () => room.handleCancelPlayer());
      else press(view, `discards ${player_id}`, () => room.handleSkipPlayer());
      return true;
    case 'assign':
      assign(view);
      return true;
    case 'paused':
      if (hasUnsold(phone) && !choose(view, auction.next_turn ?? ''))
        press(view, 'puts up the unsold players again', () => room.onRemoveNotPurchasedPlayers());
      else if (dice.chance(0.03)) assign(view);
      else if (dice.chance(auction.teamsToSkip.length > 0 ? 0.2 : 0.03)) changeTurns(view);
      else if (league.asta_mode === 'random') press(view, 'draws', () => room.onCallRandom());
      else if (league.asta_mode === 'alphabetic') press(view, 'draws', () => room.onCallAlphabetic());
      else return false;
      return true;
    default:
      return false;
  }
}

function look(seat: Seat): View | null {
  const state = seat.phone.store.getState();
  const { asta, auction } = state;
  if (!asta.asta || !auction.auction || !asta.teamPurchasesInfo) return null;
  return {
    ...seat,
    league: asta.asta,
    auction: auction.auction,
    state: asta.auctionState,
    team: selectMyTeam(state)?.fantateam_id,
  };
}

/** One look at the phone, and what the person then does. */
export function play(seat: Seat): void {
  const view = look(seat);
  if (!view) return;
  const { state, team, auction, phone } = view;
  const isAdministrator = selectIsAdministrator(phone.store.getState());
  if ((isAdministrator && administer(view)) || !team) return;
  if (state === 'paused' && auction.next_turn === team) call(view, team);
  if (state === 'running' || state === 'checking') bid(view, team);
}
