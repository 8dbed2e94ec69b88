import { rolesMapFlat } from '@/players/roles/roles';
import type { AuctionLeague, RosterRule, TeamSummary } from '@/store/records/auctions';
import { getMaxOffer } from '../rosters/getMaxOffer';
import type { Summaries } from '../rosters/Summaries';
import { isAdministrator } from '../selectors';

/** Whether a team can buy nobody any more. */
export const isFull = (summary: TeamSummary | undefined, rule: RosterRule): boolean =>
  summary !== undefined && rolesMapFlat.every((role) => getMaxOffer(summary, rule, role) === 0);

/**
 * The team that calls after the current one: full teams and those on the skip list are passed over. When nobody can
 * call, it is the administrator's team, and null for one who plays none: the record then keeps the turn that it has.
 */
export function findNextTurn(
  league: AuctionLeague,
  current: string | null,
  summaries: Summaries | null,
  skipList: readonly string[],
): string | null {
  const { fantateams: teams, number_of_players_selection: rule } = league;
  const canCall = (fantateam_id: string) =>
    !isFull(summaries?.[fantateam_id], rule) && !skipList.includes(fantateam_id);
  const following = teams.findIndex(({ fantateam_id }) => fantateam_id === current) + 1;
  const inTurn = [...teams.slice(following), ...teams.slice(0, following)];
  const next =
    inTurn.find(({ fantateam_id }) => canCall(fantateam_id)) ??
    teams.find(({ user_id }) => isAdministrator(league, user_id));
  return next?.fantateam_id ?? null;
}
