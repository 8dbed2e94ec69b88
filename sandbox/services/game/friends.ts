/*
 * Keeps the friendships between accounts and tells who is friends with whom. A pair shares one
 * record, whose sides matter: user_one made the request, user_two answers it, and each can end it
 * only with his own status. Creating and answering write to the shared state first and then check
 * whether credits are due, since the count relies on the status just written. Suggestions come
 * from the auction leagues instead.
 */
import { randomUUID } from 'node:crypto';
import type { SuggestedFriend } from '@/api/game/friends';
import type { Friendship, FriendshipStatus } from '@/store/records/game';
import type { Call } from '../../http/call';
import { isRecord } from '../../http/givenFields';
import { type Account, lookUp, type State } from '../../state/state';
import { badges } from '../../world/game/catalogue';
import { refuse } from './refuse';

type Side = 'user_one' | 'user_two';

/** From which status a friendship can get into each, and who may do it. */
const changes: Partial<Record<FriendshipStatus, { from: FriendshipStatus; by: Side }>> = {
  accepted: { from: 'pending', by: 'user_two' },
  declined: { from: 'pending', by: 'user_two' },
  removed_from_one: { from: 'accepted', by: 'user_one' },
  removed_from_two: { from: 'accepted', by: 'user_two' },
};

const sidesOf = ({ user_one, user_two }: Pick<Friendship, Side>) => [user_one, user_two];

/**
 * Undefined without an account. The username is null if there is no user record, and userItems is
 * missing altogether if no badge is found.
 */
function profile({ accounts, users, game }: State, id: string) {
  const account = lookUp(accounts, id);
  if (!account) return undefined;
  const badge = badges.find(({ item_id }) => item_id === lookUp(game.managers, id)?.badge_id);
  return {
    user_id: id,
    username: lookUp(users, id)?.record.username ?? null,
    email: account.email,
    ...(badge && { userItems: { item_id: badge.item_id, level: badge.level } }),
  };
}

/** Also the ended ones: whoever is in the list is not suggested again. */
export function listFriendships({ context: { state } }: Call, { id }: Account): Friendship[] {
  // The profiles go into copies, so the stored friendships keep only the ids.
  return state.game.friendships
    .filter((friendship) => sidesOf(friendship).includes(id))
    .map((friendship) => ({
      ...friendship,
      user_one_info: profile(state, friendship.user_one),
      user_two_info: profile(state, friendship.user_two),
    }));
}

/**
 * Pending and ended friendships do not count. For a record of A and B, asking with B gives A.
 */
export const friendsOf = ({ game }: State, id: string): string[] =>
  game.friendships
    .filter((friendship) => friendship.status === 'accepted' && sidesOf(friendship).includes(id))
    .map(({ user_one, user_two }) => (user_one === id ? user_two : user_one));

/** Those who have bid against this person in some auction. */
export function recommendFriends({ context: { state } }: Call, { id }: Account): SuggestedFriend[] {
  const leagues = Object.values(state.auctions.leagues).map(({ record }) =>
    record.fantateams.flatMap(({ user_id }) => user_id ?? []),
  );
  // Keeps the leagues in which this person has a team; the set names a mate once even if they
  // share several.
  const mates = new Set(leagues.filter((members) => members.includes(id)).flat());
  return [...mates].flatMap((mate) => {
    // Leaves out the person himself, users with a creator_id and those without an account.
    const known = mate !== id && !lookUp(state.users, mate)?.record.creator_id && profile(state, mate);
    return known ? { user_id: mate, username: known.username, email: known.email } : [];
  });
}

const manyFriends = 10;
const creditsForMany = 20;

/** Who has lost a friend since and found another one gets no more. */
function rewardFriends(state: State, friendship: Pick<Friendship, Side>) {
  // One acceptance gives both sides a friend, so both are counted. The amount is set, not added:
  // reaching ten again writes the same 20, and falling to nine takes nothing away.
  for (const id of sidesOf(friendship)) {
    if (friendsOf(state, id).length >= manyFriends) state.game.friendCredits[id] = creditsForMany;
  }
}

const hasFriendLink = ({ smartLinks }: State, id: string) =>
  Object.values(smartLinks).some((data) => isRecord(data) && data.user_id === id);

/** Following somebody's link makes friends at once; any other request waits for an answer. */
export function createFriendship(call: Call, { id }: Account) {
  const { state } = call.context;
  const other = call.requiredText('user_two');
  if (other === id || !lookUp(state.accounts, other)) return refuse('NO_SUCH_FRIEND', 'Utente non trovato');

  const isInvited = call.fields.invitation === 'link';
  // Finds the record whichever of the two made it, so a pair does not get a second one.
  const known = state.game.friendships.find((friendship) =>
    [id, other].every((side) => sidesOf(friendship).includes(side)),
  );
  // Comes before the check of the link, so that friends are told so even when no link exists.
  if (known?.status === 'accepted') return { alreadyExists: 'Siete già amici!' };
  if (isInvited && !hasFriendLink(state, other)) {
    return refuse('NO_INVITATION', 'Questo invito non è più valido');
  }
  if (known && !isInvited) return { alreadyExists: 'Hai già una richiesta con questo utente' };

  const status = isInvited ? 'accepted' : 'pending';
  // Only an invitation gets this far with a known record, so the status is accepted here, even
  // after a refusal or an ended friendship. The sides stay as they were.
  if (known) {
    known.status = status;
    rewardFriends(state, known);
    return known;
  }
  // The first side and the status come from the account and the invitation; values sent for them
  // are not read.
  const friendship = {
    friendship_id: randomUUID(),
    user_one: id,
    user_two: other,
    user_two_name: call.requiredText('user_two_name'),
    status,
  } as const;
  state.game.friendships.push(friendship);
  rewardFriends(state, friendship);
  return friendship;
}

export function answerFriendship(call: Call, { id }: Account) {
  const friendshipId = call.requiredText('friendship_id');
  const status = call.requiredText('status') as FriendshipStatus;
  const friendship = call.context.state.game.friendships.find((one) => one.friendship_id === friendshipId);
  // The cast above checks nothing; a status that is not in the table finds no change and is
  // refused below.
  const change = lookUp(changes, status);
  // The present status and the caller's side must both fit: user_two can accept a pending request,
  // user_one cannot, and nothing in the table leads out of a declined or removed one.
  if (!friendship || !change || friendship.status !== change.from || friendship[change.by] !== id) {
    return refuse('NOT_POSSIBLE', 'Questa richiesta non è più valida');
  }
  friendship.status = status;
  rewardFriends(call.context.state, friendship);
  return friendship;
}
