import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { settings } from '@/settings';
import { askConsent } from './consentPage';
import { device } from './device';

/** The access token of the Google account that the person picks; nothing when he picks none. */
export async function askGoogle(): Promise<string | undefined> {
  if (settings.consentUrl) return (await askConsent('google'))?.access_token;

  GoogleSignin.configure({ webClientId: settings.googleClientId[device.platform], offlineAccess: true });
  // Otherwise Android takes the last account without asking.
  if (device.platform === 'android') await GoogleSignin.signOut();
  await GoogleSignin.hasPlayServices();
  const { type } = await GoogleSignin.signIn();
  if (type === 'cancelled') return undefined;
  return (await GoogleSignin.getTokens()).accessToken;
}
