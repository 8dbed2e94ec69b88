import type { ArgumentOf } from '@/api/endpoint';
import type { methodsMap } from '@/api/main/methodsMap';
import { editsOf } from '@/modules/native/asta/settingsForm';
import { settingsFields } from '@/modules/shared/asta/league/settings';
import { uuid } from '@/platform/uuid';
import type { ChosenRoles } from '@/strategy/playerRoles';
import type { NewAuction, NewTeam } from './NewAuction';

const step = 50;

/** What most teams have, in the steps in which leagues count. */
export function usualCredits(teams: readonly Pick<NewTeam, 'max_credits'>[]): number {
  const credits = teams.map(({ max_credits }) => max_credits).sort((one, other) => one - other);
  const upper = credits[Math.floor(credits.length / 2)] ?? 0;
  const lower = credits[Math.ceil(credits.length / 2) - 1] ?? upper;
  const median = (lower + upper) / 2;
  return Math.round(median / step) * step || Math.round(median);
}

/** For leagues of the mantra rule set in older versions of the app, which know no other limits. */
const olderSquad = 25;

/** What creates the league and its auction in one request. The settings have to be without a problem. */
export function creationBody(
  fantaleague_id: string,
  auction: NewAuction,
  roles: ChosenRoles,
): ArgumentOf<(typeof methodsMap)['addFantaleague']> {
  const { fantaleague_name, asta_type, players_list, teams, settings } = auction;
  const isMantra = asta_type === 'mantra';
  return {
    fantaleague_id,
    invitation_id: uuid(),
    fantaleague_name,
    num_credits: usualCredits(teams),
    num_teams: teams.length,
    fanta_teams: teams.map((team) => ({ ...team, user_id: '' })),
    asta_type,
    players_list,
    ...settingsFields(editsOf(settings)),
    unlimited_player_per_role: isMantra,
    max_player: isMantra ? olderSquad : null,
    min_player: isMantra ? olderSquad : null,
    max_purchases_per_player: 1,
    auction_running: true,
    overrides: Object.entries(roles).map(([player_id, role]) => ({
      override_id: uuid(),
      owner_id: fantaleague_id,
      player_id,
      role,
    })),
  };
}
