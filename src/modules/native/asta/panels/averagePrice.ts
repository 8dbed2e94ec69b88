import { getMedian, leagueSize } from '@/players/file/auctionFigureNames';
import type { AuctionLeague } from '@/store/records/auctions';
import type { PlayerWithStats } from '@/store/records/players';
import type { Strategy } from '@/store/records/strategies';

/** What leagues like this one pay for the player on average, in this league's credits; none when nobody knows. */
export function averagePrice(
  player: PlayerWithStats,
  league: AuctionLeague,
  period: Strategy['period'],
): number | undefined {
  const { asta_type, mod, fantateams, num_credits } = league;
  const median = getMedian(player, asta_type, mod || null, leagueSize(fantateams.length), period);
  return median == null ? undefined : Math.round((median / 100) * num_credits);
}
