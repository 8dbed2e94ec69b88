import { calculateBudgetUsed, getClassicBudgetsBase } from '@/players/roles/rosterBases';
import type { AuctionLeague, Fantateam, Purchase, RosterSlot, TeamSummary } from '@/store/records/auctions';
import type { PlayerWithStats } from '@/store/records/players';
import type { RoleGroup, Strategy } from '@/store/records/strategies';
import { countPlaces } from './countPlaces';
import { getMantraBudgetsBase } from './getMantraBudgetsBase';
import { hasMantraGroups, roleGroupOf } from './roleGroupOf';
import { rosterLimits } from './rosterLimits';
import { sortTaken, type TakenSlot } from './slots';
import { sortPlayersByRoles } from './sortPlayersByRoles';

/** A purchase with the player's record, which is absent when no list has him. */
export interface Bought {
  purchase: Purchase;
  player: PlayerWithStats | undefined;
  /** He is not among the players in use. */
  hasLeft: boolean;
}

function takenSlot(player: PlayerWithStats, { purchase, hasLeft }: Bought): TakenSlot {
  const slot = { ...player, ...purchase, time_purchase: purchase.created_at };
  return hasLeft ? { ...slot, non_presente: true } : slot;
}

const byTime = (one: TakenSlot, other: TakenSlot) => (one.time_purchase ?? 0) - (other.time_purchase ?? 0);

/** The places of one role, the free ones last. */
function fillRole(role: RoleGroup, bought: readonly Bought[], league: AuctionLeague): RosterSlot[] {
  const owned = bought.flatMap((one) =>
    one.player && roleGroupOf(one.player, league) === role ? [takenSlot(one.player, one)] : [],
  );
  const free = countPlaces(league, role, owned.length) - owned.length;
  const slots: RosterSlot[] = [...owned, ...Array.from({ length: free }, () => ({}))];
  return league.asta_type === 'mantra' ? sortPlayersByRoles(slots) : sortTaken(slots, byTime);
}

/** How a team stands after what it has bought, which comes in the order of the purchases. */
export function summarizeTeam(
  { fantateam_id, max_credits }: Fantateam,
  bought: readonly Bought[],
  league: AuctionLeague,
  strategy?: Pick<Strategy, 'budget'> | null,
): TeamSummary {
  const planned = hasMantraGroups(league) ? getMantraBudgetsBase(strategy) : getClassicBudgetsBase(strategy);
  const positions: TeamSummary['positions'] = {};
  const budgets: TeamSummary['budgets'] = {};
  for (const role of Object.keys(planned) as RoleGroup[]) {
    const slots = fillRole(role, bought, league);
    positions[role] = slots;
    budgets[role] = { value: planned[role]?.value, used: calculateBudgetUsed(slots, max_credits) };
  }
  return {
    fantateam_id,
    positions,
    budgets,
    spent: bought.reduce((sum, { purchase }) => sum + purchase.price, 0),
    n_purchases: bought.filter(({ purchase }) => purchase.price > 0).length,
    max_credits,
    ...rosterLimits(league),
  };
}
