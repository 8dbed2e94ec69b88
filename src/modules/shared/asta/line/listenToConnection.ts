import { setIsConnected } from '@/store/slices/auth';
import type { LineServices } from './LineServices';

/** The client reports "not connected" at each opening, before it has had time to connect. */
const TIME_TO_CONNECT_MS = 2000;

/** `onConnected` runs at each connection, also after a short interruption. */
export function listenToConnection(
  { client, league, store }: Pick<LineServices, 'client' | 'league' | 'store'>,
  onConnected: () => void,
): () => void {
  const tell = (connected: boolean | undefined) => store.dispatch(setIsConnected({ connected }));
  tell(undefined);
  const timer = setTimeout(() => {
    if (!store.getState().auth.connected) tell(false);
  }, TIME_TO_CONNECT_MS);
  const stop = client.onValue(
    '.info/connected',
    (snapshot) => {
      if (snapshot.val() === true) {
        tell(true);
        onConnected();
      } else if (store.getState().auth.connected) tell(false);
    },
    league.db,
  );
  return () => {
    clearTimeout(timer);
    stop();
    tell(undefined);
  };
}
