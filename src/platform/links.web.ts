import { onDeviceEvent, playedByAddress } from './deviceEvents.web';

/**
 * A page cannot be started by a link of the app's own scheme, so its address carries one: `?link=...`. It is taken
 * out, or each reload would follow it again.
 */
export async function getLaunchUrl(): Promise<string | null> {
  const link = playedByAddress('link');
  if (link) {
    const address = new URL(location.href);
    address.searchParams.delete('link');
    history.replaceState(history.state, '', address);
  }
  return link;
}

export function onUrl(callback: (url: string) => void): () => void {
  return onDeviceEvent('link', (url) => callback(String(url)));
}
