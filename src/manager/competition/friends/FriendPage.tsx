/*
 * Shows the manager's friendships, sorted into requests he has received and friends he has, with
 * suggestions and invitations above them. One polled list feeds both sections and also goes into
 * the choice of suggestions; the sorted lists are worked out on each render and not stored.
 * Accepting leads to the answer without a dialog, while declining and removing first put a
 * question into state, whose answer is sent on confirmation.
 */
import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { useGetFriendships, useGetRecommendedFriends } from '@/api/game/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { ConfirmModal, Image, rgba, Typography, theme, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import type { Friendship } from '@/store/records/game';
import type { AuthUser } from '@/store/slices/auth';
import { useIsNarrow } from '../../shared/useIsNarrow';
import { EntryButton, FriendEntry } from './FriendEntry';
import { entriesOf, FriendSections } from './FriendSections';
import { acceptedFriendships, friendIn, newAcquaintances, receivedRequests, removedBy } from './friendships';
import { InviteFriends } from './InviteFriends';
import { SuggestedFriends } from './SuggestedFriends';
import { type Answer, useAnswer } from './useAnswer';
import { useUnhurried } from './useUnhurried';

/** In ms. */
const FRIENDS_PAUSE = 10_000;

/** What wants a second thought. */
interface Question {
  friendship: Friendship;
  /**
   * Sent unchanged on confirmation, so it has to be settled when the question is put.
   */
  answer: Answer;
  /**
   * Title and body are keys and not finished texts; they are translated when the dialog is drawn.
   */
  title: TextKey;
  body: TextKey;
}

/** The manager's friends: those he has, those who ask, those he may ask. */
export function FriendPage({ navigation }: AppScreenProps<'Amici'>) {
  const user = useAppSelector(({ auth }) => auth.user);
  // Friends needs the user to sort the friendships and to pass on his uid, so without one only the
  // empty layout is drawn.
  return (
    <MainLayout navigation={navigation} backgroundColor={theme.palette.background.general_color}>
      {user ? <Friends user={user} /> : null}
    </MainLayout>
  );
}

function Friends({ user }: { user: AuthUser }) {
  // Other people can send requests or answer them at any moment, hence the new read every 10
  // seconds and on each mount. The reread serves the retry button.
  const [friendships, status, reread] = useGetFriendships(undefined, {
    pollingInterval: FRIENDS_PAUSE,
    refetchOnMountOrArgChange: true,
  });
  // Read without polling, unlike the friendships. The suggestions can still change in between,
  // since the polled list goes into them as well.
  const [recommended] = useGetRecommendedFriends();
  const answer = useAnswer();
  const unhurried = useUnhurried();
  // Holds the question until it is confirmed or dismissed; undefined means that the dialog is
  // closed.
  const [question, setQuestion] = useState<Question>();

  // Either list is undefined until its first reply, so the helpers called here have to accept
  // that.
  const suggestions = newAcquaintances(recommended, friendships);
  const requests = receivedRequests(friendships, user);
  const friends = acceptedFriendships(friendships);
  // A failed read counts only while there is no list. If a later poll fails with friendships still
  // at hand, they stay on the page and no failure is shown.
  const hasFailed = !friendships && status === 'rejected';

  // Asks no question first, unlike declining and removing; the button passes this call through
  // unhurried.
  function accept(friendship: Friendship) {
    trackEvent(mixpanel_events.gioco_richiesta_amicizia_accettata);
    answer(friendship, 'accepted');
  }
  // Refusing a request has just one possible answer, so it is fixed here, and nothing is sent
  // until the dialog is confirmed.
  const askToDecline = (friendship: Friendship) =>
    setQuestion({
      friendship,
      answer: 'declined',
      title: 'reject_request_label',
      body: 'reject_friend_request_label',
    });
  // The answer is not fixed as it is for declining: removedBy works it out from the friendship and
  // the user.
  const askToRemove = (friendship: Friendship) =>
    setQuestion({
      friendship,
      answer: removedBy(friendship, user),
      title: 'remove_friend_title',
      body: 'remove_friend_confirmation',
    });

  // Rows are keyed by friendship_id, so a poll that changes the order or adds a request does not
  // mix up the rows already there. InviteFriends is told whether suggestions stand above it, as it
  // is then the alternative to them.
  return (
    <>
      <FriendSections
        header={
          <View spacing={2}>
            <CreditsPromise />
            {suggestions.length > 0 ? (
              <SuggestedFriends user_id={user.uid} suggestions={suggestions} />
            ) : null}
            <InviteFriends user_id={user.uid} isAlternative={suggestions.length > 0} />
            {hasFailed ? <LoadFailure onRetry={reread} /> : null}
          </View>
        }
        sections={[
          {
            id: 'friend-requests',
            title: translation.t('invites_received_title'),
            entries: entriesOf(requests, 'no_friend_requests_message', (friendship) => (
              <FriendEntry key={friendship.friendship_id} friend={friendIn(friendship, user)}>
                <EntryButton
                  icon="delete"
                  label={translation.t('reject_request_label')}
                  backgroundColor={rgba('white', 0.4)}
                  onClick={() => askToDecline(friendship)}
                  testID="decline-friend"
                />
                <EntryButton
                  icon="check"
                  label={translation.t('accept_btn')}
                  backgroundColor={rgba(theme.palette.success.main, 0.7)}
                  onClick={() => unhurried(() => accept(friendship))}
                  testID="accept-friend"
                />
              </FriendEntry>
            )),
          },
          {
            id: 'friends',
            title: translation.t('your_friends_list_title'),
            entries: entriesOf(friends, 'no_friends_message', (friendship) => (
              <FriendEntry key={friendship.friendship_id} friend={friendIn(friendship, user)}>
                <EntryButton
                  icon="delete"
                  label={translation.t('remove_friend_title')}
                  backgroundColor={rgba('white', 0.4)}
                  onClick={() => askToRemove(friendship)}
                  testID="remove-friend"
                />
              </FriendEntry>
            )),
          },
        ]}
      />
      <ConfirmModal
        open={question !== undefined}
        onClose={() => setQuestion(undefined)}
        onConfirm={() => {
          // The dialog stays mounted while closed, so the question may be undefined here and in
          // the title and body. Dismissing the dialog only clears the question and sends nothing.
          if (question) answer(question.friendship, question.answer);
          setQuestion(undefined);
        }}
        image={assets.general.transfer_confirm}
        title={question && translation.t(question.title)}
        body={question && translation.t(question.body)}
      />
    </>
  );
}

/** The game keeps what this promises. */
function CreditsPromise() {
  // The title is kept on one line, so a narrow screen gets the smaller heading.
  const isNarrow = useIsNarrow();
  return (
    <View direction="row" centerCenter spacing={1.5} pt={2}>
      <Image src={assets.general.coins} width={45} height={45} resizeMode="contain" />
      <View flexShrink>
        <Typography variant={isNarrow ? 'h6' : 'h5'} color={theme.palette.warning.focus} noWrap>
          {translation.t('friends_coins_title')}
        </Typography>
        <Typography>{translation.t('friends_coins_subtitle')}</Typography>
      </View>
    </View>
  );
}
