import { useGetPlayersByYear } from '@/api/main/hooks';
import appConfig from '@/config';
import { unwrap } from '@/plain/rows';
import { pastPlayersQuery } from '@/players/loading/pastPlayersQuery';
import { useAppSelector } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';

export type FindPlayer = (player_id: string) => PlayerWithStats | undefined;

/** Finds whom the news are about; absent until the players are there, and the services have said who has left. */
export function useNewsPlayers(): FindPlayer | undefined {
  const current = useAppSelector(({ player }) => player.allPlayers[appConfig.currentSeason]);
  const isMissing = useAppSelector(({ player }) => player.missing['serie-a']);
  const [others, status] = useGetPlayersByYear(pastPlayersQuery);
  const currentById = unwrap(current, 'player_id');

  if (!current && !isMissing) return undefined;
  if (!others && status !== 'rejected') return undefined;
  return (player_id) => currentById[player_id] ?? others?.[player_id];
}
