/*
 * Lists the teams that may still take the player who is on offer. Each team passes up to three
 * checks: it has a summary, it does not own the player already, and `mayBuy` finds both room and
 * credits under the league's rule. The result keeps the order of `league.fantateams`.
 */
import type { AuctionLeague, Fantateam, Purchase, RosterRule, TeamSummary } from '@/store/records/auctions';
import type { ClassicRole, PlayerWithStats } from '@/store/records/players';
import { getMaxOffer } from './getMaxOffer';
import { countMissing, countPlacesLeft, hasRoom, quotasOf } from './quotas';
import type { Summaries } from './Summaries';

function mayBuy(summary: TeamSummary, rule: RosterRule, role: ClassicRole): boolean {
  if (rule === 'min-max-per-role') return getMaxOffer(summary, rule, role) > 0;
  const placesLeft = countPlacesLeft(summary);
  if (placesLeft === 0) return false;
  const quotas = quotasOf(summary, rule);
  if (!quotas.some((quota) => quota.counts(role) && hasRoom(quota))) return false;
  // Where each role has its number, a team without credits is still listed.
  if (rule === 'static') return true;
  // Only players missing in other quotas hold credits back. With 1 credit left and only a
  // goalkeeper missing, a team may buy a goalkeeper (1 > 0) but no defender (1 > 1 fails).
  const others = quotas.filter((quota) => !quota.counts(role));
  return summary.max_credits - summary.spent > Math.min(countMissing(others), placesLeft - 1);
}

interface Offered {
  league: AuctionLeague;
  summaries: Summaries;
  purchases: readonly Purchase[];
  player: Pick<PlayerWithStats, 'player_id' | 'role'>;
}

/** In call order, the teams with room for the player; where several may buy him, none does so twice. */
export function getTeamThatCanBuyThePlayer({
  league,
  summaries,
  purchases,
  player: { player_id, role },
}: Offered): Fantateam[] {
  // Owners matter only where a player may be bought more than once; otherwise the list stays empty
  // and excludes nobody.
  const owners =
    league.max_purchases_per_player > 1
      ? purchases
          .filter((purchase) => purchase.player_id === player_id)
          .map(({ fantateam_id }) => fantateam_id)
      : [];
  return league.fantateams.filter(({ fantateam_id }) => {
    const summary = summaries[fantateam_id];
    return (
      summary && !owners.includes(fantateam_id) && mayBuy(summary, league.number_of_players_selection, role)
    );
  });
}
