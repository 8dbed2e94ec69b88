import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { type RootState, store } from '@/store/store';
import type { CachedValue } from './optimisticEdit';

type Thunk<Result> = ThunkAction<Result, RootState, unknown, UnknownAction>;

interface Query<Argument, Reply> {
  name: string;
  select(argument: Argument): (state: RootState) => { data?: Reply; status: string };
  initiate(
    argument: Argument,
    options: { forceRefetch: true; subscribe: false },
  ): Thunk<PromiseLike<unknown> & { unwrap(): Promise<Reply> }>;
}

interface Client {
  reducerPath: string;
  util: { updateQueryData(...parameters: never[]): Thunk<unknown> };
}

/** One for each reply, so that all edits of it can be told from those of others. */
const replies = new Map<string, CachedValue>();

/** What a query has brought, for an optimistic edit to change. */
export function cachedReply<Argument, Reply>(
  { reducerPath, util }: Client,
  query: Query<Argument, Reply>,
  argument: NoInfer<Argument>,
): CachedValue<Reply> {
  const key = `${reducerPath} ${query.name} ${JSON.stringify(argument)}`;
  const known = replies.get(key);
  if (known) return known as CachedValue<Reply>;
  const parameters = (value: unknown) => [query.name, argument, () => value] as never[];
  const reply: CachedValue<Reply> = {
    read: () => query.select(argument)(store.getState()).data,
    write: (value) => store.dispatch(util.updateQueryData(...parameters(value))),
  };
  replies.set(key, reply as CachedValue);
  return reply;
}

/** Asks the server now: a reply that is under way may be older than what it is to tell. */
export async function readAgain<Argument, Reply>(
  query: Query<Argument, Reply>,
  argument: NoInfer<Argument>,
): Promise<Reply> {
  const read = () => store.dispatch(query.initiate(argument, { forceRefetch: true, subscribe: false }));
  if (query.select(argument)(store.getState()).status === 'pending') await read();
  return read().unwrap();
}
