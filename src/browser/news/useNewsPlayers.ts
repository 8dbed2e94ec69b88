import { useGetPlayersByYear } from '@/api/main/hooks';
import { unwrap } from '@/api/rows';
import appConfig from '@/config';
import { useAppSelector } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';

/** Asks for those too who have left the league since the news about them came out. */
export const newsPlayersQuery = { last_active_year: Number(`20${appConfig.currentSeason.slice(2, 4)}`) };

export type FindPlayer = (player_id: string) => PlayerWithStats | undefined;

/** Finds whom the news are about; absent until the services have said who has left. */
export function useNewsPlayers(): FindPlayer | undefined {
  const current = useAppSelector(({ player }) => player.allPlayers[appConfig.currentSeason]);
  const [others, status] = useGetPlayersByYear(newsPlayersQuery);
  const currentById = unwrap(current, 'player_id');

  if (!others && status !== 'rejected') return undefined;
  return (player_id) => currentById[player_id] ?? others?.[player_id];
}
