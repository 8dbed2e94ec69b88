import { randomBytes } from 'node:crypto';
import type { UserRecord } from '@/api/main/account';
import type { PlayerRating } from '@/api/main/players';
import type { HashedPassword } from '../services/auth/passwords';
import { emptyAuctions } from './auctions';
import { emptyCreators } from './creators';
import { emptyGame } from './game';
import { emptyNews } from './news';
import { emptySeasons } from './seasons';
import { emptyStrategies } from './strategies';

export interface Account {
  id: string;
  email: string;
  password: HashedPassword;
}

export interface RefreshToken {
  accountId: string;
  /** Shared by all that one sign-in was renewed with. */
  signIn: string;
  /** When another one took its place, in ms since the epoch. */
  spentAt?: number;
}

export interface User {
  /** What the main API answers about him, himself included. */
  record: Required<UserRecord>;
  notificationPreferences: string[];
}

export function newUser(id: string, known: Partial<UserRecord> = {}): User {
  return {
    record: {
      user_id: id,
      role: 'user',
      profile_image: null,
      username: null,
      creator_id: null,
      state: 'active',
      beta: false,
      last_platform: '',
      token: null,
      brv: false,
      referral: null,
      ...known,
    },
    notificationPreferences: [],
  };
}

export const newSigningKey = () => randomBytes(32).toString('base64url');

/** To be raised with every change that an earlier save would not fit. */
const form = 5;

export const isReadable = (saved: { form?: number }) => saved.form === form;

/** Everything that outlives a restart, but for the realtime database. Lists of users go by account id. */
export function emptyState() {
  return {
    form,
    signingKey: newSigningKey(),
    accounts: {} as Record<string, Account>,
    refreshTokens: {} as Record<string, RefreshToken>,
    users: {} as Record<string, User>,
    /** What each short link carries, by the link's id. */
    smartLinks: {} as Record<string, unknown>,
    /** Ratings that somebody has changed, by `player_id`. */
    playerRatings: {} as Record<string, PlayerRating>,
    strategies: emptyStrategies(),
    auctions: emptyAuctions(),
    seasons: emptySeasons(),
    creators: emptyCreators(),
    game: emptyGame(),
    news: emptyNews(),
  };
}

export type State = ReturnType<typeof emptyState>;

/** Keys come from outside: "constructor" must find nothing. */
export function lookUp<Value>(table: Record<string, Value>, key: string): Value | undefined {
  return Object.hasOwn(table, key) ? table[key] : undefined;
}
