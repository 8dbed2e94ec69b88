import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';

/** The services show this record to nobody like this person, or there is none. */
export const isShut = (error: unknown): boolean => {
  const { status } = (error ?? {}) as Partial<FetchBaseQueryError>;
  return status === 403 || status === 404;
};
