import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { gameApi } from '@/api/game/gameApi';
import { refusalOf } from '@/api/game/refusal';
import { translation } from '@/i18n';
import { asyncStorage } from '@/platform/asyncStorage';
import { crashReporter } from '@/platform/crashReporter';
import { parseJson } from '@/platform/json';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { tabNames } from './tabNames';

const { createFriendReq, getFriendships } = gameApi.endpoints;

type JoinPage = 'Join Asta' | 'Join League';

export interface PendingActionTools {
  openPage: (page: JoinPage, params: { from: string }) => void;
  /** Whether the person has just come back to the app. */
  isReturn: boolean;
}

/** Does what a link has left for somebody who is signed in. The join pages take their invitations themselves. */
export async function runPendingActions(tools: PendingActionTools) {
  try {
    if (await asyncStorage.getItem('redirect')) tools.openPage('Join Asta', { from: tabNames.home });
    if (await asyncStorage.getItem('league')) tools.openPage('Join League', { from: tabNames.home });
    await answerFriendOnce(tools);
  } catch (error) {
    crashReporter.report('What a link asked for could not be done', error);
  }
}

let answering = false;

/** Passes overlap: a second request would be told that the friendship exists already. */
async function answerFriendOnce(tools: PendingActionTools) {
  if (answering) return;
  answering = true;
  try {
    await answerFriend(tools);
  } finally {
    answering = false;
  }
}

async function answerFriend({ isReturn }: PendingActionTools) {
  const friend = await asyncStorage.getItem('friend');
  const { user } = store.getState().auth;
  if (!friend || !user) return;
  const { user_id } = parseJson(friend) as { user_id: string };
  // Somebody's own link waits for the next person on this phone.
  if (user_id === user.uid) return;

  const answer = {
    user_two: user_id,
    // His address is for nobody whom he knows only from a link.
    user_two_name: user.username || user.email.replace(/@.*/, ''),
    invitation: 'link',
  } as const;
  const request = store.dispatch(createFriendReq.initiate(answer, { track: false }));
  const reply = await carriedOut(request.unwrap(), () => isFriend(user_id));
  await asyncStorage.removeItem('friend');

  const refusal = refusalOf(reply);
  const nothingDone = refusal ?? reply?.alreadyExists;
  if (!nothingDone && isReturn) trackEvent(mixpanel_events.gioco_richiesta_amicizia_accettata);
  const message = nothingDone || translation.t('friendship_accepted_text');
  store.dispatch(setShowSnackbar({ message, failed: refusal !== undefined, withMargin: true }));
}

async function isFriend(user_id: string) {
  const friendships = await readAgain(getFriendships, undefined);
  return friendships.some(
    ({ user_one, user_two, status }) => status === 'accepted' && [user_one, user_two].includes(user_id),
  );
}
