import type { AuctionLeague, Limits, RosterSlot } from '@/store/records/auctions';
import type { RoleGroup } from '@/store/records/strategies';
import { addPlayerToPosition } from './addPlayerToPosition';
import { addPlayerToPositionMinMax } from './addPlayerToPositionMinMax';
import { hasMantraGroups } from './roleGroupOf';
import type { TakenSlot } from './slots';

interface RoleRoom {
  /** How many the roster shows before anybody is bought. */
  places: number;
  /** Gives the places with the player among them, or as they were when there is no room for him. */
  take(slots: readonly RosterSlot[], player: TakenSlot): RosterSlot[];
}

const fixed = (places: number): RoleRoom => ({
  places,
  take: (slots, player) => addPlayerToPosition(slots, places, player),
});

const growing = (places: number): RoleRoom => ({
  places,
  take: (slots, player) => addPlayerToPosition(slots, slots.length + 1, player),
});

const limited = (max: number, places = max): RoleRoom => ({
  places,
  take: (slots, player) => addPlayerToPositionMinMax(slots, max, player),
});

/** The minimum shows from the start; beyond it there is one place for each player, up to the maximum. */
const countPlaces = ({ min, max }: Limits, bought: number): number =>
  bought <= min ? min : Math.min(bought, max);

/** How a roster has room for a role of which the team has bought so many players of the current season. */
export function roleRoom(league: AuctionLeague, role: RoleGroup, bought: number): RoleRoom {
  if (role === 'T' || hasMantraGroups(league)) return growing(0);
  switch (league.number_of_players_selection) {
    case 'static':
      return fixed(league.players_settings_data[role]);
    case 'min-max-per-role':
      return limited(countPlaces(league.players_settings_data[role], bought));
    case 'no-limit-per-role':
      return growing(1);
    case 'min-max-goalie-others': {
      const { P, otherRoles } = league.players_settings_data;
      return role === 'P' ? limited(countPlaces(P, bought)) : limited(countPlaces(otherRoles, bought), 1);
    }
  }
}
