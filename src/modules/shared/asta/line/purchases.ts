import { type InstanceChoice, realtimeClient } from '@/api/realtime';
import type { Purchase } from '@/store/records/auctions';
import { setPurchases } from '@/store/slices/purchases';
import { readPurchases } from '../records/readPurchases';
import { isMine } from '../selectors';
import type { WriteOutcome } from './Line';
import type { LineServices } from './LineServices';
import { mergeGuarded } from './mergeGuarded';

type Places = Pick<LineServices, 'client' | 'league' | 'store'>;

const pathOf = (fantaleague_id: string) => `purchases/${fantaleague_id}`;

export function listenPurchases({ client, league, store }: Places, onRefused: () => void): () => void {
  return client.onValue(
    pathOf(league.fantaleague_id),
    (snapshot) => store.dispatch(setPurchases(readPurchases(snapshot.val()))),
    league.db,
    undefined,
    onRefused,
  );
}

/** Whether the league's rules let this sale stand beside those that there are. */
function isAllowed(
  { player_id, fantateam_id, price }: Purchase,
  purchases: readonly Purchase[],
  most: number,
) {
  const ofPlayer = purchases.filter((other) => other.player_id === player_id);
  const isTeams = ofPlayer.some((other) => isMine(other.fantateam_id, fantateam_id));
  return Number.isInteger(price) && price >= 0 && ofPlayer.length < most && !isTeams;
}

/** `most` is how many teams may own one player. A sale that is there already counts as written: its first writer may have lost his line before the answer. */
export async function addPurchase(
  { client, league, store }: Places,
  purchase: Purchase,
  most: number,
): Promise<WriteOutcome> {
  const { purchases } = store.getState().purchases;
  const { purchase_id } = purchase;
  if (purchases?.some((other) => other.purchase_id === purchase_id)) return 'written';
  if (!isAllowed(purchase, purchases ?? [], most)) return 'refused';
  const now = Date.now();
  let isThere = false;
  const outcome = await mergeGuarded(
    client,
    `${pathOf(league.fantaleague_id)}/${purchase_id}`,
    (present) => {
      isThere = Boolean(present.purchase_id);
      return isThere ? null : { created_at: now, updated_at: now, ...purchase };
    },
    league.db,
  );
  return isThere ? 'written' : outcome;
}

/** Each purchase takes the place of the one of its key; null removes that one. */
export async function substitutePurchases(
  fantaleague_id: string,
  changes: Readonly<Record<string, Purchase | null>>,
  db?: InstanceChoice,
  client = realtimeClient,
): Promise<void> {
  await client.update(pathOf(fantaleague_id), changes, db);
}

export const deletePurchase = (
  { fantaleague_id, purchase_id }: Pick<Purchase, 'fantaleague_id' | 'purchase_id'>,
  db?: InstanceChoice,
): Promise<void> => substitutePurchases(fantaleague_id, { [purchase_id]: null }, db);
