import { useEffect } from 'react';
import { useSignIn } from '@/api/main/hooks';
import type { AuthTokens } from '@/api/tokenService';
import { authEventService } from './authEvents';
import { getAuthPhase, updateAuthState } from './authPhase';
import { handleSignIn, handleSignInFailure } from './signInCompletion';

/** While its screen is there, every e-mail sign-in is completed, whichever page asked for it. */
export function useSignInCompletion() {
  const signIn = useSignIn();
  useEffect(() => {
    const complete = (tokens: AuthTokens) =>
      handleSignIn(tokens, signIn).catch((error) => {
        console.log('Sign in error:', error);
        // The tokens are good and the app is already open, without its user: the start finds him or says why not.
        if (getAuthPhase() === 'loggedIn') updateAuthState('ready');
      });
    authEventService.subscribe('signIn', complete);
    authEventService.subscribe('signIn_failure', handleSignInFailure);
    return () => {
      authEventService.unsubscribe('signIn', complete);
      authEventService.unsubscribe('signIn_failure', handleSignInFailure);
    };
  }, [signIn]);
}
