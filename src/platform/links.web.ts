import { onDeviceEvent, playedByAddress } from './deviceEvents.web';

/** A page cannot be started by a link of the app's own scheme, so its address carries one: `?link=...`. */
export async function getLaunchUrl(): Promise<string | null> {
  return playedByAddress('link');
}

export function onUrl(callback: (url: string) => void): () => void {
  return onDeviceEvent('link', (url) => callback(String(url)));
}
