import type { Purchase } from '@/store/records/auctions';
import { isMine } from '../selectors';
import type { WriteOutcome } from './Line';
import type { LineServices } from './LineServices';
import { mergeGuarded } from './mergeGuarded';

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
  { client, league, store }: Pick<LineServices, 'client' | 'league' | 'store'>,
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
    `purchases/${league.fantaleague_id}/${purchase_id}`,
    (present) => {
      isThere = Boolean(present.purchase_id);
      return isThere ? null : { created_at: now, updated_at: now, ...purchase };
    },
    league.db,
  );
  return isThere ? 'written' : outcome;
}
