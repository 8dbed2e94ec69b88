import { deepEqual } from 'fast-equals';
import { setAuction } from '@/store/slices/auction';
import { readAuction } from '../records/readAuction';
import type { LineServices } from './LineServices';

/** `onLeagueChanged` runs when somebody has changed the league's record since this phone read it. */
export function listenAuction(
  { client, league, store }: Pick<LineServices, 'client' | 'league' | 'store'>,
  onLeagueChanged: () => void,
  onRefused: () => void,
): () => void {
  return client.onValue(
    `auction/${league.fantaleague_id}`,
    (snapshot) => {
      const auction = readAuction(snapshot.val());
      const stored = store.getState().auction.auction;
      if (!deepEqual(auction, stored)) store.dispatch(setAuction(auction));
      if (stored && auction.last_update_asta !== stored.last_update_asta) onLeagueChanged();
    },
    league.db,
    undefined,
    onRefused,
  );
}
