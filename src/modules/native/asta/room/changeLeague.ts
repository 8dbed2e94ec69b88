import type { ArgumentOf } from '@/api/endpoint';
import { generalApi } from '@/api/main/generalApi';
import type { methodsMap } from '@/api/main/methodsMap';
import { isFinal } from '@/api/requestRule';
import type { Room } from '@/modules/shared/asta/room/Room';
import { store } from '@/store/store';

export type LeagueChange = ArgumentOf<(typeof methodsMap)['updateFantaleague']>;

export type LeagueNotice = Pick<Room['line'], 'updateAuctionLastUpdate'>;

/** Changes the league's record and makes every phone in the room read it again. Rejects unless it was done. */
export async function changeLeague(change: LeagueChange, line: LeagueNotice): Promise<void> {
  const request = generalApi.endpoints.updateFantaleague.initiate(change, { track: false });
  try {
    await store.dispatch(request).unwrap();
  } catch (error) {
    // It may have been done although the answer got lost, so everybody reads what holds.
    if (isFinal(error as Parameters<typeof isFinal>[0], 'mutation')) line.updateAuctionLastUpdate();
    throw error;
  }
  await line.updateAuctionLastUpdate();
}
