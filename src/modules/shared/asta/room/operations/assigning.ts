import { trackEvent } from '@/analytics';
import type { Purchase } from '@/store/records/auctions';
import { astaStatusMap } from '../../records/constants';
import type { Desk } from '../Desk';
import type { Room, RoomServices } from '../Room';
import { assignmentPrice, decideAssignment, mayAssign } from '../rules/decideAssignment';
import { isDrawn } from '../rules/isDrawn';
import { nextTurnAfter } from '../rules/nextTurnAfter';
import { isRefusal, type Refusal } from '../rules/Refusal';
import type { Scene } from '../rules/Scene';
import { isWritten, unfinishedSale } from '../rules/sales';
import { recordPurchase } from './recordPurchase';

type Assigning = Pick<Room, 'onAssignPress' | 'handleAssignChange' | 'handleAssign' | 'cancelAssignment'>;

export function openAssigning(desk: Desk, { store }: Pick<RoomServices, 'store'>): Assigning {
  const { line } = desk;
  let beginning: Promise<unknown> = Promise.resolve();
  let isConfirming = false;
  /** The assignment being confirmed, until its last step is answered: a second try repeats the same steps. */
  let underway: { purchase: Purchase; next_turn: string | null } | null = null;

  const assignedIn = ({ assignment }: Scene) => assignment?.player_id ?? desk.assigning;

  async function begin(scene: Scene, player_id: string, price: number): Promise<typeof underway | Refusal> {
    if (underway?.purchase.player_id === player_id && isWritten(scene, underway.purchase)) return underway;
    const { selectedTeam } = store.getState().asta;
    const wanted = decideAssignment(scene, player_id, selectedTeam, price);
    if (isRefusal(wanted)) return wanted;
    if ((await line.beginSale(scene.auction, wanted.purchase_id)) !== 'written') return null;
    // Another device may have sold somebody right before, or be on its way with the same assignment.
    const present = desk.look();
    if (!present) return null;
    const purchase = isWritten(present, wanted)
      ? wanted
      : decideAssignment(present, player_id, selectedTeam, price);
    if (!isRefusal(purchase)) return { purchase, next_turn: nextTurnAfter(present, purchase) };
    await line.resetAuction(null, null, wanted.purchase_id);
    return purchase;
  }

  /** The turn first: phones with an older version then find a record at rest when the assignment goes. */
  async function endAssignment(
    { assignment }: Scene,
    next_turn: string | null,
    purchase?: Purchase,
  ): Promise<boolean> {
    const outcome = await line.resetAuction(null, next_turn, purchase?.purchase_id);
    // Refused after the purchase: another device has ended it, or a call has come into play, which keeps its turn.
    if (outcome !== 'written' && !(purchase && outcome === 'refused')) return false;
    return !assignment || (await line.removeAssign()) === 'written';
  }

  function leave(isChoiceOver: boolean): void {
    underway = null;
    desk.setAssigning(null);
    if (isChoiceOver && !desk.look()?.auction.player_id) desk.choose(null);
    desk.settle();
  }

  return {
    async onAssignPress(wanted) {
      beginning = desk.once(async (scene) => {
        const player_id = scene.activePlayerId;
        if (!player_id) return false;
        const refusal = mayAssign(scene, player_id);
        if (refusal) return desk.decline(refusal);
        desk.setAssigning(player_id);
        desk.show(astaStatusMap.ASSIGN);
        const price = assignmentPrice(scene, player_id, wanted);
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
        const begun = await begin(scene, player_id, price);
        if (!begun) return false;
        if (isRefusal(begun)) return desk.decline(begun);
        underway = begun;
        const { purchase, next_turn } = begun;
        if (!(await recordPurchase(desk, purchase))) return false;
        trackEvent('asta_giocatore_assegnato', {
          nome_giocatore: scene.players[player_id]?.name,
          asta_id: purchase.fantaleague_id,
          prezzo: purchase.price,
        });
        if (!(await endAssignment(scene, next_turn, purchase))) return false;
        leave(true);
        return true;
      });
      isConfirming = false;
      return isDone;
    },

    async cancelAssignment() {
      await desk.once(async (scene) => {
        if (!scene.isAdministrator || !assignedIn(scene)) return false;
        const { assignment } = scene;
        // This phone or another may have got as far as the purchase, and lost its line.
        const purchase = unfinishedSale(scene);
        if (purchase && !(await recordPurchase(desk, purchase))) return false;
        // Otherwise the turn stays as the server has it: a phone that has just woken up may know an old one.
        const next_turn = purchase ? nextTurnAfter(scene, purchase) : null;
        if (assignment && !(await endAssignment(scene, next_turn, purchase))) return false;
        leave(isDrawn(scene.league));
        return true;
      });
    },
  };
}
