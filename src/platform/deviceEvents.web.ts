import { settings } from '@/settings';

/** What a phone's system hands to an app and a browser has no word for. */
type DeviceEventType = 'link' | 'push';

const RECONNECT_MS = 2000;
const listeners = new Map<DeviceEventType, Set<(payload: unknown) => void>>();
let socket: WebSocket | undefined;
/** An address where nobody ever answered is not asked again. */
let answered = false;

function connect() {
  socket = new WebSocket(settings.deviceEventsUrl);
  socket.onmessage = ({ data }) => {
    const { type, payload } = JSON.parse(data);
    for (const listener of listeners.get(type) ?? []) listener(payload);
  };
  socket.onopen = () => {
    answered = true;
  };
  socket.onclose = () => answered && setTimeout(connect, RECONNECT_MS);
}

/** The sandbox stands in for the phone's system. The result stops the listener. */
export function onDeviceEvent(type: DeviceEventType, listener: (payload: unknown) => void): () => void {
  if (!socket && settings.deviceEventsUrl) connect();
  const ofType = listeners.get(type) ?? new Set();
  listeners.set(type, ofType.add(listener));
  return () => ofType.delete(listener);
}
