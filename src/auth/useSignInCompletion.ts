import { useEffect } from 'react';
import type { AuthTokens } from '@/api/tokenService';
import { authEventService } from './authEvents';
import { getAuthPhase, updateAuthState } from './authPhase';
import { isSignedIn } from './session';
import { handleSignIn, handleSignInFailure } from './signInCompletion';
import { decodeToken } from './token';

export async function completeSignIn(tokens: AuthTokens) {
  try {
    const completion = handleSignIn(tokens);
    // The bearer is in place: the app opens while the services still tell who this is.
    updateAuthState('loggedIn');
    await completion;
  } catch (error) {
    console.log('Sign in error:', error);
    // The tokens are good and the app is already open, without its user: the start finds him or says why not.
    if (getAuthPhase() === 'loggedIn' && isSignedIn(decodeToken(tokens.id_token).sub))
      updateAuthState('ready');
  }
}

/**
 * While its screen is there, every sign-in is completed and opens the app, whichever page asked for it.
 * One whose answer comes after the person has left the pages is dropped.
 */
export function useSignInCompletion() {
  useEffect(() => {
    authEventService.subscribe('signIn', completeSignIn);
    authEventService.subscribe('signIn_failure', handleSignInFailure);
    return () => {
      authEventService.unsubscribe('signIn', completeSignIn);
      authEventService.unsubscribe('signIn_failure', handleSignInFailure);
    };
  }, []);
}
