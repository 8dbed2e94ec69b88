import type { Dispatch } from '@reduxjs/toolkit';
import { crashReporter } from '@/platform/crashReporter';
import { HttpError, requestJson } from '@/platform/http';
import { parseJson } from '@/platform/json';
import { secretStorage } from '@/platform/storage';
import { settings } from '@/settings';
import { setCredentials } from '@/store/slices/auth';
import { jwtPayload } from './jwt';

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

/** The one refresh under way; whoever needs a new bearer for the same sign-in waits for it. */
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
    if (REFUSALS.includes(error.status) && getRefreshToken() === refreshToken) clearTokens();
    throw new Error(error.serverMessage ?? 'Failed to refresh token');
  }
}

async function renew(refreshToken: string): Promise<RefreshReply> {
  try {
    const reply = await requestTokens(refreshToken);
    if (!reply?.id_token) throw new Error('Failed to refresh token');
    // Storing the reply now would sign a person in again who has left meanwhile.
    if (getRefreshToken() !== refreshToken) throw new Error('Signed out during the refresh');
    storeTokens(reply);
    return { ...reply, id_token: reply.id_token };
  } catch (error) {
    console.error('Token refresh failed:', error);
    throw error;
  }
}

async function refreshToken(dispatch?: Dispatch): Promise<RefreshReply> {
  const stored = getRefreshToken();
  if (!stored) throw new Error('No refresh token available');
  if (running?.refreshToken !== stored) {
    const refresh = { refreshToken: stored, reply: renew(stored) };
    running = refresh;
    const finish = () => {
      if (running === refresh) running = undefined;
    };
    refresh.reply.then(finish, finish);
  }
  const reply = await running.reply;
  dispatch?.(setCredentials({ token: reply.id_token }));
  return reply;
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
