import type { Rosters } from '@/modules/shared/asta/rosters/editor/rostersOf';
import type { PlayersById } from '@/modules/shared/asta/selectors';
import type { PlayerWithStats } from '@/store/records/players';

/** The season's players whom no team keeps. */
export function freePlayers({ teams }: Rosters, players: PlayersById): PlayerWithStats[] {
  const kept = new Set(
    teams
      .flatMap(({ positions }) => Object.values(positions).flat())
      .filter(({ refund }) => refund === null)
      .map(({ player }) => player.player_id),
  );
  return Object.values(players).filter(({ player_id }) => !kept.has(player_id));
}
