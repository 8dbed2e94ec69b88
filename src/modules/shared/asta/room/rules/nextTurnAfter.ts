import type { Purchase, TeamSummary } from '@/store/records/auctions';
import { roleGroupOf } from '../../rosters/roleGroupOf';
import { findNextTurn } from '../../turns/findNextTurn';
import type { Scene } from './Scene';
import { isWritten } from './sales';

/** The team's summary as it will be once the purchase has come back from the database. */
function withPurchase(scene: Scene, summary: TeamSummary, purchase: Purchase): TeamSummary {
  const player = scene.players[purchase.player_id];
  const group = player && roleGroupOf(player, scene.league);
  const slots = (group && summary.positions[group]) ?? [];
  const free = slots.findIndex((slot) => !('player_id' in slot));
  const place = free < 0 ? slots.length : free;
  return {
    ...summary,
    spent: summary.spent + purchase.price,
    n_purchases: summary.n_purchases + (purchase.price > 0 ? 1 : 0),
    ...(group && {
      positions: {
        ...summary.positions,
        [group]: [...slots.slice(0, place), { ...player, ...purchase }, ...slots.slice(place + 1)],
      },
    }),
  };
}

/** Who calls after this purchase, which may have filled the buyer's roster; null leaves the turn where it is. */
export function nextTurnAfter(scene: Scene, purchase: Purchase): string | null {
  const { league, auction, summaries } = scene;
  const buyer = purchase.fantateam_id ? summaries[purchase.fantateam_id] : undefined;
  const after =
    buyer && !isWritten(scene, purchase)
      ? { ...summaries, [buyer.fantateam_id]: withPurchase(scene, buyer, purchase) }
      : summaries;
  return findNextTurn(league, auction.next_turn, after, auction.teamsToSkip);
}
