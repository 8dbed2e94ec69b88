import { combineReducers, configureStore } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import appConfig from '@/config';
import { readAuction } from '@/modules/shared/asta/records/readAuction';
import type { Room } from '@/modules/shared/asta/room/Room';
import { getTeamPurchasesInfo } from '@/modules/shared/asta/rosters/getTeamPurchasesInfo';
import { sampleLeague, samplePlayers } from '@/modules/shared/asta/testing/sampleLeague';
import type { Assignment, Auction, Fantaleague, Purchase, RoomState } from '@/store/records/auctions';
import {
  astaReducer,
  setActivePlayerId,
  setAsta,
  setAuctionState,
  setTeamPurchasesInfo,
} from '@/store/slices/asta';
import { auctionReducer, setAssignment, setAuction } from '@/store/slices/auction';
import { authReducer, setIsConnected, setUser } from '@/store/slices/auth';
import { persistedReducer } from '@/store/slices/persisted';
import { playerReducer, setAllPlayers } from '@/store/slices/player';
import { purchasesReducer, setPurchases } from '@/store/slices/purchases';
import { strategyReducer } from '@/store/slices/strategy';
import { RoomContext } from '../../RoomContext';

export interface Scene {
  /** "irma" runs the league and plays, "duilio" and "nives" play. */
  uid?: string;
  state: RoomState | null;
  league?: Partial<Fantaleague>;
  auction?: Partial<Auction>;
  assignment?: Assignment | null;
  /** Chosen, not in play yet. */
  chosen?: string;
  purchases?: Purchase[];
  connected?: boolean;
}

const reducer = combineReducers({
  asta: astaReducer,
  auction: auctionReducer,
  purchases: purchasesReducer,
  persisted: persistedReducer,
  auth: authReducer,
  player: playerReducer,
  strategy: strategyReducer,
});

/** The part of the store that the room's controls read, for one phone in the sample league. */
export function sampleStore(scene: Scene) {
  const { uid = 'duilio', state, auction, assignment = null, purchases = [], connected = true } = scene;
  const league = sampleLeague({ auction_running: true, ...scene.league });
  const store = configureStore({
    reducer,
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
  const summaries = getTeamPurchasesInfo({ purchases, players: samplePlayers, league, otherPlayers: {} });
  const changes = [
    setUser({ user: { uid, email: '', role: 'user', image: null, username: uid, creator_id: null } }),
    setAllPlayers({ [appConfig.currentSeason]: Object.values(samplePlayers) }),
    setAsta(league),
    setPurchases(purchases),
    setTeamPurchasesInfo(summaries),
    setAuction(readAuction({ next_turn: 'lampare', ...auction })),
    setAssignment(assignment),
    setActivePlayerId(auction?.player_id ?? assignment?.player_id ?? scene.chosen ?? null),
    setAuctionState({ auctionState: state }),
    setIsConnected({ connected }),
  ];
  for (const change of changes) store.dispatch(change);
  return store;
}

interface SampleRoomProps {
  store: ReturnType<typeof sampleStore>;
  room: Partial<Room>;
  children: ReactNode;
}

export const SampleRoom = ({ store, room, children }: SampleRoomProps) => (
  <Provider store={store}>
    <RoomContext value={room as Room}>{children}</RoomContext>
  </Provider>
);
