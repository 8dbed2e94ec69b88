import { randomUUID } from 'node:crypto';
import type { Friendship, FriendshipStatus } from '@/store/records/game';
import type { Call } from '../../http/call';
import { isRecord } from '../../http/givenFields';
import { type Account, lookUp, type State } from '../../state/state';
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

function profile({ accounts, users }: State, id: string) {
  const account = lookUp(accounts, id);
  return (
    account && { user_id: id, username: lookUp(users, id)?.record.username ?? null, email: account.email }
  );
}

/** Also the ended ones: whoever is in the list is not suggested again. */
export function listFriendships({ context: { state } }: Call, { id }: Account): Friendship[] {
  return state.game.friendships
    .filter((friendship) => sidesOf(friendship).includes(id))
    .map((friendship) => ({
      ...friendship,
      user_one_info: profile(state, friendship.user_one),
      user_two_info: profile(state, friendship.user_two),
    }));
}

const hasFriendLink = ({ smartLinks }: State, id: string) =>
  Object.values(smartLinks).some((data) => isRecord(data) && data.user_id === id);

/** Following somebody's link makes friends at once; any other request waits for an answer. */
export function createFriendship(call: Call, { id }: Account) {
  const { state } = call.context;
  const other = call.requiredText('user_two');
  if (other === id || !lookUp(state.accounts, other)) return refuse('NO_SUCH_FRIEND', 'Utente non trovato');

  const isInvited = call.fields.invitation === 'link';
  const known = state.game.friendships.find((friendship) =>
    [id, other].every((side) => sidesOf(friendship).includes(side)),
  );
  if (known?.status === 'accepted') return { alreadyExists: 'Siete già amici!' };
  if (isInvited && !hasFriendLink(state, other)) {
    return refuse('NO_INVITATION', 'Questo invito non è più valido');
  }
  if (known && !isInvited) return { alreadyExists: 'Hai già una richiesta con questo utente' };

  const status = isInvited ? 'accepted' : 'pending';
  if (known) return Object.assign(known, { status });
  const friendship = {
    friendship_id: randomUUID(),
    user_one: id,
    user_two: other,
    user_two_name: call.requiredText('user_two_name'),
    status,
  } as const;
  state.game.friendships.push(friendship);
  return friendship;
}

export function answerFriendship(call: Call, { id }: Account) {
  const friendshipId = call.requiredText('friendship_id');
  const status = call.requiredText('status') as FriendshipStatus;
  const friendship = call.context.state.game.friendships.find((one) => one.friendship_id === friendshipId);
  const change = lookUp(changes, status);
  if (!friendship || !change || friendship.status !== change.from || friendship[change.by] !== id) {
    return refuse('NOT_POSSIBLE', 'Questa richiesta non è più valida');
  }
  return Object.assign(friendship, { status });
}
