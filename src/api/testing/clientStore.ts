import { configureStore } from '@reduxjs/toolkit';
import { authReducer, setCredentials } from '@/store/slices/auth';
import { api, apiGame, apiLambda } from '../clients';

/** As much of the app's store as the clients need. */
export function clientStore(bearer?: string) {
  const store = configureStore({
    reducer: {
      auth: authReducer,
      [api.reducerPath]: api.reducer,
      [apiGame.reducerPath]: apiGame.reducer,
      [apiLambda.reducerPath]: apiLambda.reducer,
    },
    middleware: (defaults) => defaults().concat(api.middleware, apiGame.middleware, apiLambda.middleware),
    // Batching tells subscribers a frame later, when a test may be over.
    enhancers: (defaults) => defaults({ autoBatch: false }),
  });
  if (bearer) store.dispatch(setCredentials({ token: bearer }));
  return store;
}
