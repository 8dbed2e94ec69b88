import type { RoomServices } from './Room';
import { isLiveTime } from './rules/isLiveTime';

/** In ms, between two requests. */
const pause = 5000;

/** Looks after each sale whether the league has become a live auction, and says so once. */
export function openLiveSwitch({ store, setLive }: Pick<RoomServices, 'store' | 'setLive'>): () => void {
  let askedAt = Number.NEGATIVE_INFINITY;
  let isDone = false;
  return () => {
    const { asta, auction } = store.getState();
    const league = asta.asta;
    if (isDone || !league || Date.now() - askedAt < pause || !isLiveTime(league, auction.onlineUsers)) return;
    askedAt = Date.now();
    isDone = true;
    setLive({ fantaleague_id: league.fantaleague_id, is_live: true }).catch((error: unknown) => {
      console.log("Errore nell'attivazione della modalità live:", error);
      isDone = false;
    });
  };
}
