import type { PastPlayer } from '@/api/main/players';
import type { PlayerWithStats } from '@/store/records/players';

export type GamePlayers = Readonly<Record<string, PlayerWithStats | undefined>>;

/**
 * Everybody whom a manager can own. The game knows no other role than the official one, whatever a league has chosen;
 * whoever is missing from the season's list has left the league and plays for no club.
 */
export function gamePlayers(
  season: readonly PlayerWithStats[],
  past: Readonly<Record<string, PastPlayer | undefined>>,
): GamePlayers {
  const players: Record<string, PlayerWithStats | undefined> = {};
  for (const player of Object.values(past)) {
    if (player) players[player.player_id] = { ...player, team: '', team_name_short: '', fvm: undefined };
  }
  for (const player of season) {
    const role = player.roles?.[0] ?? player.role;
    players[player.player_id] = role === player.role ? player : { ...player, role };
  }
  return players;
}
