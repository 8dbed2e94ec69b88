import type { RosterRule, TeamSummary } from '@/store/records/auctions';
import type { ClassicRole } from '@/store/records/players';
import { getMaxOffer } from './getMaxOffer';

/** Price 0 passes for every team, also for a full one. */
export const canBuyAtThisPrice = (
  summary: TeamSummary | undefined,
  price: number,
  rule: RosterRule,
  role?: ClassicRole,
): boolean => getMaxOffer(summary, rule, role) >= price;
