import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';

/** A mutation may have been carried out although its reply was unreadable or the gateway gave up waiting. */
export function isFinal({ status }: FetchBaseQueryError, type: 'query' | 'mutation'): boolean {
  if (status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR' || status === 502) return true;
  return type === 'mutation' && (status === 'PARSING_ERROR' || status === 504);
}
