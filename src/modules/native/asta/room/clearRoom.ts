import { followOpenStrategy } from '@/store/selectStrategy';
import {
  setActivePlayerId,
  setAsta,
  setAstaPMAInfo,
  setAuctionState,
  setIsSpectator,
  setLetterToStart,
  setRoleFilter,
  setSelectedTeam,
  setTeamPurchasesInfo,
} from '@/store/slices/asta';
import { setAssignment, setAuction, setOnlineUsers, setSoundBoardAudioPlayed } from '@/store/slices/auction';
import { setPurchases } from '@/store/slices/purchases';
import { store } from '@/store/store';

/** The next room starts with nothing of this one, also not the choices that its draws were limited by. */
export function clearRoom() {
  const empty = [
    setPurchases(null),
    setAuction(null),
    setAssignment(null),
    setOnlineUsers([]),
    setSoundBoardAudioPlayed(null),
    setAsta(null),
    setIsSpectator(null),
    setAuctionState({ auctionState: null }),
    setActivePlayerId(null),
    setTeamPurchasesInfo(null),
    setAstaPMAInfo({}),
    setSelectedTeam(null),
    setRoleFilter({ roleFilter: null }),
    setLetterToStart('A'),
  ];
  for (const action of empty) store.dispatch(action);
  followOpenStrategy();
}
