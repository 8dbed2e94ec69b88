import { useGetSeasons, useGetSeasonTeams } from '@/api/main/hooks';
import { retryOf } from '@/api/retryOf';
import { useAppSelector } from '@/store/hooks';
import { usePlayers } from '../data/usePlayers';

/** The person's team in the selected league. Other phones change it too, so it is read whenever he comes to it. */
export function useOwnTeam() {
  const league = useAppSelector(({ persisted }) => persisted.season);
  const season_id = league?.season_id ?? '';
  const leagues = useGetSeasons(undefined, { skip: Boolean(season_id) });
  const teams = useGetSeasonTeams(
    { season_id },
    { skip: !season_id, refetchOnMountOrArgChange: true, refetchOnFocus: true },
  );
  const shown = useAppSelector(({ season }) => season.selectedSeasonTeam);
  const players = usePlayers();

  const [known] = leagues;
  return {
    league,
    team: teams[0]?.find(({ season_team_id }) => season_team_id === shown),
    players: players[0],
    /** There is nothing to wait for. */
    hasNone: season_id ? teams[0]?.length === 0 : known !== undefined && Object.keys(known).length === 0,
    retry: retryOf(leagues, teams, players),
  };
}
