import { useGetSeasons, useGetSeasonTeams } from '@/api/main/hooks';
import { useAppSelector } from '@/store/hooks';
import type { SeasonTeam } from '@/store/records/seasons';

interface KnownOwners {
  /** None without a league, and as long as nobody needs them. */
  teams?: SeasonTeam[];
  /** Whose players are owned is not known yet. */
  isWaiting: boolean;
  /** Asks again for what could not be had. */
  retry?: () => unknown;
}

/**
 * The teams of the selected league, to tell its free players by. An answer for another league, or none, must not pass
 * for "nobody is owned": somebody would plan a repair auction with other people's players.
 */
export function useKnownOwners(isNeeded: boolean): KnownOwners {
  const season_id = useAppSelector(({ persisted }) => persisted.season?.season_id);
  const [leagues, leaguesStatus, askLeagues] = useGetSeasons(undefined, { skip: !isNeeded });
  const [teams, teamsStatus, askTeams] = useGetSeasonTeams(
    { season_id: season_id ?? '' },
    // Players may have changed hands since, on another phone.
    { skip: !isNeeded || !season_id, refetchOnMountOrArgChange: true, refetchOnFocus: true },
  );
  if (!isNeeded) return { isWaiting: false };
  const [answer, status, ask] = season_id
    ? [teams, teamsStatus, askTeams]
    : [leagues, leaguesStatus, askLeagues];
  if (answer) return { teams, isWaiting: false };
  return status === 'rejected' ? { isWaiting: false, retry: ask } : { isWaiting: true };
}
