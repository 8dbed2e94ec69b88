import type { AuctionLeague } from '@/store/records/auctions';
import type { RoleGroup } from '@/store/records/strategies';
import { hasMantraGroups } from './roleGroupOf';

/**
 * How many places the roster of a team shows in a role of which it owns so many players. All of them have one, also
 * beyond the limit: it may have been lowered since, or a player's role may have changed.
 */
export function countPlaces(league: AuctionLeague, role: RoleGroup, owned: number): number {
  if (role === 'T' || hasMantraGroups(league)) return owned;
  switch (league.number_of_players_selection) {
    case 'static':
      return Math.max(league.players_settings_data[role], owned);
    case 'min-max-per-role':
      return Math.max(league.players_settings_data[role].min, owned);
    case 'no-limit-per-role':
      return owned + 1;
    case 'min-max-goalie-others':
      return Math.max(role === 'P' ? league.players_settings_data.P.min : 1, owned);
  }
}
