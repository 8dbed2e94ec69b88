import type { DataSnapshot } from '@/api/realtime';
import { setPurchases } from '@/store/slices/purchases';
import { readPurchases } from '../records/readPurchases';
import type { LineServices } from './LineServices';

/** In ms: an import brings its purchases faster than a room can draw them one by one. */
const LEAST_DISTANCE = 50;

export function listenPurchases(
  { client, league, store }: Pick<LineServices, 'client' | 'league' | 'store'>,
  onRefused: () => void,
): () => void {
  let pause: ReturnType<typeof setTimeout> | undefined;
  let next: DataSnapshot | undefined;

  /** A single sale shows at once; whatever follows too closely comes in one go. */
  function show(snapshot: DataSnapshot): void {
    if (pause) {
      next = snapshot;
      return;
    }
    store.dispatch(setPurchases(readPurchases(snapshot.val())));
    pause = setTimeout(() => {
      const waiting = next;
      pause = next = undefined;
      if (waiting) show(waiting);
    }, LEAST_DISTANCE);
  }

  const stop = client.onValue(`purchases/${league.fantaleague_id}`, show, league.db, undefined, onRefused);
  return () => {
    clearTimeout(pause);
    stop();
  };
}
