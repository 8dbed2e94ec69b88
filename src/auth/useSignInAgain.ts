import { useEffect } from 'react';
import type { AuthTokens } from '@/api/tokenService';
import { selectCurrentUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { authEventService } from './authEvents';
import { lastPerson } from './session';
import { handleSignIn } from './signInCompletion';
import { signOut } from './signOut';
import { decodeToken } from './token';
import { completeSignIn } from './useSignInCompletion';

/** Whoever was here goes on where he is. Somebody else finds nothing of him. */
async function comeBack(tokens: AuthTokens) {
  const person = selectCurrentUser(store.getState())?.uid ?? lastPerson();
  if (decodeToken(tokens.id_token).sub === person) {
    await handleSignIn(tokens).catch((error) => console.log('Sign in error:', error));
    return;
  }
  await signOut();
  await completeSignIn(tokens);
}

/** While its page is there, a sign-in takes the place of the one that has run out. */
export function useSignInAgain() {
  useEffect(() => {
    authEventService.subscribe('signIn', comeBack);
    return () => authEventService.unsubscribe('signIn', comeBack);
  }, []);
}
