import appConfig from '@/config';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';
import type { SeasonTeam } from '@/store/records/seasons';

/** What a question is about. */
export interface AskersTeam {
  team: SeasonTeam;
  /** Of the league. */
  isMantra: boolean;
  /** Of the whole Serie A. */
  players: readonly PlayerWithStats[];
}

/** The person's team in the selected league; none until that is open. */
export function useAskersTeam(): AskersTeam | undefined {
  const league = useAppSelector(({ persisted }) => persisted.season);
  const team = useAppSelector(({ season: { seasonTeams, selectedSeasonTeam } }) =>
    seasonTeams?.find(({ season_team_id }) => season_team_id === selectedSeasonTeam),
  );
  const players = useAppSelector((state) => playersOfSeason(state, appConfig.currentSeason));
  if (!league || !team || !players) return undefined;
  return { team, players, isMantra: league.season_type === 'mantra' };
}
