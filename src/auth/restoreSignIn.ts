import type { useUpdateUser } from '@/api/main/hooks';
import { tokenService } from '@/api/tokenService';
import { asyncStorage } from '@/platform/asyncStorage';
import { storage } from '@/platform/storage';
import { logout, setCredentials } from '@/store/slices/auth';
import { store } from '@/store/store';
import { authUser } from './authUser';
import { getUser } from './session';
import { announceUser, type SignInTrigger } from './signInCompletion';

/**
 * Signs the last person in again from what this device keeps.
 * Resolves to false when nobody is signed in or the service no longer accepts the sign-in; rejects, with
 * the tokens kept, when it could not be asked.
 */
export async function restoreSignIn(
  signIn: SignInTrigger,
  updateUser: ReturnType<typeof useUpdateUser>,
): Promise<boolean> {
  const session = await getUser();
  if (!session) return signedOut();

  const { attributes, signInUserSession } = session;
  store.dispatch(setCredentials({ token: signInUserSession.idToken.jwtToken }));
  try {
    const reply = await signIn({ email: attributes.email, id: storage.getString('id_24') }).unwrap();
    const referral = await asyncStorage.getItem('ref_2024');
    announceUser(authUser(attributes, reply));
    if (referral) updateUser({ user_id: attributes.sub, referral });
    return true;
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
