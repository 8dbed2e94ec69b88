import { useEffect } from 'react';
import type { AuthTokens } from '@/api/tokenService';
import { authEventService } from './authEvents';
import { getAuthPhase, updateAuthState } from './authPhase';
import { isSignedIn } from './session';
import { handleSignIn, handleSignInFailure } from './signInCompletion';
import { decodeToken } from './token';

async function completeSignIn(tokens: AuthTokens) {
  try {
    await handleSignIn(tokens);
  } catch (error) {
    console.log('Sign in error:', error);
    // The tokens are good and the app is already open, without its user: the start finds him or says why not.
    if (getAuthPhase() === 'loggedIn' && isSignedIn(decodeToken(tokens.id_token).sub))
      updateAuthState('ready');
  }
}

/** While its screen is there, every sign-in is completed, whichever page asked for it. */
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
