import { trackEvent } from '@/analytics';
import type { Purchase } from '@/store/records/auctions';
import { astaStatusMap } from '../../records/constants';
import type { Desk } from '../Desk';
import type { Room, RoomServices } from '../Room';
import { assignmentPrice, decideAssignment, mayAssign } from '../rules/decideAssignment';
import { isDrawn } from '../rules/isDrawn';
import { nextTurnAfter } from '../rules/nextTurnAfter';
import { isRefusal } from '../rules/Refusal';
import type { Scene } from '../rules/Scene';
import { recordPurchase } from './recordPurchase';

type Assigning = Pick<Room, 'onAssignPress' | 'handleAssignChange' | 'handleAssign' | 'cancelAssignment'>;

export function openAssigning(desk: Desk, { store }: Pick<RoomServices, 'store'>): Assigning {
  const { line } = desk;
  let beginning: Promise<unknown> = Promise.resolve();
  let isConfirming = false;
  /** The purchase after which the turn has moved on already, should its last step have to be repeated. */
  let turnMovedFor: string | null = null;

  const assignedIn = ({ assignment }: Scene) => assignment?.player_id ?? desk.assigning;

  /** The turn first: phones with an older version then find a record at rest when the assignment goes. */
  async function finish(scene: Scene, purchase: Purchase): Promise<boolean> {
    if (turnMovedFor !== purchase.purchase_id) {
      const outcome = await line.resetAuction(null, nextTurnAfter(scene, purchase));
      // Refused: a call has come into play, which keeps its turn.
      if (outcome === 'dropped' || outcome === 'open') return false;
      turnMovedFor = purchase.purchase_id;
    }
    return !scene.assignment || (await line.removeAssign()) === 'written';
  }

  function leave(isPlayerFree: boolean): void {
    desk.setAssigning(null);
    if (isPlayerFree && !desk.look()?.auction.player_id) desk.choose(null);
    desk.settle();
  }

  return {
    async onAssignPress() {
      beginning = desk.once(async (scene) => {
        const player_id = scene.activePlayerId;
        if (!player_id) return false;
        const refusal = mayAssign(scene, player_id);
        if (refusal) return desk.decline(refusal);
        desk.setAssigning(player_id);
        desk.show(astaStatusMap.ASSIGN);
        const price = assignmentPrice(scene, player_id);
        if ((await line.assign({ player_id, price, fantateam_id: null })) === 'written') return true;
        desk.setAssigning(null);
        return false;
      });
      await beginning;
    },

    async handleAssignChange(change) {
      await beginning;
      const scene = desk.look();
      if (!isConfirming && scene?.isAdministrator && scene.assignment) await line.assign(change);
    },

    async handleAssign(price) {
      if (isConfirming) return false;
      isConfirming = true;
      const isDone = await desk.once(async (scene) => {
        const player_id = assignedIn(scene);
        if (!player_id) return false;
        const purchase = decideAssignment(scene, player_id, store.getState().asta.selectedTeam, price);
        if (isRefusal(purchase)) return desk.decline(purchase);
        if (!(await recordPurchase(desk, purchase))) return false;
        trackEvent('asta_giocatore_assegnato', {
          nome_giocatore: scene.players[player_id]?.name,
          asta_id: purchase.fantaleague_id,
          prezzo: purchase.price,
        });
        if (!(await finish(scene, purchase))) return false;
        leave(true);
        return true;
      });
      isConfirming = false;
      return isDone;
    },

    async cancelAssignment() {
      await desk.once(async (scene) => {
        if (!scene.isAdministrator || !assignedIn(scene)) return false;
        if (scene.assignment) {
          await line.resetAuction(null, scene.auction.next_turn);
          if ((await line.removeAssign()) !== 'written') return false;
        }
        leave(isDrawn(scene.league));
        return true;
      });
    },
  };
}
