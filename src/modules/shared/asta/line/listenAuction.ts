import { deepEqual } from 'fast-equals';
import { setAssignment, setAuction } from '@/store/slices/auction';
import { readAssignment, readAuction } from '../records/readAuction';
import type { LineServices } from './LineServices';

type Listening = Pick<LineServices, 'client' | 'league' | 'store'>;

/** `onLeagueChanged` runs when somebody has changed the league's record since this phone read it. */
export function listenAuction(
  { client, league, store }: Listening,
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

export function listenAssign({ client, league, store }: Listening, onRefused: () => void): () => void {
  return client.onValue(
    `assign/${league.fantaleague_id}`,
    (snapshot) => {
      const assignment = readAssignment(snapshot.val());
      if (!deepEqual(assignment, store.getState().auction.assignment)) {
        store.dispatch(setAssignment(assignment));
      }
    },
    league.db,
    undefined,
    onRefused,
  );
}
