import type { RosterRule, TeamSummary } from '@/store/records/auctions';
import type { ClassicRole } from '@/store/records/players';
import { getMaxOffer } from '../rosters/getMaxOffer';

/** Whether a team has both a place and a credit for a player of this role. */
export const canCallRole = (summary: TeamSummary | undefined, rule: RosterRule, role: ClassicRole): boolean =>
  getMaxOffer(summary, rule, role) > 0;
