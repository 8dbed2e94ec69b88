import { useEffect } from 'react';
import { useGetPlayerOverrides, useGetSeasonTeams } from '@/api/main/hooks';
import { updateUsedPlayers } from '@/players/loading/playerFigures';
import { updatePlayersWithOverride } from '@/players/loading/roleSources';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSeasonTeams, setSelectedSeasonTeam } from '@/store/slices/season';
import { deleteIfEmpty, SECOND_READING } from './emptyLeague';
import { ownersOf, ownTeam, rolesOwner } from './leagueTeams';

/** The selected league's teams. There are none in the store while they are being read, or of another league. */
export function useLeagueTeams() {
  const dispatch = useAppDispatch();
  const league = useAppSelector(({ persisted }) => persisted.season);
  const season_id = league?.season_id ?? '';
  const skip = !season_id;
  const [teams] = useGetSeasonTeams({ season_id }, { skip });

  useEffect(() => {
    dispatch(setSeasonTeams(teams ?? null));
    dispatch(setSelectedSeasonTeam(teams ? (ownTeam(teams)?.season_team_id ?? null) : null));
    updateUsedPlayers(teams ? ownersOf(teams) : {});
  }, [teams, dispatch]);
  useEffect(() => () => updateUsedPlayers({}), []);

  // Stays true while the teams are read again: a refused deletion is not asked for over and over.
  const isEmpty = teams?.length === 0;
  useEffect(() => {
    if (!isEmpty) return;
    const timer = setTimeout(() => deleteIfEmpty(season_id), SECOND_READING);
    return () => clearTimeout(timer);
  }, [isEmpty, season_id]);

  const owner = league ? rolesOwner(league) : { owner_id: '' };
  const [overrides, overridesStatus] = useGetPlayerOverrides(owner, { skip });
  const hasNone = skip || overridesStatus === 'rejected';
  useEffect(() => {
    // Without a league's choices the players have their usual roles; while they are read, those of the last league.
    if (overrides || hasNone) updatePlayersWithOverride('league', overrides ?? {});
  }, [overrides, hasNone]);
}
