import { mixpanel_events, trackEvent } from '@/analytics';
import { type AuthTokens, tokenService } from '@/api/tokenService';
import { translation } from '@/i18n';
import { askApple } from '@/platform/appleSignIn';
import { askGoogle } from '@/platform/googleSignIn';
import { HttpError, postJson, sendRequest } from '@/platform/http';
import { settings } from '@/settings';
import { authEventService } from './authEvents';
import { EMAIL_TAKEN, WRONG_CREDENTIALS } from './messages';
import { clearSession } from './session';
import { decodeToken } from './token';

/** Nobody waits longer than this to be signed out because a server does not answer. */
const LOGOUT_TIMEOUT_MS = 5000;

/** What a login is refused with whose address or password is wrong. */
const NO_ACCOUNT = [401, 404];

/** The client of the authentication API. Every operation rejects with a message that can be shown. */
export const authService = {
  signInWithGoogle,
  signInWithApple,
  registerWithEmail,
  loginWithEmail,
  forgotPassword,
  logout,
};

function post<Reply>(path: string, body: Record<string, string>) {
  return postJson<Reply>(`${settings.authUrl}${path}`, body);
}

/** For what is only to be done: the reply's status says whether it was. */
function tell(path: string, body: Record<string, string>, timeout?: number) {
  return sendRequest(`${settings.authUrl}${path}`, { method: 'POST', body, timeout });
}

/** What the API refuses with, or that it could not be reached: a hotel's network answers with a page of its own. */
function refusal(error: unknown, fallback: string, byStatus: Record<number, string> = {}): Error {
  if (!(error instanceof HttpError)) return new Error(translation.t('start_failed_text'));
  return new Error(byStatus[error.status] ?? error.serverMessage ?? fallback);
}

/** Whoever listens completes the sign-in; by the time this returns the bearer is in place. */
function announceTokens(tokens: AuthTokens): AuthTokens {
  decodeToken(tokens.id_token);
  // Such a sign-in would end with its first bearer.
  if (!tokens.access_token || !tokens.refresh_token) throw new Error('A token is missing');
  authEventService.emit('signIn', tokens);
  return tokens;
}

async function exchange(provider: 'google' | 'apple', credential: Record<string, string>) {
  try {
    return announceTokens(await post<AuthTokens>(`/auth/web/${provider}/callback`, credential));
  } catch (error) {
    if (!(error instanceof HttpError)) throw error;
    throw new Error(`Failed to exchange token with backend: ${error.body}`);
  }
}

/** Resolves to nothing when the person picks no account. */
async function signInWithGoogle(): Promise<AuthTokens | undefined> {
  try {
    const access_token = await askGoogle();
    return access_token ? await exchange('google', { access_token }) : undefined;
  } catch (error) {
    console.log('Google Sign In Error:', error);
    throw error;
  }
}

/** Resolves to nothing when the person changes his mind. */
async function signInWithApple(): Promise<AuthTokens | undefined> {
  try {
    const credential = await askApple();
    return credential && (await exchange('apple', { ...credential, state: 'test' }));
  } catch (error) {
    console.log('Apple Sign In Error:', error);
    throw error;
  }
}

async function enterWithEmail(email: string, password: string): Promise<AuthTokens> {
  return announceTokens(await post<AuthTokens>('/auth/email/login', { email: email.trim(), password }));
}

/** Whoever has made his account already may still have to confirm his address. */
const saysMore = (reason: unknown) =>
  reason instanceof HttpError && reason.status < 500 && !NO_ACCOUNT.includes(reason.status);

async function registerWithEmail(email: string, password: string): Promise<AuthTokens> {
  if (!email || !password) throw new Error('Email and password are required');
  try {
    await tell('/auth/email/register', { email: email.trim(), password });
  } catch (error) {
    console.log('Registration error:', error);
    const shown = refusal(error, 'Registration failed', { 409: EMAIL_TAKEN });
    // The account may be his all the same, made now or a moment ago: then the reply was lost.
    return enterWithEmail(email, password).catch((reason) => {
      throw saysMore(reason) ? refusal(reason, shown.message) : shown;
    });
  }
  console.log('Registration successful, automatically logging in...');
  return loginWithEmail(email, password);
}

async function loginWithEmail(email: string, password: string): Promise<AuthTokens> {
  if (!email || !password) throw new Error('Email and password are required');
  try {
    return await enterWithEmail(email, password);
  } catch (error) {
    console.log('Login error:', error);
    const shown = refusal(error, 'Login failed', { 401: WRONG_CREDENTIALS, 404: WRONG_CREDENTIALS });
    if (error instanceof HttpError) authEventService.emit('signIn_failure', shown.message);
    throw shown;
  }
}

async function forgotPassword(email: string): Promise<unknown> {
  if (!email) throw new Error('Email is required');
  try {
    return await post('/auth/email/forgot-password', { email: email.trim() });
  } catch (error) {
    console.log('Forgot password error:', error);
    throw refusal(error, 'Failed to send reset password email');
  }
}

/** The tokens are gone from this device afterwards, also when the API could not be told. */
async function logout(): Promise<void> {
  try {
    const refreshToken = tokenService.getRefreshToken();
    if (!refreshToken) throw new Error('No refresh token available');
    await tell('/auth/logout', { refresh_token: refreshToken }, LOGOUT_TIMEOUT_MS);
    trackEvent(mixpanel_events.signout_complete);
  } catch (error) {
    console.log('Logout error:', error);
    throw error instanceof HttpError ? refusal(error, 'Failed to logout') : error;
  } finally {
    clearSession();
    authEventService.emit('signOut');
  }
}
