import { useTrackPage } from '@/analytics';
import type { FriendlyMatchRequest } from '@/api/game/friends';
import {
  useGetBRVInfo,
  useGetBRVMatches,
  useGetFriendlyMatchRequests,
  useGetFriendships,
} from '@/api/game/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { Button, ConfirmModal, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import type { AuthUser } from '@/store/slices/auth';
import { EntryButton, FriendEntry } from './FriendEntry';
import { FriendMatchHeader } from './FriendMatchHeader';
import { challengersAmong, type Friend, friendIn, isChallenged, possibleOpponents } from './friendships';
import { Section } from './Section';
import { useChallenges } from './useChallenges';

/** In ms. */
const REQUESTS_PAUSE = 30_000;

/** The match day's friendly match: whom the manager can challenge, who has challenged him, and who plays. */
export function FriendSelection({ navigation, route }: AppScreenProps<'Match Amici'>) {
  useTrackPage('/sfida-amico');
  const user = useAppSelector(({ auth }) => auth.user);
  const [info] = useGetBRVInfo();
  // A friend may accept while this page is open, and his challenge is then gone from the list.
  const [matches] = useGetBRVMatches({ pollingInterval: REQUESTS_PAUSE, refetchOnMountOrArgChange: true });
  const match = matches?.find(({ type }) => type === 'friendly');
  const close = () => (route.params?.double ? navigation.pop(2) : navigation.goBack());
  return (
    <MainLayout
      navigation={navigation}
      noText
      divider={false}
      backgroundColor={theme.palette.background.general_color}
    >
      <PageColumn gap={16}>
        <FriendMatchHeader match={match} info={info} />
        {user ? <Opponents user={user} hasMatch={match !== undefined} /> : null}
        <Button fullWidth size="large" color="light" onClick={close} testID="close-friendly">
          {translation.t('close_button')}
        </Button>
      </PageColumn>
    </MainLayout>
  );
}

function Opponents({ user, hasMatch }: { user: AuthUser; hasMatch: boolean }) {
  const [friendships, status, reread] = useGetFriendships(undefined, { refetchOnMountOrArgChange: true });
  const [requests, , rereadRequests] = useGetFriendlyMatchRequests(undefined, {
    pollingInterval: REQUESTS_PAUSE,
    refetchOnMountOrArgChange: true,
  });
  const { accept, accepting, challenge, isBusy, problem, problemTitle, forgetProblem } =
    useChallenges(rereadRequests);
  const possible = possibleOpponents(friendships);
  const received = requests?.filter(({ user_request_id }) => user_request_id !== user.uid) ?? [];

  return (
    <View spacing={2} opacity={hasMatch ? 0.4 : 1}>
      {received.length > 0 ? (
        <Section title={translation.t('friends_challenged_you')} testID="challenges">
          {challengersAmong(received, possible, user).map((friend) => (
            <FriendEntry key={friend.user_id} friend={friend}>
              <Button
                size="small"
                color="success"
                disabled={hasMatch || isBusy}
                loading={accepting === friend.user_id}
                onClick={() => accept(friend.user_id)}
                testID="accept-challenge"
              >
                {translation.t('accept_btn')}
              </Button>
            </FriendEntry>
          ))}
        </Section>
      ) : null}
      <Section title={translation.t('challenge_your_friends_text')} testID="opponents">
        {!friendships && status === 'rejected' ? <LoadFailure onRetry={reread} /> : null}
        {possible?.map((friendship) => {
          const friend = friendIn(friendship, user);
          return (
            <FriendEntry key={friendship.friendship_id} friend={friend}>
              <ChallengeControl
                friend={friend}
                requests={requests}
                disabled={hasMatch || isBusy}
                onClick={() => challenge(friend.user_id)}
              />
            </FriendEntry>
          );
        })}
        {possible?.length === 0 ? (
          <Typography align="center" color="textSecondary">
            {translation.t('no_friends_message')}
          </Typography>
        ) : null}
      </Section>
      <ConfirmModal
        open={problem !== undefined}
        onClose={forgetProblem}
        showButtons={false}
        image={assets.general.transfer_confirm}
        title={translation.t(problemTitle)}
        body={problem}
      />
    </View>
  );
}

interface ChallengeControlProps {
  friend: Friend;
  requests?: readonly FriendlyMatchRequest[];
  disabled: boolean;
  onClick: () => void;
}

function ChallengeControl({ friend, requests, disabled, onClick }: ChallengeControlProps) {
  if (isChallenged(requests, friend.user_id)) {
    return <Typography color="error">{translation.t('request_sent_label')}</Typography>;
  }
  return (
    <EntryButton
      icon="add"
      label={`${translation.t('challenge_your_friends_text')}: ${friend.name}`}
      backgroundColor={rgba('white', 0.4)}
      disabled={disabled}
      onClick={onClick}
      testID="challenge-friend"
    />
  );
}
