import { trackEvent } from '@/analytics';
import type { Auction, Purchase } from '@/store/records/auctions';
import { astaStatusMap } from '../../records/constants';
import type { Desk } from '../Desk';
import type { Room } from '../Room';
import { decideSale } from '../rules/decideSale';
import { nextTurnAfter } from '../rules/nextTurnAfter';
import { openingOrder } from '../rules/orders';
import { isRefusal, refuse } from '../rules/Refusal';
import { discardedPlayer, isUnsold, writtenEnd } from '../rules/sales';
import { recordPurchase } from './recordPurchase';

type Selling = Pick<
  Room,
  'confirmPurchase' | 'handleReopenAsta' | 'handleSkipPlayer' | 'onRemoveNotPurchasedPlayers'
>;

/** The bidding must not go on, nor begin again, while the purchase is on its way. */
const closeAndRecord = async (desk: Desk, seen: Auction, purchase: Purchase): Promise<boolean> =>
  (await desk.line.beginSale(seen, purchase.purchase_id)) === 'written' && recordPurchase(desk, purchase);

/** `onSold` runs after each sale that went through. */
export const openSelling = (desk: Desk, onSold: () => void): Selling => ({
  async confirmPurchase(seen) {
    await desk.once(async (scene) => {
      const sale = decideSale(scene, seen);
      if (isRefusal(sale)) {
        // It may be this phone that knows an old league, without a new member or with lower limits.
        if (sale.refusal) desk.reloadLeague();
        return desk.decline(sale);
      }
      desk.show(astaStatusMap.WAITING);
      if (!(await closeAndRecord(desk, scene.auction, sale))) return false;
      trackEvent('asta_giocatore_venduto_confermato', {
        nome_giocatore: scene.players[sale.player_id]?.name,
        asta_id: sale.fantaleague_id,
        prezzo: sale.price,
      });
      const next_turn = nextTurnAfter(scene, sale);
      const outcome = await desk.line.confirmPlayer(sale.player_id, next_turn, sale.purchase_id);
      if (outcome !== 'written') return false;
      onSold();
      return true;
    });
  },

  async handleReopenAsta() {
    await desk.once(async (scene) => {
      const { league, auction, isAdministrator } = scene;
      const { player_id, price, fantateam_id } = auction;
      if (!isAdministrator || !player_id || auction.asta_state !== 'closed') return false;
      // Half of the sale went through: all that is left is to confirm it again.
      if (writtenEnd(scene, player_id)) return desk.decline(refuse('player_already_taken_text'));
      const order =
        league.raise_mode === 'ordered' ? openingOrder(scene, player_id, price, fantateam_id) : null;
      return (await desk.line.reopenAsta(order)) === 'written';
    });
  },

  async handleSkipPlayer() {
    await desk.once(async (scene) => {
      const { player_id } = scene.auction;
      if (!scene.isAdministrator || !player_id || scene.state !== astaStatusMap.RUNNING) return false;
      desk.show(astaStatusMap.WAITING);
      const discarded = discardedPlayer(scene, player_id);
      if (!(await closeAndRecord(desk, scene.auction, discarded))) return false;
      trackEvent('asta_giocatore_venduto_saltato', {
        nome_giocatore: scene.players[player_id]?.name,
        asta_id: discarded.fantaleague_id,
      });
      const next_turn = nextTurnAfter(scene, discarded);
      return (await desk.line.resetAuction(player_id, next_turn, discarded.purchase_id)) === 'written';
    });
  },

  onRemoveNotPurchasedPlayers: () =>
    desk.once(async ({ purchases, isAdministrator }) => {
      const unsold = purchases.filter(isUnsold);
      if (!isAdministrator || unsold.length === 0) return isAdministrator;
      const outcome = await desk.line.deleteBulkPurchases(unsold.map(({ purchase_id }) => purchase_id));
      return outcome === 'written';
    }),
});
