import { setPurchases } from '@/store/slices/purchases';
import { readPurchases } from '../records/readPurchases';
import type { LineServices } from './LineServices';

export const listenPurchases = (
  { client, league, store }: Pick<LineServices, 'client' | 'league' | 'store'>,
  onRefused: () => void,
): (() => void) =>
  client.onValue(
    `purchases/${league.fantaleague_id}`,
    (snapshot) => store.dispatch(setPurchases(readPurchases(snapshot.val()))),
    league.db,
    undefined,
    onRefused,
  );
