import { useEffect } from 'react';
import { useSignIn } from '@/api/main/hooks';
import type { AuthTokens } from '@/api/tokenService';
import { authEventService } from './authEvents';
import { handleSignIn, handleSignInFailure } from './signInCompletion';

/** While its screen is there, every e-mail sign-in is completed, whichever page asked for it. */
export function useSignInCompletion() {
  const signIn = useSignIn();
  useEffect(() => {
    const complete = (tokens: AuthTokens) =>
      handleSignIn(tokens, signIn).catch((error) => console.log('Sign in error:', error));
    authEventService.subscribe('signIn', complete);
    authEventService.subscribe('signIn_failure', handleSignInFailure);
    return () => {
      authEventService.unsubscribe('signIn', complete);
      authEventService.unsubscribe('signIn_failure', handleSignInFailure);
    };
  }, [signIn]);
}
