import type { Auction, AuctionLeague, RoomState } from '@/store/records/auctions';
import { setActivePlayerId, setSelectedTeam } from '@/store/slices/asta';
import { getCallablePlayers } from '../calls/getCallablePlayers';
import { getMaxOffer } from '../rosters/getMaxOffer';
import { selectIsAdministrator, selectMyTeam } from '../selectors';
import { auctionFindTurn } from '../turns/auctionFindTurn';
import type { RoomPhone } from './openRoomPhone';
import { type Dice, openDice } from './planEvening';

interface Seat {
  phone: RoomPhone;
  dice: Dice;
  seed: number;
  /** Notes what the person does. */
  note(what: string): void;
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
function press({ dice, note }: Seat, what: string, operation: () => Promise<unknown>): void {
  note(what);
  void operation();
  if (dice.chance(0.1)) void operation();
}

function call(view: View, team: string): void {
  const { phone, dice, league } = view;
  const summary = phone.store.getState().asta.teamPurchasesInfo?.[team];
  const rule = league.number_of_players_selection;
  const callable = getCallablePlayers(phone.store.getState()).filter(
    ({ role }) => getMaxOffer(summary, rule, role) > 0,
  );
  if (callable.length === 0) return;
  const { player_id } = dice.pick(callable);
  const price = dice.whole(1, 3);
  press(view, `calls ${player_id} at ${price}`, () => phone.room.callPlayer(price, player_id));
}

function bid(view: View, team: string): void {
  const { phone, dice, league, auction } = view;
  if (!auction.player_id || auction.fantateam_id === team) return;
  const isOrdered = league.raise_mode === 'ordered';
  const isOnTurn = !isOrdered || auctionFindTurn(auction.raise_state, auction.fantateam_id) === team;
  if (!isOnTurn && dice.chance(0.95)) return;
  const left = worth(view, team, auction.player_id) - auction.price;
  if (left > 0) {
    const increment = dice.whole(1, Math.min(left, 5));
    press(view, `bids ${auction.price + increment}`, () => phone.room.raiseOffer(increment));
  } else if (isOrdered && dice.chance(0.6)) {
    press(view, 'folds', () => phone.room.foldOffer(team));
  }
}

/** The administrator may give a player away without bidding, from the moment of choosing him on. */
function assign(view: View): void {
  const { phone, dice, league } = view;
  const { store, room } = phone;
  const { assignment } = store.getState().auction;
  if (view.state === 'paused') {
    const callable = getCallablePlayers(store.getState());
    if (callable.length === 0) return;
    const { player_id } = dice.pick(callable);
    store.dispatch(setActivePlayerId(player_id));
    press(view, `begins to assign ${player_id}`, () => room.onAssignPress());
    return;
  }
  if (dice.chance(0.2)) {
    press(view, 'cancels the assignment', () => room.cancelAssignment());
    return;
  }
  const team = dice.pick(league.fantateams);
  const price = dice.whole(1, 5);
  store.dispatch(setSelectedTeam(team));
  if (price !== assignment?.price) void room.handleAssignChange({ price });
  press(view, `assigns to ${team.fantateam_id} at ${price}`, () => room.handleAssign(price));
}

/** What only the administrator's screen offers; tells whether he did something. */
function administer(view: View): boolean {
  const { phone, dice, league, auction, state } = view;
  const { room } = phone;
  const { price, fantateam_id, player_id, raise_state } = auction;
  const onTurn = auctionFindTurn(raise_state, fantateam_id);
  switch (state) {
    case 'confirm':
      if (dice.chance(0.05)) press(view, 'reopens', () => room.handleReopenAsta());
      else press(view, 'confirms', () => room.confirmPurchase({ price, fantateam_id }));
      return true;
    case 'skipTeam':
      if (onTurn) press(view, `skips ${onTurn}`, () => room.foldOffer(onTurn));
      return true;
    case 'running':
      if (dice.chance(0.01)) press(view, `cancels ${player_id}`, () => room.handleCancelPlayer());
      else if (dice.chance(0.01)) press(view, `discards ${player_id}`, () => room.handleSkipPlayer());
      else return false;
      return true;
    case 'assign':
      assign(view);
      return true;
    case 'paused':
      if (dice.chance(0.03)) assign(view);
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
