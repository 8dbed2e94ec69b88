import { Linking } from 'react-native';
import { storage } from './storage';

let isAsked = false;

/** The link that started the app, if one did. A restart from within gives none, though the system tells it again. */
export async function getLaunchUrl(): Promise<string | null> {
  isAsked = true;
  const url = await Linking.getInitialURL();
  const followed = storage.getString('followed_link');
  storage.remove('followed_link');
  return url === followed ? null : url;
}

/** Just before a restart. Whoever taps the same link later means it again. */
export async function keepFollowedLink(): Promise<void> {
  const url = isAsked && (await Linking.getInitialURL());
  if (url) storage.set('followed_link', url);
}

/** Calls back for every link that reaches the running app. The result stops it. */
export function onUrl(callback: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => callback(url));
  return () => subscription.remove();
}
