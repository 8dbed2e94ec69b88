import { useGetSeasons, useGetSeasonTeams } from '@/api/main/hooks';
import { retryOf } from '@/api/retryOf';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { Button, CircularProgress, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { navigationRef } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { closeDialogs } from '@/store/slices/appGeneral';

interface MissingTeamProps {
  /** Called before the person goes to create a league. */
  onLeave: () => void;
}

/** In place of the players while there is no team to ask about: why not, and what helps. */
export function MissingTeam({ onLeave }: MissingTeamProps) {
  const dispatch = useAppDispatch();
  const season_id = useAppSelector(({ persisted }) => persisted.season?.season_id) ?? '';
  const leagues = useGetSeasons(undefined, { refetchOnMountOrArgChange: true, refetchOnFocus: true });
  const teams = useGetSeasonTeams({ season_id }, { skip: !season_id });

  function createLeague() {
    onLeave();
    dispatch(closeDialogs());
    navigationRef.navigate('Leghe');
  }
  const retry = retryOf(leagues, teams);
  if (retry) return <LoadFailure onRetry={retry} />;
  const [known, leaguesStatus] = leagues;
  // What was read earlier may lack a league that was made on another phone.
  const hasNoLeague = known && Object.keys(known).length === 0 && leaguesStatus !== 'pending';
  if (!hasNoLeague && teams[0]?.length !== 0) {
    return (
      <View centerCenter minHeight={120}>
        <CircularProgress />
      </View>
    );
  }
  return (
    <View centerCenter spacing={2} p={2}>
      <Typography align="center">{translation.t('advice_needs_team_text')}</Typography>
      <Button color="primary" onClick={createLeague} testID="advice-create-league">
        {translation.t('create_league_btn')}
      </Button>
    </View>
  );
}
