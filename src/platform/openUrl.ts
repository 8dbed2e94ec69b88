import { Linking } from 'react-native';

/** Rejects when nothing on the device can open the address. */
export function openUrl(url: string) {
  return Linking.openURL(url);
}
