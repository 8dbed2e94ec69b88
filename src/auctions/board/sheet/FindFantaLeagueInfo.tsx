import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import {
  Button,
  ConfirmModal,
  PlatformView,
  SummaryViewHeader,
  Tooltip,
  Typography,
  View,
  ViewHeader,
} from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import type { FindFantaLeague } from '@/store/records/auctions';
import { selectCurrentUser } from '@/store/slices/auth';
import { type Member, membersOf } from '../list/boardLeague';
import { useMemberships } from '../useMemberships';
import { InvitationLink } from './InvitationLink';
import { ReviewView } from './ReviewView';

/** What members do with their league before its auction. */
export function FindFantaLeagueInfo({ league }: { league: FindFantaLeague }) {
  const { find_fanta_league_id, fantaleague, invite_code, confirmed } = league;
  const navigation = useNavigation();
  const uid = useAppSelector(selectCurrentUser)?.uid;
  const memberships = useMemberships();
  const [isConfirming, setIsConfirming] = useState(false);
  const [leaving, setLeaving] = useState<Member>();
  const organiser = fantaleague?.admin_id;
  const isOrganiser = organiser !== undefined && organiser === uid;

  async function confirm() {
    await memberships.confirm(league);
    setIsConfirming(false);
  }
  async function removeMember() {
    if (leaving) await memberships.remove(league, leaving.user_id);
    setLeaving(undefined);
  }

  return (
    <View spacing={2} testID="league-info">
      <ViewHeader title={translation.t('league_info')} size="large" />
      <View direction="row" spacing={1} wrap>
        {isOrganiser ? (
          <Button
            color="success"
            height={44}
            disabled={confirmed}
            onClick={() => setIsConfirming(true)}
            testID="confirm-league"
          >
            {translation.t(confirmed ? 'confirmed_league' : 'confirm_league')}
          </Button>
        ) : null}
        <Tooltip title={confirmed ? undefined : translation.t('access_league_tooltip')}>
          <Button
            color="info"
            height={44}
            disabled={!confirmed || !fantaleague}
            onClick={() => navigation.navigate('Asta', { asta: fantaleague?.fantaleague_id })}
            testID="access-league"
          >
            {translation.t('access_league')}
          </Button>
          {/* In browsers a disabled button keeps the press from the explanation around it. */}
          {confirmed ? null : <PlatformView style={StyleSheet.absoluteFill} />}
        </Tooltip>
      </View>
      {invite_code ? (
        <>
          <SummaryViewHeader title={translation.t('invitation_code')} />
          <InvitationLink invite_code={invite_code} league_id={find_fanta_league_id} />
        </>
      ) : null}
      <SummaryViewHeader title={translation.t('users_list')} />
      <View>
        {membersOf(league).map((member) => (
          <ReviewView
            key={member.fantateam_id}
            member={member}
            canRemove={isOrganiser || member.user_id === uid}
            isOwn={member.user_id === uid}
            isOrganiser={member.user_id === organiser}
            onRemove={() => setLeaving(member)}
          />
        ))}
      </View>
      <ConfirmModal
        open={isConfirming}
        onClose={() => setIsConfirming(false)}
        onConfirm={confirm}
        image={assets.general.transfer_confirm}
        imageSize={200}
        title={translation.t('are_you_sure_label')}
        body={translation.t('confirm_league_tooltip')}
      />
      <ConfirmModal
        open={leaving !== undefined}
        onClose={() => setLeaving(undefined)}
        onConfirm={removeMember}
        image={assets.general.transfer_confirm}
        imageSize={200}
        title={translation.t('are_you_sure_label')}
        // The list may have moved under the finger.
        body={
          <View spacing={0.5}>
            <Typography variant="h6" align="center">
              {leaving?.team_name}
            </Typography>
            <Typography align="center">{translation.t('remove_user_from_league_tooltip')}</Typography>
          </View>
        }
      />
    </View>
  );
}
