import { type AuthTokens, tokenService } from '@/api/tokenService';
import { crashReporter } from '@/platform/crashReporter';
import { storage } from '@/platform/storage';
import { store } from '@/store/store';
import { decodeToken, type IdTokenPayload } from './token';

const USER_ID = 'user_id';
const USER_EMAIL = 'user_email';
/** Goes with the sign-in call when the device has one. */
const LEGACY_ID = 'id_24';

/** The sign-in as it survives a restart. */
export interface StoredSession {
  signInUserSession: {
    accessToken: { jwtToken: string };
    idToken: { jwtToken: string };
    refreshToken: { token: string };
  };
  attributes: IdTokenPayload;
}

export function storeSession(tokens: AuthTokens, { sub, email }: IdTokenPayload) {
  tokenService.storeTokens(tokens);
  try {
    storage.set(USER_ID, sub);
    storage.set(USER_EMAIL, email);
  } catch (error) {
    crashReporter.report('The sign-in could not be kept', error);
  }
}

export function clearSession() {
  tokenService.clearTokens();
  for (const key of [USER_ID, USER_EMAIL, LEGACY_ID] as const) storage.remove(key);
}

/** Whose sign-in this device kept last, also after that has run out. Nobody's after a sign-out. */
export const lastPerson = () => storage.getString(USER_ID);

export const legacyId = () => storage.getString(LEGACY_ID);

/** The tokens come back as stored, expired or not: the first refused request renews them. */
export async function getUser(): Promise<StoredSession | null> {
  const tokens = tokenService.getTokens();
  if (!tokens) return null;
  const sub = storage.getString(USER_ID);
  const email = storage.getString(USER_EMAIL);
  if (!sub || !email) {
    clearSession();
    return null;
  }
  return {
    signInUserSession: {
      accessToken: { jwtToken: tokens.access_token },
      idToken: { jwtToken: tokens.id_token },
      refreshToken: { token: tokens.refresh_token },
    },
    attributes: { sub, email, email_verified: true },
  };
}

/** Whether requests still go out in this person's name: a slow reply may find him gone and somebody else in his place. */
export function isSignedIn(sub: string): boolean {
  const { token } = store.getState().auth;
  return !!token && decodeToken(token).sub === sub;
}
