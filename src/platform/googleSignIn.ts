import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { settings } from '@/settings';
import { askConsent } from './consentPage';
import { device } from './device';

const { web: webClientId, ios: iosClientId } = settings.googleClientId;
const hasClient = webClientId !== '' && (device.platform === 'android' || iosClientId !== '');

export const canAskGoogle = hasClient || settings.signInPages.google !== '';

/** The access token of the Google account that the person picks; nothing when he picks none. */
export async function askGoogle(): Promise<string | undefined> {
  if (!hasClient) return (await askConsent('google'))?.access_token;

  GoogleSignin.configure({ webClientId, iosClientId, offlineAccess: true });
  // Otherwise Android takes the last account without asking.
  if (device.platform === 'android') await GoogleSignin.signOut();
  await GoogleSignin.hasPlayServices();
  const { type } = await GoogleSignin.signIn();
  if (type === 'cancelled') return undefined;
  return (await GoogleSignin.getTokens()).accessToken;
}
