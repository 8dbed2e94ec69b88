import { combineReducers, configureStore, createAction, type UnknownAction } from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';
import { type PersistedState, type Persistor, persistReducer, persistStore } from 'redux-persist';
import { api, apiGame, apiLambda } from '@/api/clients';
import { setClockLead } from '@/platform/clock';
import { crashReporter } from '@/platform/crashReporter';
import { onSavedElsewhere } from '@/platform/savedElsewhere';
import { listenToFocus } from './focus';
import { readRecord, readSavedSlices, SAVED_UNDER, savedNames, savedStorage } from './savedSlices';
import { appGeneralReducer, setShowSnackbar } from './slices/appGeneral';
import { astaReducer } from './slices/asta';
import { auctionReducer } from './slices/auction';
import { authReducer } from './slices/auth';
import { fantaleaguesReducer } from './slices/fantaleagues';
import { liveReducer } from './slices/live';
import { matchesReducer } from './slices/matches';
import { newsReducer } from './slices/news';
import { persistedReducer } from './slices/persisted';
import { playerReducer } from './slices/player';
import { purchasesReducer } from './slices/purchases';
import { seasonReducer } from './slices/season';
import { simulazioneReducer } from './slices/simulazione';
import { socketReducer } from './slices/socket';
import { strategyReducer } from './slices/strategy';
import { styleReducer } from './slices/style';

// Dialog requests carry views, whose references must stay writable, and lists of players, which take long to walk.
setAutoFreeze(false);

const slices = combineReducers({
  [api.reducerPath]: api.reducer,
  [apiLambda.reducerPath]: apiLambda.reducer,
  [apiGame.reducerPath]: apiGame.reducer,
  auth: authReducer,
  style: styleReducer,
  simulazione: simulazioneReducer,
  asta: astaReducer,
  auction: auctionReducer,
  purchases: purchasesReducer,
  fantaleagues: fantaleaguesReducer,
  persisted: persistedReducer,
  live: liveReducer,
  appGeneral: appGeneralReducer,
  season: seasonReducer,
  strategy: strategyReducer,
  player: playerReducer,
  matches: matchesReducer,
  news: newsReducer,
  socket: socketReducer,
});

export type RootState = ReturnType<typeof slices>;

/** Brings back to their beginning the slices that are about one person alone. */
export const clearPersonalSlices = createAction('store/clearPersonalSlices');

const takeOver = createAction<Partial<RootState>>('store/takeOver');

function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (state && takeOver.match(action)) return { ...state, ...action.payload };
  if (!state || !clearPersonalSlices.match(action)) return slices(state, action);
  const { strategy, simulazione, season, news, matches, ...others } = state;
  return slices(others, action);
}

let isToldNotSaved = false;

/** Once: every further change would fail in the same way. */
function tellNotSaved(error: Error) {
  crashReporter.report('The changes could not be saved', error);
  if (isToldNotSaved) return;
  isToldNotSaved = true;
  store.dispatch(setShowSnackbar({ message: 'storage_full_text', failed: true }));
}

export const store = configureStore({
  reducer: persistReducer<RootState>(
    {
      key: SAVED_UNDER,
      keyPrefix: '',
      storage: savedStorage,
      whitelist: savedNames,
      // The reading has its own.
      timeout: 0,
      getStoredState: async () => (await readSavedSlices()) as PersistedState,
      writeFailHandler: tellNotSaved,
    },
    rootReducer,
  ),
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({ serializableCheck: false, immutableCheck: false }).concat(
      api.middleware,
      apiLambda.middleware,
      apiGame.middleware,
    ),
});

export type AppDispatch = typeof store.dispatch;

listenToFocus(store.dispatch);

// Whoever has measured it, in an auction's room or at the start: every wait for a date goes by it.
store.subscribe(() => setClockLead(store.getState().persisted.offset ?? 0));

/** What this tab saves next would else undo it. Which strategy is open is each tab's own business. */
onSavedElsewhere(SAVED_UNDER, (text) => {
  const { simulazione, persisted } = store.getState();
  const present = { simulazione, persisted };
  const { strategy, ...saved } = readRecord(text);
  const isNew = ([name, slice]: [string, object]) =>
    JSON.stringify(slice) !== JSON.stringify(present[name as keyof typeof present]);
  const changed = Object.entries(saved).filter(isNew);
  if (changed.length > 0) store.dispatch(takeOver(Object.fromEntries(changed)));
});

let persistor: Persistor | undefined;

/** Restores the saved slices, once, and saves their changes from then on. */
export function startPersistence(): Persistor {
  persistor ??= persistStore(store);
  return persistor;
}
