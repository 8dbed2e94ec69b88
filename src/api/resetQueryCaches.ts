import type { Dispatch } from '@reduxjs/toolkit';
import { api, apiGame, apiLambda } from './clients';

/** Forgets every cached reply, for when the person leaves. */
export function resetQueryCaches(dispatch: Dispatch): void {
  for (const client of [api, apiGame, apiLambda]) dispatch(client.util.resetApiState());
}
