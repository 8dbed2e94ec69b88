import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';

/** An answer that stays the same however often one asks, such as for a record that is gone. */
export const isRefusal = ({ status }: FetchBaseQueryError) =>
  typeof status === 'number' && status >= 400 && status < 500;

/** Nobody can be asked now, for want of a network or of a valid sign-in, or because the services are down or busy. */
export const isUnreachable = ({ status }: FetchBaseQueryError) =>
  status === 'FETCH_ERROR' ||
  status === 'TIMEOUT_ERROR' ||
  [401, 408, 429, 502, 503, 504].includes(Number(status));

/** A mutation may have been carried out although its reply was unreadable or the gateway gave up waiting. */
export function isFinal({ status }: FetchBaseQueryError, type: 'query' | 'mutation'): boolean {
  if (status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR' || status === 502) return true;
  return type === 'mutation' && (status === 'PARSING_ERROR' || status === 504);
}
