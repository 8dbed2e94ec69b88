/*
 * Shows suggested people in a row that scrolls sideways, each with a button that sends a friend
 * request. A tap goes through unhurried and orTell to add, which sends the request and tells of
 * one that exists already. The suggestions come from the caller, and nothing is removed from them
 * here.
 */
import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import type { SuggestedFriend } from '@/api/game/friends';
import { gameApi } from '@/api/game/gameApi';
import { useCreateFriendRequest } from '@/api/game/hooks';
import { agreed } from '@/api/game/refusal';
import { Button, orTell, rgba, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { GestureScrollView } from '@/platform/scrollers';
import { useAppDispatch } from '@/store/hooks';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { LetterDisc } from './LetterDisc';
import { Section } from './Section';
import { useUnhurried } from './useUnhurried';

interface SuggestedFriendsProps {
  user_id: string;
  suggestions: readonly SuggestedFriend[];
}

/** People from the user's leagues, each with a request that one tap sends. */
export function SuggestedFriends({ user_id, suggestions }: SuggestedFriendsProps) {
  const dispatch = useAppDispatch();
  const createRequest = useCreateFriendRequest();
  const unhurried = useUnhurried();

  // Tracks the tap before the request goes out, so that attempts which fail are counted too.
  async function add(user_two: string, user_two_name: string) {
    trackEvent(mixpanel_events.gioco_richiesta_amicizia_invitata);
    // The asker has to be user_one: friendIn and removedBy tell the two sides apart by that field.
    // The name goes along because the record keeps it for the person who was asked.
    const request = { user_one: user_id, user_two, user_two_name, status: 'pending' } as const;
    // The second argument is the check whether the request has come about, made on a newly read
    // list. It accepts the person on either side of a friendship, as he may have asked the user in
    // the meantime.
    const reply = await agreed(createRequest(request).unwrap(), async () => {
      const friendships = await readAgain(gameApi.endpoints.getFriendships, undefined);
      return friendships.some((one) => [one.user_one, one.user_two].includes(user_two));
    });
    // The field holds the text to show, not a flag. The reply itself may be missing.
    if (reply?.alreadyExists) dispatch(setShowSnackbar({ message: reply.alreadyExists }));
  }

  return (
    <Section title={translation.t('suggested_friends_title')}>
      <GestureScrollView horizontal showsHorizontalScrollIndicator={false}>
        <View direction="row" spacing={1}>
          {suggestions.map(({ user_id: user_two, username, email }) => {
            // What is shown here is also what add sends as user_two_name: the username, else the
            // address, else a general text. The disc prefers the address, so its letter can differ
            // from that of the name.
            const name = username || email || translation.t('no_friend_name');
            return (
              <View
                key={user_two}
                alignItems="center"
                justify="space-between"
                borderRadius={2}
                backgroundColor={rgba('white', 0.08)}
                p={0.5}
                style={{ width: 90, height: 120 }}
              >
                <LetterDisc name={email || name} size={40} />
                <Typography fontSize={11} align="center" maxLines={2}>
                  {name}
                </Typography>
                <Button
                  fullWidth
                  size="xSmall"
                  aria-label={`${translation.t('friend_request_add')} ${name}`}
                  onClick={() => unhurried(() => orTell(add(user_two, name)))}
                  testID={`add-${name}`}
                >
                  {translation.t('friend_request_add')}
                </Button>
              </View>
            );
          })}
        </View>
      </GestureScrollView>
    </Section>
  );
}
