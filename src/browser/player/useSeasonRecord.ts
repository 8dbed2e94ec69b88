import { useAppSelector } from '@/store/hooks';
import type { PlayerWithStats, SeasonCode } from '@/store/records/players';

/** What a season says about a player; none if he was not there, or as long as the season is being loaded. */
export function useSeasonRecord(player_id: string, season: SeasonCode): PlayerWithStats | undefined {
  return useAppSelector(({ player }) =>
    player.allPlayers[season]?.find((record) => record.player_id === player_id),
  );
}
