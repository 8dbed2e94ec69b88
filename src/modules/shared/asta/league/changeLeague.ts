import { deepEqual } from 'fast-equals';
import { readAgain } from '@/api/cachedReply';
import type { ArgumentOf } from '@/api/endpoint';
import { generalApi } from '@/api/main/generalApi';
import type { methodsMap } from '@/api/main/methodsMap';
import type { Fantaleague } from '@/store/records/auctions';
import { store } from '@/store/store';
import { readLeague } from '../records/readLeague';
import type { LeagueAddress } from './notifyRooms';
import { withNotice } from './withNotice';

type LeagueChange = Omit<ArgumentOf<(typeof methodsMap)['updateFantaleague']>, 'fantaleague_id'>;

const { getFantaleague, updateFantaleague } = generalApi.endpoints;

/** Whether the change would leave the league as it is. */
const isIn = (league: Fantaleague, { type: _, ...fields }: LeagueChange) =>
  deepEqual(readLeague({ ...league, ...fields }), readLeague(league));

/** Changes these fields of the league's record, for everybody in its room too. Rejects unless it was done. */
export async function changeLeague(
  league: LeagueAddress,
  change: LeagueChange,
  /** The same change of the league as it is later, where it is made from the league. */
  changeOf: (present: Fantaleague) => LeagueChange = () => change,
): Promise<void> {
  const { fantaleague_id } = league;
  const request = updateFantaleague.initiate({ ...change, fantaleague_id }, { track: false });
  await withNotice(league, store.dispatch(request).unwrap(), async () => {
    // The lists of leagues have taken the change back.
    store.dispatch(generalApi.util.invalidateTags(['Fantaleagues']));
    const present = await readAgain(getFantaleague, { fantaleague_id });
    return isIn(present, changeOf(present));
  });
}
