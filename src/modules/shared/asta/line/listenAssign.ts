import { deepEqual } from 'fast-equals';
import { setAssignment } from '@/store/slices/auction';
import { readAssignment } from '../records/readAuction';
import type { LineServices } from './LineServices';

export function listenAssign(
  { client, league, store }: Pick<LineServices, 'client' | 'league' | 'store'>,
  onRefused: () => void,
): () => void {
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
