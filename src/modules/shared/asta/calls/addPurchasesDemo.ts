/*
 * Pairs the demo purchases in the settings with the league's teams by their place in both lists,
 * builds a full purchase record for each pair and hands all of them to one update call under the
 * league's purchases path.
 */
import { update } from '@/api/realtime';
import appConfig from '@/config';
import { uuid } from '@/platform/uuid';
import { settings } from '@/settings';
import type { Fantaleague, Purchase } from '@/store/records/auctions';
import { readLeague } from '../records/readLeague';

/** Sells one player to each of the first teams, on the league's own realtime instance. */
export function addPurchasesDemo(league: Fantaleague, user_id: string) {
  const { fantaleague_id, fantateams, num_credits, db } = readLeague(league);
  const now = Date.now();
  // An entry without a team at its place yields an empty list, which flatMap drops: four entries
  // and three teams give three purchases.
  const purchases = settings.demoPurchases.flatMap(({ player_id, price }, place): Purchase[] => {
    const team = fantateams[place];
    if (!team) return [];
    return [
      {
        purchase_id: uuid(),
        player_id,
        user_id,
        fantaleague_id,
        fantateam_id: team.fantateam_id,
        season: appConfig.season,
        price,
        call_type: 'confirm',
        my_user_id: user_id,
        price_percentage: price / num_credits,
        created_at: now,
        updated_at: now,
      },
    ];
  });
  const children = Object.fromEntries(purchases.map((purchase) => [purchase.purchase_id, purchase]));
  return update(`purchases/${fantaleague_id}`, children, db);
}
