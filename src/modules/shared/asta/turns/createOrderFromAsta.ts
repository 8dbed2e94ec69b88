import type { AuctionLeague, Purchase, RaiseEntry } from '@/store/records/auctions';
import type { PlayerWithStats } from '@/store/records/players';
import { canBuyAtThisPrice } from '../rosters/canBuyAtThisPrice';
import { getTeamThatCanBuyThePlayer } from '../rosters/getTeamThatCanBuyThePlayer';
import type { Summaries } from '../rosters/Summaries';

interface BiddingOrderInput {
  league: AuctionLeague;
  /** What the others have to beat. */
  price: number;
  player: Pick<PlayerWithStats, 'player_id' | 'role'>;
  summaries: Summaries;
  /** Whose marks the teams keep that can still bid. */
  previousOrder?: readonly RaiseEntry[];
  skipList: readonly string[];
  purchases: readonly Purchase[];
}

/** The bidding order on a player, in call order: whoever cannot bid one more has folded, even if he leads. */
export function createOrderFromAsta({
  league,
  price,
  player,
  summaries,
  previousOrder = [],
  skipList,
  purchases,
}: BiddingOrderInput): RaiseEntry[] {
  const rule = league.number_of_players_selection;
  const buyers = getTeamThatCanBuyThePlayer({ league, summaries, purchases, player });
  return league.fantateams.map(({ fantateam_id }) => {
    const canBid =
      buyers.some((buyer) => buyer.fantateam_id === fantateam_id) &&
      !skipList.includes(fantateam_id) &&
      canBuyAtThisPrice(summaries[fantateam_id], price + 1, rule, player.role);
    if (!canBid) return { fantateam_id, state: 'folded' };
    const state = previousOrder.find((entry) => entry.fantateam_id === fantateam_id)?.state;
    return state ? { fantateam_id, state } : { fantateam_id };
  });
}
