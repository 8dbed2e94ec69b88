/*
 * Gets an Apple identity from the system's own dialog where the settings have an Apple client, and
 * from the consent page otherwise. Both ways give the same shape of answer, and undefined when the
 * person backs out.
 */
import * as AppleAuthentication from 'expo-apple-authentication';
import { settings } from '@/settings';
import { askConsent, type ConsentAnswers } from './consentPage';

const { EMAIL, FULL_NAME } = AppleAuthentication.AppleAuthenticationScope;
const CANCELLED = 'ERR_REQUEST_CANCELED';

export const canAskApple = settings.hasAppleClient || settings.signInPages.apple !== '';

/** What Apple vouches for the person with; nothing when he changes his mind. */
export async function askApple(): Promise<ConsentAnswers['apple'] | undefined> {
  if (!settings.hasAppleClient) return askConsent('apple');
  try {
    const credential = await AppleAuthentication.signInAsync({ requestedScopes: [EMAIL, FULL_NAME] });
    const { authorizationCode, identityToken, user } = credential;
    // Either may be null in Apple's credential, while the answer promises strings.
    if (!authorizationCode || !identityToken) throw new Error('Apple gave no credential');
    return { code: authorizationCode, id_token: identityToken, user };
  } catch (error) {
    // Backing out is no failure; every other error goes on to the caller.
    if (error instanceof Error && 'code' in error && error.code === CANCELLED) return undefined;
    throw error;
  }
}
