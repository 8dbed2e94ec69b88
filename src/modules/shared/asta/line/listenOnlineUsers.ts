import { deepEqual } from 'fast-equals';
import { setOnlineUsers } from '@/store/slices/auction';
import { fieldsOf } from '../records/fields';
import type { LineServices } from './LineServices';

export function listenOnlineUsers(
  { client, league, store }: Pick<LineServices, 'client' | 'league' | 'store'>,
  onRefused: () => void,
): () => void {
  return client.onValue(
    `users_online/${league.fantaleague_id}`,
    (snapshot) => {
      const users = Object.keys(fieldsOf(snapshot.val()));
      if (!deepEqual(users, store.getState().auction.onlineUsers)) store.dispatch(setOnlineUsers(users));
    },
    league.db,
    undefined,
    onRefused,
  );
}
