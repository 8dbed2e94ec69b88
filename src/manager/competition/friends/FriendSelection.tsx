/*
 * Shows the page of the friendly match: the match if there is one, the challenges received and the
 * friends who can be challenged. The outer component reads the user and the matches, and draws the
 * rest only for a signed-in user. Opponents joins friendships with challenge requests, draws them
 * through FriendSections and sends its actions through useChallenges. Matches and requests are
 * polled every 30 seconds, since both can change through what a friend does. Once a friendly match
 * exists, the sections are dimmed and their buttons disabled.
 */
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
import { Button, ConfirmModal, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import type { BRVMatch } from '@/store/records/game';
import type { AuthUser } from '@/store/slices/auth';
import { EntryButton, FriendEntry } from './FriendEntry';
import { FriendMatchHeader } from './FriendMatchHeader';
import { entriesOf, FriendSections } from './FriendSections';
import { challengersAmong, type Friend, friendIn, isChallenged, possibleOpponents } from './friendships';
import { useChallenges } from './useChallenges';

/** In ms. */
const REQUESTS_PAUSE = 30_000;

/** The match day's friendly match: whom the manager can challenge, who has challenged him, and who plays. */
export function FriendSelection({ navigation, route }: AppScreenProps<'Match Amici'>) {
  useTrackPage('/sfida-amico');
  const user = useAppSelector(({ auth }) => auth.user);
  // A friend may accept while this page is open, and his challenge is then gone from the list.
  const [matches] = useGetBRVMatches({ pollingInterval: REQUESTS_PAUSE, refetchOnMountOrArgChange: true });
  // Undefined both before the matches have arrived and when none of them is friendly.
  const match = matches?.find(({ type }) => type === 'friendly');
  // With the route's "double" parameter the screen below this one is closed as well.
  const close = () => (route.params?.double ? navigation.pop(2) : navigation.goBack());
  return (
    <MainLayout
      navigation={navigation}
      noText
      divider={false}
      backgroundColor={theme.palette.background.general_color}
    >
      {user ? <Opponents user={user} match={match} /> : null}
      <View p={2} borderTop={`1px solid ${rgba('white', 0.4)}`}>
        <Button fullWidth size="large" color="light" onClick={close} testID="close-friendly">
          {translation.t('close_button')}
        </Button>
      </View>
    </MainLayout>
  );
}

function Opponents({ user, match }: { user: AuthUser; match?: BRVMatch }) {
  const hasMatch = match !== undefined;
  const [info] = useGetBRVInfo();
  // Read again at every mount but not polled, unlike the requests; reread serves the retry button.
  const [friendships, status, reread] = useGetFriendships(undefined, { refetchOnMountOrArgChange: true });
  const [requests, , rereadRequests] = useGetFriendlyMatchRequests(undefined, {
    pollingInterval: REQUESTS_PAUSE,
    refetchOnMountOrArgChange: true,
  });
  // The hook hands rereadRequests on with each action that it runs. One isBusy covers both
  // accepting and challenging, so a running action disables the buttons of all entries.
  const { accept, accepting, challenge, isBusy, problem, problemTitle, forgetProblem } =
    useChallenges(rereadRequests);
  // Stays undefined until the friendships are known, so that entriesOf draws nothing instead of
  // claiming that there are no friends.
  const possible = possibleOpponents(friendships);
  // The requests hold both directions. Those sent by the user are dropped here, but
  // ChallengeControl gets the whole list, as it looks for exactly those.
  const received = requests?.filter(({ user_request_id }) => user_request_id !== user.uid) ?? [];

  // A friend is identified by his user id here, because accept takes that id and accepting holds
  // it: the spinner shows on the entry that was tapped, while the others are just disabled.
  const challengers = {
    id: 'challenges',
    title: translation.t('friends_challenged_you'),
    entries: challengersAmong(received, possible, user).map((friend) => (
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
    )),
  };
  // The failure takes the place of the entries only when there is no list to show. If a list is at
  // hand although a later read was rejected, it stays on the page.
  const opponents = {
    id: 'opponents',
    title: translation.t('challenge_your_friends_text'),
    entries:
      !friendships && status === 'rejected'
        ? [<LoadFailure key="failure" onRetry={reread} />]
        : entriesOf(possible, 'no_friends_message', (friendship) => {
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
          }),
  };
  // The order matters to FriendSections, which leaves its last section unfolded: the challenges
  // may fold when there are more than five, whereas the opponents are listed in full. Without a
  // received challenge the first box is left out altogether.
  return (
    <>
      <FriendSections
        header={<FriendMatchHeader match={match} info={info} />}
        sections={received.length > 0 ? [challengers, opponents] : [opponents]}
        isDimmed={hasMatch}
      />
      <ConfirmModal
        open={problem !== undefined}
        onClose={forgetProblem}
        showButtons={false}
        image={assets.general.transfer_confirm}
        title={translation.t(problemTitle)}
        body={problem}
      />
    </>
  );
}

interface ChallengeControlProps {
  friend: Friend;
  requests?: readonly FriendlyMatchRequest[];
  disabled: boolean;
  onClick: () => void;
}

/**
 * A friend who has been challenged gets a label in place of the button, so he cannot be challenged
 * twice from here. While the requests are unknown, isChallenged takes them for an empty list and
 * the button is shown.
 */
function ChallengeControl({ friend, requests, disabled, onClick }: ChallengeControlProps) {
  if (isChallenged(requests, friend.user_id)) {
    return <Typography color="error">{translation.t('request_sent_label')}</Typography>;
  }
  // The friend's name in the label tells the otherwise identical buttons of the list apart.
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
