import { initUser, mixpanel_events, setUserProperties, trackEvent } from '@/analytics';
import type { useSignIn } from '@/api/main/hooks';
import type { AuthTokens } from '@/api/tokenService';
import { crashReporter } from '@/platform/crashReporter';
import { type AuthUser, setCredentials, setUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { authUser } from './authUser';
import { storeSession } from './session';
import { decodeToken } from './token';

export type SignInTrigger = ReturnType<typeof useSignIn>;

/** Puts a person in place, for the screens and for whoever counts and reports. */
export function announceUser(user: AuthUser) {
  store.dispatch(setUser({ user }));
  initUser(user.uid);
  setUserProperties(user);
  crashReporter.identify(user);
}

/** Turns fresh tokens into a signed-in app. The bearer is in place before the first wait. */
export async function handleSignIn(tokens: AuthTokens, signIn: SignInTrigger) {
  try {
    const payload = decodeToken(tokens.id_token);
    storeSession(tokens, payload);
    store.dispatch(setCredentials({ token: tokens.id_token }));
    const reply = await signIn({ email: payload.email }).unwrap();
    if (!stillSignedIn(payload.sub)) return;
    announceUser(authUser(payload, reply));
    trackEvent(mixpanel_events.signin_complete);
  } catch (error) {
    console.log('Error in handleSignIn:', error);
    handleSignInFailure(error instanceof Error ? error.message : String(error));
    throw error;
  }
}

/** A slow reply may arrive when the person has left or somebody else has signed in. */
function stillSignedIn(sub: string): boolean {
  const { token } = store.getState().auth;
  return !!token && decodeToken(token).sub === sub;
}

export function handleSignInFailure(err: string) {
  trackEvent(mixpanel_events.signin_error, { err });
  console.log('Sign in failure:', err);
}
