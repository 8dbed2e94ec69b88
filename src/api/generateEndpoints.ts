import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type {
  Api,
  EndpointBuilder,
  MutationDefinition,
  QueryDefinition,
  ReactApiModules,
} from '@reduxjs/toolkit/query/react';
import { type BuildRequest, inBody, type RequestForms } from './buildRequest';
import type { ArgumentOf, CacheDependency, EndpointEntry, EndpointTable, ReplyOf } from './endpoint';
import { editOptimistically } from './optimisticEdit';
import { bodyReader } from './replies';
import type { Request } from './requestRule';
import { updateDraft } from './updateDraft';

type NoEndpoints = Record<never, never>;

type Definitions<Table, Path extends string, Tag extends string> = {
  [Name in keyof Table]: Table[Name] extends { type: 'query' }
    ? QueryDefinition<ArgumentOf<Table[Name]>, Request, Tag, ReplyOf<Table[Name]>, Path>
    : MutationDefinition<ArgumentOf<Table[Name]>, Request, Tag, ReplyOf<Table[Name]>, Path>;
};

/** A client's cache, reached by names that only the table's types have checked. */
interface Cache {
  endpoints: Record<string, CachedQuery>;
  util: {
    updateQueryData(name: string, argument: unknown, recipe: () => unknown): UnknownAction;
    getRunningQueryThunk(name: string, argument: unknown): Thunk<PromiseLike<unknown> | undefined>;
  };
}

interface CachedQuery {
  select(argument: unknown): (state: unknown) => { data?: unknown; fulfilledTimeStamp?: number };
  initiate(argument: unknown, options: object): Thunk<unknown>;
}

type Thunk<Result> = (dispatch: Store['dispatch'], getState: Store['getState']) => Result;

interface Store {
  dispatch: ThunkDispatch<unknown, unknown, UnknownAction>;
  getState(): unknown;
}

/**
 * Adds one endpoint per row of the table to the client, under the row's name. Where a server refuses actions in
 * replies that look like any other, `isRefused` tells them apart: the caller gets them, the cache forgets the edit.
 */
export function generateEndpoints<
  Path extends string,
  Tag extends string,
  Table extends EndpointTable<NoInfer<Tag>>,
>(
  client: Api<Request, NoEndpoints, Path, Tag, ReactApiModules>,
  table: Table,
  requests: RequestForms,
  isRefused: (reply: unknown) => boolean = () => false,
) {
  const cache = client as unknown as Cache;

  /** Shows in the cached entry that the dependency names what the data change there. */
  function patch(dependency: CacheDependency, data: unknown, { dispatch, getState }: Store) {
    const { function: name, params } = dependency;
    const argument = params && pick(data, params);
    const query = cache.endpoints[name];
    const lastRead = () => query?.select(argument)(getState()).fulfilledTimeStamp;
    const readBefore = lastRead();
    const edit = editOptimistically(
      {
        read: () => query?.select(argument)(getState()).data,
        write: (value) => dispatch(cache.util.updateQueryData(name, argument, () => value)),
      },
      (value) => updateDraft(value, dependency, data),
    );
    return {
      ...edit,
      /** What was read while the change was under way may lack it, and is read again. */
      async catchUp() {
        const reading = dispatch(cache.util.getRunningQueryThunk(name, argument));
        if (!reading && lastRead() === readBefore) return;
        await reading;
        if (query && lastRead()) dispatch(query.initiate(argument, { forceRefetch: true, subscribe: false }));
      },
    };
  }

  const request = (form: BuildRequest, entry: EndpointEntry) => (argument: unknown) => ({
    ...form(entry, argument),
    responseHandler: bodyReader(entry.reply),
  });

  function define(build: EndpointBuilder<Request, Tag, Path>, entry: EndpointEntry<Tag>) {
    if (entry.type === 'query') {
      return build.query<unknown, unknown>({
        query: request(requests.query, entry),
        providesTags: entry.tags,
        keepUnusedDataFor: entry.keepUnusedDataFor,
      });
    }

    const { dependencies = [] } = entry;
    if (entry.type === 'mutation') {
      return build.mutation<unknown, unknown>({
        query: request(requests.mutation, entry),
        invalidatesTags: entry.invalidatesTags,
        async onQueryStarted(argument, { queryFulfilled, ...store }) {
          const edits = dependencies.map((dependency) => patch(dependency, argument, store));
          const isDone = await queryFulfilled.then(
            ({ data }) => !isRefused(data),
            () => false,
          );
          for (const edit of edits) isDone ? edit.confirm() : edit.undo();
          if (isDone) for (const edit of edits) edit.catchUp();
        },
      });
    }

    return build.mutation<unknown, unknown>({
      query: request(inBody, entry),
      async onQueryStarted(_argument, { queryFulfilled, ...store }) {
        await queryFulfilled.then(
          ({ data }) => {
            for (const { checks: _, params, ...dependency } of dependencies) {
              const known = params?.length ? { ...dependency, params } : dependency;
              patch(known, data, store).confirm();
            }
          },
          // The rejection also carries the request with its bearer.
          ({ error }) => console.error('mutation failed', error),
        );
      },
    });
  }

  return client.injectEndpoints({
    // Fast refresh evaluates the tables again while the client lives on.
    overrideExisting: true,
    endpoints: (build) =>
      Object.fromEntries(
        Object.entries(table).map(([name, entry]) => [name, define(build, entry)]),
      ) as Definitions<Table, Path, Tag>,
  });
}

function pick(data: unknown, names: readonly string[]) {
  const fields = data as Record<string, unknown>;
  return Object.fromEntries(
    names.filter((name) => fields[name] !== undefined).map((name) => [name, fields[name]]),
  );
}
