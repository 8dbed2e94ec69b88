import type { ArgumentOf } from '@/api/endpoint';
import { generalApi } from '@/api/main/generalApi';
import type { methodsMap } from '@/api/main/methodsMap';
import { isFinal } from '@/api/requestRule';
import { store } from '@/store/store';
import { type LeagueAddress, notifyRooms } from './notifyRooms';

type LeagueChange = Omit<ArgumentOf<(typeof methodsMap)['updateFantaleague']>, 'fantaleague_id'>;

/** Changes these fields of the league's record, for everybody in its room too. Rejects unless it was done. */
export async function changeLeague(league: LeagueAddress, change: LeagueChange): Promise<void> {
  const { fantaleague_id } = league;
  const request = generalApi.endpoints.updateFantaleague.initiate(
    { ...change, fantaleague_id },
    { track: false },
  );
  try {
    await store.dispatch(request).unwrap();
  } catch (error) {
    // It may have been done although the answer got lost, so everybody reads what holds.
    if (isFinal(error as Parameters<typeof isFinal>[0], 'mutation')) {
      store.dispatch(generalApi.util.invalidateTags(['Fantaleague', 'Fantaleagues']));
      notifyRooms(league);
    }
    throw error;
  }
  notifyRooms(league);
}
