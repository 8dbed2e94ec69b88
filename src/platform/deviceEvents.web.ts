import { settings } from '@/settings';

/** What a phone's system hands to an app and a browser has no word for. */
type DeviceEventType = 'link' | 'push';

const RECONNECT_MS = 2000;
const listeners = new Map<DeviceEventType, Set<(payload: unknown) => void>>();
let socket: WebSocket | undefined;
/** An address where nobody ever answered is not asked again. */
let answered = false;

function connect(path: string) {
  socket = new WebSocket(new URL(path, window.location.origin.replace(/^http/, 'ws')));
  socket.onmessage = ({ data }) => {
    const { type, payload } = JSON.parse(data);
    for (const listener of listeners.get(type) ?? []) listener(payload);
  };
  socket.onopen = () => {
    answered = true;
  };
  socket.onclose = () => answered && setTimeout(connect, RECONNECT_MS, path);
}

/** The sandbox stands in for the phone's system. The result stops the listener. */
export function onDeviceEvent(type: DeviceEventType, listener: (payload: unknown) => void): () => void {
  if (!socket && settings.deviceEventsUrl) connect(settings.deviceEventsUrl);
  const ofType = listeners.get(type) ?? new Set();
  listeners.set(type, ofType.add(listener));
  return () => ofType.delete(listener);
}

/** What the page's address says that the phone's system does; null without the sandbox. */
export function playedByAddress(name: 'link' | 'notification' | 'permission' | 'update'): string | null {
  return settings.deviceEventsUrl ? new URLSearchParams(window.location.search).get(name) : null;
}
