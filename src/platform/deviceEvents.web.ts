import { settings } from '@/settings';

/** What a phone's system hands to an app and a browser has no word for. */
type DeviceEventType = 'link' | 'push';

const RECONNECT_MS = 2000;
const listeners = new Map<DeviceEventType, Set<(payload: unknown) => void>>();
let socket: WebSocket | undefined;

function connect() {
  socket = new WebSocket(settings.deviceEventsUrl);
  socket.onmessage = ({ data }) => {
    const { type, payload } = JSON.parse(data);
    for (const listener of listeners.get(type) ?? []) listener(payload);
  };
  // One that never opened has nobody at the other end.
  socket.onopen = () => {
    if (socket) socket.onclose = () => setTimeout(connect, RECONNECT_MS);
  };
}

/** The sandbox stands in for the phone's system. The result stops the listener. */
export function onDeviceEvent(type: DeviceEventType, listener: (payload: unknown) => void): () => void {
  if (!socket && settings.deviceEventsUrl) connect();
  const ofType = listeners.get(type) ?? new Set();
  listeners.set(type, ofType.add(listener));
  return () => ofType.delete(listener);
}
