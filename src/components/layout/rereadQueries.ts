import { api, apiGame, apiLambda } from '@/api/clients';
import { inTime } from '@/platform/inTime';
import { type AppDispatch, store } from '@/store/store';

/** What the endpoints of every client have in common; the clients' own types know none. */
interface Query {
  initiate(argument: unknown, options: object): (dispatch: AppDispatch) => Promise<unknown>;
}

/** In ms. Somebody waits in front of a message. */
const PATIENCE = 5000;

/** Asks again for every reply that is cached, and waits for the answers no longer than a person would. */
export async function rereadQueries() {
  const answers = [api, apiGame, apiLambda].flatMap((client) => {
    const endpoints = client.endpoints as Record<string, Query>;
    return Object.values(store.getState()[client.reducerPath].queries).map((reply) => {
      const query = endpoints[reply?.endpointName ?? ''];
      return (
        query && store.dispatch(query.initiate(reply?.originalArgs, { forceRefetch: true, subscribe: false }))
      );
    });
  });
  await inTime(Promise.all(answers), PATIENCE).catch(() => undefined);
}
