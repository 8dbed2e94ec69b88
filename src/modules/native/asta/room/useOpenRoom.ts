import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { generalApi } from '@/api/main/generalApi';
import { translation } from '@/i18n';
import { readLeague } from '@/modules/shared/asta/records/readLeague';
import { openRoom } from '@/modules/shared/asta/room/openRoom';
import type { Room } from '@/modules/shared/asta/room/Room';
import type { Fantaleague } from '@/store/records/auctions';
import { store } from '@/store/store';
import { clearRoom } from './clearRoom';
import { keepSummaries } from './keepSummaries';
import { openLeagueReader, readLeaguesAgain } from './openLeagueReader';
import { say } from './say';

const { addPurchase, setAstaLive } = generalApi.endpoints;
const untracked = { track: false };

/** Opens the league's room when it is mounted, and closes it when it goes. */
export function useOpenRoom(record: Fantaleague): Room | null {
  const { goBack } = useNavigation();
  const [room, setRoom] = useState<Room | null>(null);

  const open = useEffectEvent(() => {
    const league = readLeague(record);
    const reader = openLeagueReader(league.fantaleague_id, () => {
      say(translation.t('auction_gone_text'));
      readLeaguesAgain();
      goBack();
    });
    const endSummaries = keepSummaries();
    const opened = openRoom(league, {
      store,
      say,
      reloadLeague: reader.reload,
      savePurchase: (purchase) => store.dispatch(addPurchase.initiate(purchase, untracked)).unwrap(),
      setLive: (live) => store.dispatch(setAstaLive.initiate(live, untracked)).unwrap(),
    });
    setRoom(opened);
    return () => {
      opened.close();
      endSummaries();
      reader.close();
      clearRoom();
    };
  });
  useEffect(() => open(), []);
  return room;
}
