import { initUser, mixpanel_events, setUserProperties, trackEvent } from '@/analytics';
import { generalApi } from '@/api/main/generalApi';
import { mainTags } from '@/api/tags';
import type { AuthTokens } from '@/api/tokenService';
import { asyncStorage } from '@/platform/asyncStorage';
import { crashReporter } from '@/platform/crashReporter';
import { type AuthUser, setCredentials, setUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { authUser } from './authUser';
import { initializeUser } from './firstSignIn';
import { forgetPerson } from './forgetPerson';
import { messageOf } from './messages';
import { selectLatestStrategy } from './selectLatestStrategy';
import { isSignedIn, lastPerson, legacyId, storeSession } from './session';
import { decodeToken, type IdTokenPayload } from './token';

/** Turns fresh tokens into a signed-in app. The bearer is in place before the first wait. */
export async function handleSignIn(tokens: AuthTokens) {
  try {
    const person = decodeToken(tokens.id_token);
    // Some of what a person has made is on this device alone: it stays when he only signs in again.
    if (person.sub !== lastPerson()) forgetPerson();
    storeSession(tokens, person);
    store.dispatch(setCredentials({ token: tokens.id_token }));
    // What is cached was read, or refused, before he was here.
    store.dispatch(generalApi.util.invalidateTags([...mainTags]));
    if (await loadUser(person)) trackEvent(mixpanel_events.signin_complete);
  } catch (error) {
    crashReporter.report('The sign-in could not be finished', error);
    handleSignInFailure(messageOf(error));
    throw error;
  }
}

export function handleSignInFailure(err: string) {
  trackEvent(mixpanel_events.signin_error, { err });
  console.log('Sign in failure:', err);
}

/**
 * Asks the main API who has signed in and puts the person in place, a newcomer with a strategy and a league.
 * False, and nothing changed, when the person has left meanwhile.
 */
export async function loadUser(person: IdTokenPayload): Promise<boolean> {
  const { signIn } = generalApi.endpoints;
  const request = signIn.initiate({ email: person.email, id: legacyId() });
  const reply = await store.dispatch(request).unwrap();
  if (reply.created && isSignedIn(person.sub)) {
    await initializeUser(person.sub).catch((error) =>
      crashReporter.report('A newcomer lacks his strategy or league', error),
    );
  }
  if (!isSignedIn(person.sub)) return false;
  announceUser(authUser(person, reply));
  sendReferral(person.sub);
  selectLatestStrategy(person.sub).catch((error) => console.log('No strategy to open:', error));
  return true;
}

/** For the screens, and for whoever counts and reports. */
function announceUser(user: AuthUser) {
  store.dispatch(setUser({ user }));
  initUser(user.uid);
  setUserProperties(user);
  crashReporter.identify(user);
}

/** The code of whoever brought the person to the app, if somebody did. */
async function sendReferral(user_id: string) {
  const referral = await asyncStorage.getItem('ref_2024');
  if (!referral || !isSignedIn(user_id)) return;
  store.dispatch(generalApi.endpoints.updateUser.initiate({ user_id, referral }));
}
