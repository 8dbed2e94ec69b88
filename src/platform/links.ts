import { Linking } from 'react-native';

/** The link that started the app, if one did. */
export function getLaunchUrl(): Promise<string | null> {
  return Linking.getInitialURL();
}

/** Calls back for every link that reaches the running app. The result stops it. */
export function onUrl(callback: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => callback(url));
  return () => subscription.remove();
}
