import { rolesMapFlat } from '@/players/roles/roles';
import type { Fantaleague } from '@/store/records/auctions';
import { fieldsOf, numberOf } from '../records/fields';
import { startingRosters } from './defaultRosterSettings';

const usualPlaces = startingRosters.static.players_settings_data;
const usualSize = 25;

/** The roster limits that older versions of the app go by. No form shows them, and every save completes them. */
export function olderRosterFields(league: Fantaleague) {
  const places = fieldsOf(league.player_per_position);
  return {
    unlimited_player_per_role: league.asta_type === 'mantra' || Boolean(league.unlimited_player_per_role),
    max_player: league.max_player ?? usualSize,
    min_player: league.min_player ?? usualSize,
    player_per_position: Object.fromEntries(
      rolesMapFlat.map((role) => [role, numberOf(places[role]) ?? usualPlaces[role]]),
    ),
  };
}
