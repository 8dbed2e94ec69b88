import { useGetSeasons, useGetSeasonTeams } from '@/api/main/hooks';
import { retryOf } from '@/api/retryOf';
import { useAppSelector } from '@/store/hooks';
import { usePlayers } from '../data/usePlayers';

const fresh = { refetchOnMountOrArgChange: true, refetchOnFocus: true };

/** The person's team in the selected league. Other phones change both, so they are read whenever he comes to them. */
export function useOwnTeam() {
  const league = useAppSelector(({ persisted }) => persisted.season);
  const season_id = league?.season_id ?? '';
  const leagues = useGetSeasons(undefined, { ...fresh, skip: Boolean(season_id) });
  const teams = useGetSeasonTeams({ season_id }, { ...fresh, skip: !season_id });
  const shown = useAppSelector(({ season }) => season.selectedSeasonTeam);
  const players = usePlayers();

  const [known, leaguesStatus] = leagues;
  // While the list is read again it may be outdated: whoever has just made his league elsewhere would make it twice.
  const hasNoLeague = known && Object.keys(known).length === 0 && leaguesStatus !== 'pending';
  return {
    league,
    team: teams[0]?.find(({ season_team_id }) => season_team_id === shown),
    players: players[0],
    /** There is nothing to wait for. */
    hasNone: season_id ? teams[0]?.length === 0 : hasNoLeague,
    retry: retryOf(leagues, teams, players),
  };
}
