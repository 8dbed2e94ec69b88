import { rolesMapFlat } from '@/players/roles/roles';
import type { Auction, AuctionLeague, Limits, Purchase } from '@/store/records/auctions';
import type { ClassicRole } from '@/store/records/players';
import { getMaxOffer } from '../rosters/getMaxOffer';
import { getTeamPurchasesInfo } from '../rosters/getTeamPurchasesInfo';
import type { PlayersById } from '../selectors';
import { auctionFindTurn } from '../turns/auctionFindTurn';
import { findNextTurn } from '../turns/findNextTurn';
import { secondsToBid } from '../turns/secondsToBid';

/** In ms: by so much the phones' measured clocks may differ. */
const tolerance = 1000;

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
  const summarize = (purchases: readonly Purchase[]) =>
    getTeamPurchasesInfo({ purchases, players, league: readLeague(), otherPlayers: {} });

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
      ? findNextTurn(readLeague(), before.next_turn, summarize(purchases), before.teamsToSkip)
      : before.next_turn;
    if (next && after.next_turn !== next) {
      blame(`after ${before.next_turn} the turn went to ${after.next_turn}, not to ${next}`);
    }
  }

  let atLastEnd = 0;

  return {
    judge(before: Auction, after: Auction, purchases: readonly Purchase[], now: number): void {
      // Unsold players may have been put up again.
      atLastEnd = Math.min(atLastEnd, purchases.length);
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
          judgeTurn(before, after, purchases, purchases.length > atLastEnd);
          atLastEnd = purchases.length;
      }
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

    /** Whether nobody can buy anybody any more. */
    isOver: (purchases: readonly Purchase[]) =>
      Object.values(summarize(purchases)).every((summary) =>
        rolesMapFlat.every(
          (role) => getMaxOffer(summary, readLeague().number_of_players_selection, role) === 0,
        ),
      ),

    judgeRosters(purchases: readonly Purchase[]): void {
      const league = readLeague();
      const buyers = new Map<string, string[]>();
      for (const { player_id, fantateam_id } of purchases)
        if (fantateam_id) buyers.set(player_id, [...(buyers.get(player_id) ?? []), fantateam_id]);
      for (const [player_id, teams] of buyers) {
        if (teams.length > league.max_purchases_per_player || new Set(teams).size < teams.length)
          blame(`${player_id} was sold to ${teams.join(' and ')}`);
      }
      for (const { fantateam_id, max_credits } of league.fantateams) {
        const own = purchases.filter((purchase) => purchase.fantateam_id === fantateam_id);
        const spent = own.reduce((sum, { price }) => sum + price, 0);
        if (spent > max_credits) blame(`${fantateam_id} spent ${spent} of ${max_credits}`);
        const roles = own.flatMap(({ player_id }) => players[player_id]?.role ?? []);
        const fault = rosterFault(league, roles);
        if (fault) blame(`${fantateam_id} has ${roles.sort().join('')}: ${fault}`);
      }
    },
  };
}

/** Counts a roster by the league's rule, once more and in a way of its own. */
function rosterFault(league: AuctionLeague, roles: readonly ClassicRole[]): string | null {
  const count = (role: ClassicRole) => roles.filter((one) => one === role).length;
  const outside = (name: string, number: number, { min, max }: Limits) =>
    number < min || number > max ? `${number} ${name}, not ${min} to ${max}` : null;
  switch (league.number_of_players_selection) {
    case 'static': {
      const figures = league.players_settings_data;
      const faults = rolesMapFlat.map((role) =>
        outside(role, count(role), { min: figures[role], max: figures[role] }),
      );
      return faults.find(Boolean) ?? null;
    }
    case 'min-max-per-role': {
      const figures = league.players_settings_data;
      return rolesMapFlat.map((role) => outside(role, count(role), figures[role])).find(Boolean) ?? null;
    }
    case 'no-limit-per-role':
      return outside('players', roles.length, league.players_settings_data);
    case 'min-max-goalie-others': {
      const { P, otherRoles } = league.players_settings_data;
      return outside('P', count('P'), P) ?? outside('others', roles.length - count('P'), otherRoles);
    }
  }
}
