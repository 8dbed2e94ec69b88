import type { QueryStatus, TypedMutationTrigger } from '@reduxjs/toolkit/query/react';
import { useState } from 'react';
import type { ArgumentOf, MutationName, QueryName, ReplyOf } from './endpoint';
import type { Request } from './requestRule';
import { type AnyStep, type Steps, type Transformed, transformData } from './transformData';

export interface QueryOptions {
  /** While true nothing is requested and there is no data. */
  skip?: boolean;
  /** Milliseconds between automatic requests. */
  pollingInterval?: number;
  /** With a number only what was read longer ago, in seconds. */
  refetchOnMountOrArgChange?: boolean | number;
  skipPollingIfUnfocused?: boolean;
  /** Reads again whenever the app comes to the front. */
  refetchOnFocus?: boolean;
}

/** The query hook of a client whose endpoints the table lists. It gives the data, the status and a refetch. */
export type QueryHook<Table> = <
  Name extends QueryName<Table>,
  const Chosen extends Steps<ReplyOf<Table[Name]>> = undefined,
>(
  name: Name,
  argument: ArgumentOf<Table[Name]>,
  steps?: Chosen,
  options?: QueryOptions,
) => readonly [
  data: Transformed<ReplyOf<Table[Name]>, Chosen> | undefined,
  status: QueryStatus,
  refetch: () => PromiseLike<unknown>,
];

/** The mutation hook of a client whose endpoints the table lists. It gives the trigger alone. */
export type MutationHook<Table> = <Name extends MutationName<Table>>(
  name: Name,
) => TypedMutationTrigger<ReplyOf<Table[Name]>, ArgumentOf<Table[Name]>, Request>;

interface QueryEndpoint {
  useQuery(
    argument: unknown,
    options?: QueryOptions,
  ): { currentData?: unknown; status: QueryStatus; refetch: () => PromiseLike<unknown> };
}

interface MutationEndpoint {
  useMutation(options: { selectFromResult: () => object }): readonly [unknown, ...unknown[]];
}

export function hooksOf<Table>(client: { endpoints: { [Name in keyof Table]: unknown } }) {
  const endpoints = client.endpoints as Record<string, unknown>;
  return {
    useData: ((name, argument, steps, options) =>
      useQueryData(
        endpoints[name] as QueryEndpoint,
        argument,
        steps?.[0] as AnyStep | undefined,
        options,
      )) as QueryHook<Table>,
    useTrigger: ((name) => useMutationTrigger(endpoints[name] as MutationEndpoint)) as MutationHook<Table>,
  };
}

function useQueryData(endpoint: QueryEndpoint, argument: unknown, step?: AnyStep, options?: QueryOptions) {
  // `data` would outlive a skip, a change of the argument and a reset of the cache.
  const { currentData, status, refetch } = endpoint.useQuery(argument, options);
  const [transformOnce] = useState(oncePerReply);
  // The library's function is the same as long as the component stands, and so is this one.
  const [reread] = useState(() => whileStanding(refetch));
  return [transformOnce(currentData, step), status, reread] as const;
}

/** Once its component has gone the library refuses to ask again. Then nobody needs the answer, and nothing has failed. */
const whileStanding = (refetch: () => PromiseLike<unknown>) => async () => {
  try {
    await refetch();
  } catch {}
};

/** Transforms each reply once, so a screen can compare the result by identity. Unlike `useMemo` it never forgets. */
function oncePerReply() {
  let known: { data: unknown; result: unknown } | undefined;
  return (data: unknown, step?: AnyStep) => {
    if (!step || data === undefined) return data;
    if (known?.data !== data) known = { data, result: transformData(data, step) };
    return known?.result;
  };
}

const NOTHING = {};
/** Nobody reads the mutation's state, so its changes need not draw the screen again. */
const ignoreState = { selectFromResult: () => NOTHING };

function useMutationTrigger(endpoint: MutationEndpoint) {
  return endpoint.useMutation(ignoreState)[0];
}
