import type { Dispatch } from '@reduxjs/toolkit';
import { crashReporter } from '@/platform/crashReporter';
import { HttpError, requestJson } from '@/platform/http';
import { parseJson } from '@/platform/json';
import { secretStorage } from '@/platform/storage';
import { inOneTab } from '@/platform/tabLock';
import { settings } from '@/settings';
import { expireCredentials, setCredentials } from '@/store/slices/auth';
import { isRefusal } from './isFinal';
import { jwtPayload, personIn } from './jwt';

export interface AuthTokens {
  access_token: string;
  /** The bearer of every request. */
  id_token: string;
  refresh_token: string;
}

type RefreshReply = Pick<AuthTokens, 'id_token'> & Partial<AuthTokens>;

const KEY = 'auth_tokens';
/** The gateway's answers that mean: this refresh token is no good any more. */
const REFUSALS = [400, 401, 403];
/** Every request whose bearer was refused waits for the refresh. In ms. */
const LONGEST_REFRESH = 30_000;

/** The one refresh under way in this tab; whoever needs a new bearer for the same sign-in waits for it. */
let running: { refreshToken: string; reply: Promise<RefreshReply> } | undefined;

function storeTokens(tokens: Partial<AuthTokens>): void {
  const { access_token, id_token, refresh_token } = tokens;
  if (!access_token || !id_token || !refresh_token) {
    console.error('Invalid tokens provided to storeTokens');
    return;
  }
  try {
    secretStorage.set(KEY, JSON.stringify({ access_token, id_token, refresh_token }));
  } catch (error) {
    crashReporter.report('Failed to store tokens', error);
  }
}

function getTokens(): AuthTokens | null {
  try {
    const record = secretStorage.getString(KEY);
    return record ? (parseJson(record) as AuthTokens) : null;
  } catch (error) {
    crashReporter.report('Failed to retrieve tokens', error);
    return null;
  }
}

function clearTokens(): void {
  try {
    secretStorage.remove(KEY);
  } catch (error) {
    crashReporter.report('Failed to clear tokens', error);
  }
}

const getAccessToken = () => getTokens()?.access_token || null;
const getIdToken = () => getTokens()?.id_token || null;
const getRefreshToken = () => getTokens()?.refresh_token || null;

async function requestTokens(refreshToken: string): Promise<Partial<AuthTokens> | null> {
  try {
    return await requestJson(`${settings.authUrl}/auth/token/refresh`, {
      method: 'POST',
      body: { refresh_token: refreshToken },
      timeout: LONGEST_REFRESH,
    });
  } catch (error) {
    if (!(error instanceof HttpError)) throw error;
    const isRefused =
      REFUSALS.includes(error.status) && isRefusal({ status: error.status, data: error.body });
    if (isRefused && getRefreshToken() === refreshToken) clearTokens();
    throw new Error(error.serverMessage ?? 'Failed to refresh token');
  }
}

/** The stored tokens, unless somebody else has signed in since the refused bearer was given out. */
function tokensBehind(refused: string | undefined): AuthTokens | null {
  const stored = getTokens();
  return stored && refused && personIn(stored.id_token) !== personIn(refused) ? null : stored;
}

async function renew(refused: string | undefined): Promise<RefreshReply> {
  try {
    // Another tab may have changed them while this one waited for its turn.
    const stored = tokensBehind(refused);
    if (!stored) throw new Error('Signed out before the refresh');
    const isRenewed = refused && refused !== stored.id_token && !isTokenExpired(stored.id_token);
    if (isRenewed) return stored;

    const reply = await requestTokens(stored.refresh_token);
    if (!reply?.id_token) throw new Error('Failed to refresh token');
    // Storing the reply now would sign a person in again who has left meanwhile.
    if (getRefreshToken() !== stored.refresh_token) throw new Error('Signed out during the refresh');
    storeTokens(reply);
    return { ...reply, id_token: reply.id_token };
  } catch (error) {
    console.error('Token refresh failed:', error);
    throw error;
  }
}

/** `refused` is the bearer that a service no longer accepts. Where it was renewed already nothing is sent. */
async function refreshToken(dispatch?: Dispatch, refused?: string): Promise<RefreshReply> {
  try {
    const stored = tokensBehind(refused);
    if (!stored) throw new Error('No refresh token available');
    if (running?.refreshToken !== stored.refresh_token) {
      const reply = inOneTab(KEY, () => renew(refused));
      const refresh = { refreshToken: stored.refresh_token, reply };
      running = refresh;
      const finish = () => {
        if (running === refresh) running = undefined;
      };
      reply.then(finish, finish);
    }
    const reply = await running.reply;
    dispatch?.(setCredentials({ token: reply.id_token }));
    return reply;
  } catch (error) {
    if (!tokensBehind(refused)) dispatch?.(expireCredentials());
    throw error;
  }
}

function isTokenExpired(token?: string | null): boolean {
  if (!token) return true;
  try {
    const { exp } = jwtPayload(token) as { exp: number };
    return Date.now() >= exp * 1000;
  } catch (error) {
    console.error('Error checking token expiration:', error);
    return true;
  }
}

export const tokenService = {
  storeTokens,
  getTokens,
  getAccessToken,
  getIdToken,
  getRefreshToken,
  clearTokens,
  refreshToken,
  isTokenExpired,
  needsRefresh: () => isTokenExpired(getAccessToken()),
};
