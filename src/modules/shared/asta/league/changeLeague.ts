import type { ArgumentOf } from '@/api/endpoint';
import { generalApi } from '@/api/main/generalApi';
import type { methodsMap } from '@/api/main/methodsMap';
import { store } from '@/store/store';
import type { LeagueAddress } from './notifyRooms';
import { withNotice } from './withNotice';

type LeagueChange = Omit<ArgumentOf<(typeof methodsMap)['updateFantaleague']>, 'fantaleague_id'>;

/** Changes these fields of the league's record, for everybody in its room too. Rejects unless it was done. */
export async function changeLeague(league: LeagueAddress, change: LeagueChange): Promise<void> {
  const { fantaleague_id } = league;
  const request = generalApi.endpoints.updateFantaleague.initiate(
    { ...change, fantaleague_id },
    { track: false },
  );
  await withNotice(league, store.dispatch(request).unwrap());
}
