import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';

/** A web page in place of an answer comes from something between the app and the services. */
const isPage = ({ data }: FetchBaseQueryError) => typeof data === 'string' && /^\s*</.test(data);

/** An answer that stays the same however often one asks, such as for a record that is gone. */
export const isRefusal = (error: FetchBaseQueryError) =>
  typeof error.status === 'number' && error.status >= 400 && error.status < 500 && !isPage(error);

/** The services, or a proxy before them, have failed, which says nothing about what was asked. */
export const isBroken = (error: FetchBaseQueryError) => Number(error.status) >= 500 || isPage(error);

export const isLineLost = ({ status }: FetchBaseQueryError) =>
  status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR';

/** Nobody can be asked now, for want of a network or of a valid sign-in, or because the services are down or busy. */
export const isUnreachable = (error: FetchBaseQueryError) =>
  isLineLost(error) || isBroken(error) || [401, 408, 429].includes(Number(error.status));

/** A mutation may have been carried out although its reply was unreadable or the gateway gave up waiting. */
export function isFinal(error: FetchBaseQueryError, type: 'query' | 'mutation'): boolean {
  const { status } = error;
  if (isLineLost(error) || status === 502) return true;
  return type === 'mutation' && (status === 'PARSING_ERROR' || status === 504);
}
