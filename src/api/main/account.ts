import type { AuthUser } from '@/store/slices/auth';
import { type AnyFields, rowsTagged } from '../endpoint';
import { list, record } from '../replies';
import type { MainTag } from '../tags';

export const accountNames = {
  SIGN_IN: 'signIn',
  GET_USER_INFO: 'getUserInfo',
  UPDATE_USER: 'updateUser',
  REQUEST_DELETE_ACCOUNT: 'requestDeleteAccount',
  GET_NOTIFICATION_PREF: 'getNotificationPref',
  SAVE_NOTIFICATION_PREF: 'saveNotificationPref',
  UPDATE_TOKEN: 'updateToken',
  GET_FRIENDSHIP_LINK: 'getFriendshipLink',
  CHECK_EMAIL: 'useCheckEmail',
  GET_ANALTICS: 'getAnalytics',
  GET_FIREBASE_TOKEN: 'getFirebaseToken',
} as const;

/** The server's record of a person. */
export interface UserRecord extends Omit<AuthUser, 'email' | 'uid' | 'image'> {
  user_id: string;
  profile_image: AuthUser['image'];
}

export interface SignInReply extends UserRecord {
  /** True when this very sign-in made the record. */
  created: boolean;
}

interface SignInRequest {
  email: string;
  id?: string;
}

type UserChange = Partial<
  Pick<UserRecord, 'user_id' | 'username' | 'profile_image' | 'referral' | 'last_platform' | 'token'>
>;

export type NotificationPreference =
  | 'general'
  | 'lineup'
  | 'bonus_made'
  | 'bonus_conceived'
  | 'reveal_player'
  | 'day_calc'
  | 'transfer_open'
  | 'news_players'
  | 'news_followed';

interface NotificationChoice {
  pref: NotificationPreference[];
  /** The device's push token. */
  token: string;
}

/** What the services may have refused while they did not know the person yet. */
const ofNewcomer: readonly MainTag[] = [
  'PlayerStrategy',
  'User',
  'PlayerOverride',
  'Strategies',
  'Purchases',
  'Fantaleagues',
];

const signsOfUser = ['user_id', 'role', 'username', 'state'] as const;

const { query, mutation } = rowsTagged<MainTag>();

export const accountEndpoints = {
  [accountNames.SIGN_IN]: mutation<SignInRequest, SignInReply>({
    url: 'sign-in',
    reply: record({}, ...signsOfUser),
    // For everybody else, what was asked beside the sign-in holds.
    invalidatesTags: (reply) => (reply?.created ? ofNewcomer : []),
  }),
  [accountNames.GET_USER_INFO]: query<void, UserRecord>({
    url: 'user',
    reply: record({}, ...signsOfUser),
    tags: ['User'],
  }),
  [accountNames.UPDATE_USER]: mutation<UserChange>({ url: 'user/update', invalidatesTags: ['User'] }),
  [accountNames.REQUEST_DELETE_ACCOUNT]: mutation<{ delete: boolean }>({ url: '/user/request-delete' }),
  [accountNames.GET_NOTIFICATION_PREF]: query<void, NotificationPreference[]>({
    url: '/notific',
    reply: list,
    tags: ['Notification'],
  }),
  [accountNames.SAVE_NOTIFICATION_PREF]: mutation<NotificationChoice>({
    url: '/notific/update',
    invalidatesTags: ['Notification'],
  }),
  /** The argument is the device's push token itself. */
  [accountNames.UPDATE_TOKEN]: mutation<string>({ url: '/token/update' }),
  [accountNames.GET_FRIENDSHIP_LINK]: query<AnyFields>({ url: '/friend/get-invitation' }),
  [accountNames.CHECK_EMAIL]: mutation<AnyFields>({ url: '/check-email' }),
  [accountNames.GET_ANALTICS]: mutation<AnyFields>({ url: '/get-analytics' }),
  [accountNames.GET_FIREBASE_TOKEN]: mutation<AnyFields>({ url: '/create-token' }),
};
