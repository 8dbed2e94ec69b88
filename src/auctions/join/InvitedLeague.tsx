import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { isShut } from '@/api/isShut';
import { generalApi } from '@/api/main/generalApi';
import { useGetFantaleagueByInvitation } from '@/api/main/hooks';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { CircularProgress, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { JoinLeagueBoard } from './JoinLeagueBoard';
import { freeTeams, type JoinOutcome, joinTeam, ownTeam } from './joinTeam';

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
  const [joining, setJoining] = useState<'under way' | JoinOutcome>();

  const hasJoined = joining === 'joined';
  const wasMember = Boolean(league && ownTeam(league, uid)) && joining !== 'under way' && !hasJoined;
  const enter = useEffectEvent(() => league && openRoom(league.fantaleague_id));
  useEffect(() => {
    if (!hasJoined && !wasMember) return;
    const timer = setTimeout(() => enter(), hasJoined ? 0 : READING_TIME);
    return () => clearTimeout(timer);
  }, [hasJoined, wasMember]);

  if (isInvalid) return invalid;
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
    setJoining('under way');
    const outcome = await joinTeam({ league, invitation_id, fantateam_id, user_id: uid });
    setJoining(outcome);
    if (outcome !== 'joined') setSelected(undefined);
  }

  return (
    <JoinLeagueBoard
      leagueName={league.fantaleague_name ?? ''}
      availableTeams={freeTeams(league)}
      teamSelected={selected}
      onTeamSelected={(fantateam_id) => {
        setSelected(fantateam_id);
        setJoining(undefined);
      }}
      handleClickJoinLeague={join}
      loading={joining === 'under way' || hasJoined}
      failure={joining && failureTexts[joining]}
    />
  );
}

const failureTexts: Partial<Record<'under way' | JoinOutcome, string>> = {
  taken: translation.t('team_just_taken_text'),
  failed: translation.t('action_failed_text'),
};
