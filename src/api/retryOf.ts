import type { QueryStatus } from '@reduxjs/toolkit/query';

/** What a query hook gives. */
export type Load<Data = unknown> = readonly [data: Data, status: QueryStatus, refetch: () => unknown];

/** Asks again for whatever could not be had; undefined as long as nothing has failed. */
export function retryOf(...loads: readonly Load[]): (() => Promise<unknown>) | undefined {
  const failed = loads.filter(([data, status]) => data === undefined && status === 'rejected');
  return failed.length > 0 ? () => Promise.all(failed.map(([, , refetch]) => refetch())) : undefined;
}
