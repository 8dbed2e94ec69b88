/*
 * Answers the calls about a person's own user record: signing in, reading and changing it,
 * preferences, device token, invitations and analytics. An account only becomes a user through
 * `signIn`, which stores the user in the shared state; handlers that go through `userOf` refuse
 * with 404 until then. Changes are made directly on the stored objects.
 */
import type { Call } from '../http/call';
import { type ChecksOf, givenFields, isText, orNull, type Sent } from '../http/givenFields';
import { Refusal } from '../http/replies';
import type { Routes } from '../http/routes';
import { type Account, lookUp, newUser, type User } from '../state/state';
import { accountOf, givenEmail } from './auth/auth';
import { signToken } from './auth/tokens';
import { createSmartLink } from './smartLinks';

export const accountRoutes: Routes = {
  'sign-in': signIn,
  user: (call, account) => userOf(call, account).record,
  'user/update': updateUser,
  'user/request-delete': requestDelete,
  notific: (call, account) => userOf(call, account).notificationPreferences,
  'notific/update': saveNotificationPreferences,
  'token/update': updateDeviceToken,
  'friend/get-invitation': friendInvitation,
  'check-email': checkEmail,
  'get-analytics': ({ context }, { id }) =>
    context.observations.events.filter((event) => event.user_id === id),
  'create-token': ({ context }, account) => ({ token: signToken(context, account, 'realtime') }),
};

/**
 * The fields a caller may change; all but `last_platform` may also be set to null.
 */
const changeable = {
  username: orNull(isText),
  profile_image: orNull(isText),
  referral: orNull(isText),
  last_platform: isText,
  token: orNull(isText),
} satisfies ChecksOf<Sent<'updateUser'>, 'user_id'>;

function userOf(call: Call, account: Account): User {
  const user = lookUp(call.context.state.users, account.id);
  if (!user) throw new Refusal(404, 'This user has not signed in yet');
  return user;
}

/**
 * Can be repeated: the first call creates the user, later ones return the same user with `created`
 * false.
 */
function signIn({ context }: Call, { id }: Account) {
  const known = lookUp(context.state.users, id);
  const user = known ?? newUser(id);
  context.state.users[id] = user;
  return { created: !known, ...user.record };
}

function updateUser(call: Call, account: Account) {
  // The fields are checked before anything is assigned, so a refused call leaves the record as it
  // was.
  return Object.assign(userOf(call, account).record, givenFields(call, changeable));
}

function requestDelete(call: Call, account: Account) {
  const { record } = userOf(call, account);
  const { delete: wanted } = call.fields;
  // Without this check a text such as "false" would count as true and mark the user for deletion.
  if (typeof wanted !== 'boolean') throw new Refusal(400, '"delete" is neither true nor false');
  record.state = wanted ? 'deleting' : 'active';
  return record;
}

function saveNotificationPreferences(call: Call, account: Account) {
  const { pref } = call.fields;
  // An empty list passes and clears the preferences, as the list replaces the former one.
  if (!Array.isArray(pref) || !pref.every((id) => typeof id === 'string')) {
    throw new Refusal(400, '"pref" is no list of ids');
  }
  const user = userOf(call, account);
  user.notificationPreferences = pref;
  return pref;
}

/** The whole body is the token, though its content type says JSON. */
function updateDeviceToken(call: Call, account: Account) {
  if (!call.text) throw new Refusal(400, 'The token is missing');
  userOf(call, account).record.token = call.text;
}

function friendInvitation(call: Call, { id }: Account) {
  return createSmartLink(call, id, { url: `${call.origin}/amicizia?invitation_id=${id}`, user_id: id });
}

function checkEmail(call: Call) {
  return { exists: accountOf(call.context.state, givenEmail(call)) !== undefined };
}
