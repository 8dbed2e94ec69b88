import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { createRealtimeClient } from '@/api/realtime';
import type { AuctionLeague } from '@/store/records/auctions';
import { astaReducer, setAsta } from '@/store/slices/asta';
import { auctionReducer } from '@/store/slices/auction';
import { authReducer, setUser } from '@/store/slices/auth';
import { persistedReducer } from '@/store/slices/persisted';
import { playerReducer } from '@/store/slices/player';
import { purchasesReducer } from '@/store/slices/purchases';
import { strategyReducer } from '@/store/slices/strategy';

const reducer = combineReducers({
  asta: astaReducer,
  auction: auctionReducer,
  auth: authReducer,
  persisted: persistedReducer,
  player: playerReducer,
  purchases: purchasesReducer,
  strategy: strategyReducer,
});

interface PhoneOptions {
  /** Also names the phone's connections at the server. */
  name: string;
  uid: string;
  league: AuctionLeague;
  /** The realtime server's address. */
  server: string;
}

/** One of several phones in this process: a store and a realtime client of its own, with the person signed in. */
export function openPhone({ name, uid, league, server }: PhoneOptions) {
  const store = configureStore({
    reducer,
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
  store.dispatch(
    setUser({ user: { uid, email: '', role: 'user', image: null, username: name, creator_id: null } }),
  );
  store.dispatch(setAsta(league));
  return { name, uid, store, client: createRealtimeClient({ name, server }) };
}

export type Phone = ReturnType<typeof openPhone>;
