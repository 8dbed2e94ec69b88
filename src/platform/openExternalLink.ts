import { Linking } from 'react-native';

/** Rejects when nothing on the device can open the address. */
export function openExternalLink(url: string) {
  return Linking.openURL(url);
}
