import { tokenService } from '@/api/tokenService';
import { logout, setCredentials } from '@/store/slices/auth';
import { store } from '@/store/store';
import { getUser } from './session';
import { loadUser } from './signInCompletion';

/**
 * Signs the last person in again from what this device keeps.
 * Resolves to false when nobody is signed in or the service no longer accepts the sign-in; rejects, with
 * the tokens kept, when it could not be asked.
 */
export async function restoreSignIn(): Promise<boolean> {
  const session = await getUser();
  if (!session) return signedOut();

  const { attributes, signInUserSession } = session;
  store.dispatch(setCredentials({ token: signInUserSession.idToken.jwtToken }));
  try {
    return await loadUser(attributes);
  } catch (error) {
    // A refused refresh deletes the tokens; whatever else went wrong may go right the next time.
    if (!tokenService.getTokens()) return signedOut();
    throw error;
  }
}

function signedOut() {
  console.log('not signed');
  store.dispatch(logout());
  return false;
}
