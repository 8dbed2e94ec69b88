/*
 * Exchanges players of a manager's roster and tells which exchanges and releases he has made.
 * `saveTransfers` checks the market's opening times and the number of exchanges, then works on a
 * copy of the manager: `enter` tests one exchange and prices the new player, `exchange` carries it
 * out, and the next one meets the result. The copy is written back after the credits have been
 * checked too. The lists for the other two endpoints are derived from the manager's `transfers`.
 */
import { buyPrice, isYoung, releasePrice, youthAge } from '@/manager/shared/playerPrices';
import { ageDay, calculateAge } from '@/players/score/calculateAge';
import type { BRVRosterEntry } from '@/store/records/game';
import type { Call } from '../../http/call';
import { Refusal } from '../../http/replies';
import type { Manager, Transfer } from '../../state/game';
import type { Account } from '../../state/state';
import { itemsOf } from '../../world/game/catalogue';
import { dayNow, gameDay } from '../../world/game/gameDay';
import { playerById, priceOf } from '../../world/game/prices';
import { currentSeason } from '../../world/players/seasonCodes';
import { lastDay } from '../../world/season';
import { charge, managerOf, maxCredits, refuseWithoutTeam, usedCredits } from './managers';
import { refuse } from './refuse';

const transfersPerDay = 3;

/**
 * Gives 1 for the first half of the season and 2 for the second. With a `lastDay` of 38, day 19
 * gives 1 and day 20 gives 2.
 */
const halfOf = (day: number) => Math.ceil(day / (lastDay / 2));

const transfersOn = ({ transfers = [] }: Manager, day: number) => transfers.filter((one) => one.day === day);

export function getTransfers(call: Call, account: Account) {
  const manager = managerOf(call, account);
  const today = manager ? transfersOn(manager, dayNow(call.context)) : [];
  return {
    old_players: today.map(({ old_player }) => old_player),
    new_players: today.map(({ new_player }) => new_player),
  };
}

/** Whoever was released comes back in the season's other half at the earliest. */
function releasedPlayers({ transfers = [] }: Manager, day: number): string[] {
  return transfers.filter((one) => halfOf(one.day) === halfOf(day)).map(({ old_player }) => old_player);
}

export function getUsedPlayers(call: Call, account: Account) {
  const manager = managerOf(call, account);
  return manager ? releasedPlayers(manager, dayNow(call.context)) : [];
}

/**
 * Joins the two lists by position. Lists of unequal length or with entries other than text end the
 * request with status 400, while two empty lists pass and are answered by the caller.
 */
function sentTransfers({ fields }: Call, day: number): Transfer[] {
  const { old_players, new_players } = fields;
  const isList = (ids: unknown): ids is string[] =>
    Array.isArray(ids) && ids.every((id) => typeof id === 'string');
  if (!isList(old_players) || !isList(new_players) || old_players.length !== new_players.length) {
    throw new Refusal(400, 'Each released player needs the one who takes his place');
  }
  return old_players.map((old_player, place) => ({ day, old_player, new_player: new_players[place] ?? '' }));
}

/** What the new player costs this manager; a refusal where the exchange breaks a rule. */
function enter({ old_player, new_player, day }: Transfer, manager: Manager) {
  const released = playerById(old_player);
  const bought = playerById(new_player);
  const isOwned = (id: string) => manager.roster.some(({ player_id }) => player_id === id);
  // `exchange` relies on this test: without it, a player who is not in the roster would have no
  // position to be replaced at.
  if (!released || !isOwned(old_player)) {
    return refuse('NOT_OWNED', 'Il giocatore da svincolare non è nella tua rosa');
  }
  if (isOwned(new_player)) return refuse('ALREADY_OWNED', 'Il giocatore da acquistare è già nella tua rosa');
  // An unknown new player has no role and is refused here as well, so `bought` is defined from
  // here on.
  if (bought?.role !== released.role)
    return refuse('WRONG_ROLE', 'I due giocatori devono avere lo stesso ruolo');
  // The manager is the working copy, so a player released by an earlier pair of the same request
  // cannot be bought by a later one.
  if (releasedPlayers(manager, day).includes(new_player)) {
    return refuse('RELEASED', 'Non puoi riacquistare un giocatore svincolato prima della fine del girone');
  }
  const age = calculateAge(bought.date_of_birth, ageDay(currentSeason));
  const listPrice = priceOf(bought, day);
  const start_price = buyPrice(listPrice, isYoung(age, youthAge(itemsOf(manager, ''))));
  // A price that is missing or 0 means the player cannot be bought.
  if (!listPrice || !start_price) return refuse('NOT_FOR_SALE', 'Questo giocatore non è più in vendita');
  // The discount is kept with the player because his later release price depends on it. With a
  // list price of 20 and a start price of 15 it is 5.
  return { player_id: new_player, start_price, price_discount: listPrice - start_price };
}

/** The new player takes the old one's place in the roster and in the lineup. */
function exchange(manager: Manager, transfer: Transfer, entry: BRVRosterEntry) {
  const { old_player, new_player, day } = transfer;
  const place = manager.roster.findIndex(({ player_id }) => player_id === old_player);
  // Replaces one entry at the same index, so the roster keeps its size and order, and returns the
  // player who leaves.
  const [left] = manager.roster.splice(place, 1, entry);
  const released = playerById(old_player);
  const credited = left && released && releasePrice(priceOf(released, day), left.price_discount);
  // Charges the loss on the old player. Bought for 10 and released for 8 charges 2; released for
  // 12 it charges -2, a gain. Without a release price the full 10 are charged. The new player's
  // cost is not passed here: it is in the roster as his `start_price`.
  charge(manager, (left?.start_price ?? 0) - (credited ?? 0));
  const { lineup } = manager;
  manager.lineup = {
    ...lineup,
    players: lineup.players.map((player) =>
      player.player_id === old_player ? { ...player, player_id: new_player } : player,
    ),
  };
  manager.transfers = [...(manager.transfers ?? []), transfer];
}

/** All of them, or none. */
export function saveTransfers(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  const now = call.context.clock.now();
  const { day, start_current_transfer_market, end_current_transfer_market } = gameDay(call.context);
  // The opening moment belongs to the market, the closing moment no longer does.
  if (now < Date.parse(start_current_transfer_market) || now >= Date.parse(end_current_transfer_market)) {
    return refuse('MARKET_CLOSED', 'Il mercato è chiuso');
  }
  const sent = sentTransfers(call, day);
  if (sent.length === 0) return refuse('NO_TRANSFERS', 'Non hai scelto nessuno scambio');
  // Exchanges already made on this day count too: after two, a request with two more makes four
  // and is refused whole.
  if (transfersOn(manager, day).length + sent.length > transfersPerDay) {
    return refuse('TOO_MANY', `Puoi fare al massimo ${transfersPerDay} scambi per giornata`);
  }
  // The copy is deep because `exchange` changes the roster in place. Returning early from the loop
  // then leaves the real manager as he was.
  const changed = structuredClone(manager);
  for (const transfer of sent) {
    const entry = enter(transfer, changed);
    if ('errorCode' in entry) return entry;
    exchange(changed, transfer, entry);
  }
  // Compared after the last exchange, so a dear purchase may come before the release that pays for
  // it.
  if (usedCredits(changed) > maxCredits(call, account)) {
    return refuse('NO_CREDITS', 'Non hai abbastanza crediti per questi acquisti');
  }
  // Copies the fields into the existing object instead of replacing it, so whatever refers to this
  // manager sees the result.
  Object.assign(manager, changed);
  return {};
}
