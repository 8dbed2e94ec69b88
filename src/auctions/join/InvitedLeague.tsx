import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { isShut } from '@/api/isShut';
import { generalApi } from '@/api/main/generalApi';
import { useGetFantaleagueByInvitation } from '@/api/main/hooks';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { CircularProgress, Typography, useAction, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { JoinLeagueBoard } from './JoinLeagueBoard';
import { freeTeams, joinTeam, ownTeam } from './joinTeam';

interface InvitedLeagueProps {
  invitation_id: string;
  /** For an invitation that leads nowhere, or no longer. */
  invalid: ReactNode;
  openRoom: (fantaleague_id: string) => void;
}

/** Somebody who was a member before reads so first. In ms. */
const READING_TIME = 3000;

export function InvitedLeague({ invitation_id, invalid, openRoom }: InvitedLeagueProps) {
  const uid = useAppSelector(({ auth }) => auth.user?.uid) ?? '';
  const [league, status, refetch] = useGetFantaleagueByInvitation(
    { invitation_id },
    { refetchOnMountOrArgChange: true },
  );
  const isInvalid = useAppSelector((state) =>
    isShut(generalApi.endpoints.getFantaleagueByInvitation.select({ invitation_id })(state).error),
  );
  const [selected, setSelected] = useState<string>();
  const [hasJoined, setHasJoined] = useState(false);
  const { run, running, failure, forgetFailure } = useAction();

  const wasMember = Boolean(league && ownTeam(league, uid)) && !running && !hasJoined;
  const enter = useEffectEvent(() => league && openRoom(league.fantaleague_id));
  useEffect(() => {
    if (!hasJoined && !wasMember) return;
    const timer = setTimeout(() => enter(), hasJoined ? 0 : READING_TIME);
    return () => clearTimeout(timer);
  }, [hasJoined, wasMember]);

  if (isInvalid || league === null) return invalid;
  if (!league) {
    return (
      <View centerCenter py={6}>
        {status === 'rejected' ? <LoadFailure onRetry={refetch} /> : <CircularProgress />}
      </View>
    );
  }
  if (wasMember) {
    return (
      <View py={6}>
        <Typography variant="h6" align="center">
          {translation.t('already_league_text')}
        </Typography>
      </View>
    );
  }

  async function join(fantateam_id: string) {
    if (!league) return;
    const isDone = await run(async () => {
      await joinTeam({ league, invitation_id, fantateam_id, user_id: uid });
      setHasJoined(true);
    });
    if (!isDone) setSelected(undefined);
  }

  return (
    <JoinLeagueBoard
      leagueName={league.fantaleague_name ?? ''}
      availableTeams={freeTeams(league)}
      teamSelected={selected}
      onTeamSelected={(fantateam_id) => {
        setSelected(fantateam_id);
        forgetFailure();
      }}
      handleClickJoinLeague={join}
      loading={running || hasJoined}
      failure={failure}
    />
  );
}
