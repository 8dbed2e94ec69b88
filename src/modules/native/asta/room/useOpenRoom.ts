import { useEffect, useEffectEvent, useState } from 'react';
import { generalApi } from '@/api/main/generalApi';
import { readLeague } from '@/modules/shared/asta/records/readLeague';
import { openRoom } from '@/modules/shared/asta/room/openRoom';
import type { Room } from '@/modules/shared/asta/room/Room';
import type { Fantaleague } from '@/store/records/auctions';
import { store } from '@/store/store';
import { clearRoom } from './clearRoom';
import { keepSummaries } from './keepSummaries';
import { openLeagueReader } from './openLeagueReader';
import { say } from './say';

const { addPurchase, setAstaLive } = generalApi.endpoints;
const untracked = { track: false };

/** Opens the league's room when it is mounted, and closes it when it goes. */
export function useOpenRoom(record: Fantaleague): Room | null {
  const [room, setRoom] = useState<Room | null>(null);

  const open = useEffectEvent(() => {
    const league = readLeague(record);
    const reader = openLeagueReader(league.fantaleague_id);
    const endSummaries = keepSummaries();
    const opened = openRoom(league, {
      store,
      say,
      reloadLeague: reader.reload,
      savePurchase: (purchase) => store.dispatch(addPurchase.initiate(purchase, untracked)).unwrap(),
      setLive: (live) => store.dispatch(setAstaLive.initiate(live, untracked)).unwrap(),
    });
    // No notice tells of what was changed between the reading of the record and this.
    const endWait = onceListening(reader.reload);
    setRoom(opened);
    return () => {
      opened.close();
      endWait();
      endSummaries();
      reader.close();
      clearRoom();
    };
  });
  useEffect(() => open(), []);
  return room;
}

/** The result ends the wait. */
function onceListening(act: () => void): () => void {
  const stop = store.subscribe(() => {
    if (!store.getState().auction.auction) return;
    stop();
    act();
  });
  return stop;
}
