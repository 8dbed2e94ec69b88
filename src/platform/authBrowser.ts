import * as WebBrowser from 'expo-web-browser';
import { Platform } from 'react-native';

/** Whether sign-in pages can open inside the app. */
export async function isAuthBrowserAvailable(): Promise<boolean> {
  if (Platform.OS !== 'android') return true;
  const { browserPackages } = await WebBrowser.getCustomTabsSupportingBrowsersAsync();
  return browserPackages.length > 0;
}

/** Opens a page that ends at the redirect; the address it ended with, or nothing when it was closed. */
export async function openAuthPage(url: string, redirectUrl: string): Promise<string | undefined> {
  const result = await WebBrowser.openAuthSessionAsync(url, redirectUrl, {
    showTitle: false,
    enableBarCollapsing: true,
    enableDefaultShareMenuItem: false,
    showInRecents: true,
    preferEphemeralSession: false,
  });
  return result.type === 'success' ? result.url : undefined;
}
