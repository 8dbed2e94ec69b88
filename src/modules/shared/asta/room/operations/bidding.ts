import { astaStatusMap } from '../../records/constants';
import { findNextTurn } from '../../turns/findNextTurn';
import type { Desk } from '../Desk';
import type { Room } from '../Room';
import { decideCall, type FirstCall } from '../rules/decideCall';
import { decideRaise } from '../rules/decideRaise';
import { mayFold } from '../rules/mayFold';
import { openingOrder, raisedOrder } from '../rules/orders';
import { isRefusal, refuse } from '../rules/Refusal';
import type { Scene } from '../rules/Scene';
import { writtenEnd } from '../rules/sales';
import { foldTeam } from './foldTeam';

type Bidding = Pick<Room, 'callPlayer' | 'handleCancelPlayer' | 'raiseOffer' | 'foldOffer'>;

/** Puts a player up at the price and for the team that a rule has settled. */
export async function sendFirstCall(
  { line }: Desk,
  scene: Scene,
  player_id: string,
  { price, fantateam_id }: FirstCall,
  timer_in_sec?: number,
): Promise<boolean> {
  const outcome = await line.firstCall({
    player_id,
    price,
    fantateam_id,
    raise_state: openingOrder(scene, player_id, price, fantateam_id),
    turnOf: scene.isAdministrator ? null : fantateam_id,
    timer_in_sec,
  });
  return outcome === 'written';
}

export const openBidding = (desk: Desk): Bidding => ({
  async callPlayer(price, player_id) {
    await desk.once(async (scene) => {
      const call = decideCall(scene, player_id, price);
      return isRefusal(call) ? desk.decline(call) : sendFirstCall(desk, scene, player_id, call);
    });
  },

  async handleCancelPlayer() {
    await desk.once(async (scene) => {
      const { auction, isAdministrator, state } = scene;
      const isOffered = state === astaStatusMap.RUNNING || state === astaStatusMap.TO_CONFIRM;
      if (!isAdministrator || !auction.player_id || !isOffered) return false;
      // Half of the sale went through: all that is left is to confirm it again.
      if (writtenEnd(scene, auction.player_id)) return desk.decline(refuse('player_already_taken_text'));
      desk.show(astaStatusMap.WAITING);
      const { next_turn, teamsToSkip } = auction;
      // Whoever has been taken out since he called would be waited for.
      const isOut = next_turn !== null && teamsToSkip.includes(next_turn);
      const caller = isOut ? findNextTurn(scene.league, next_turn, scene.summaries, teamsToSkip) : null;
      return (await desk.line.resetAuction(auction.player_id, caller)) === 'written';
    });
  },

  async raiseOffer(increment = 1) {
    await desk.once(async (scene) => {
      const bid = decideRaise(scene, increment);
      if (isRefusal(bid)) return desk.decline(bid);
      const { player_id, price, fantateam_id } = bid;
      const outcome = await desk.line.raise({
        ...bid,
        order:
          scene.league.raise_mode === 'ordered'
            ? (present) => raisedOrder(scene, present, player_id, price, fantateam_id)
            : null,
        anyTurn: scene.isAdministrator,
      });
      return outcome === 'written';
    });
  },

  async foldOffer(fantateam_id) {
    await desk.once(
      async (scene) =>
        mayFold(scene, fantateam_id) && (await foldTeam(desk, scene, fantateam_id, false)) === 'written',
    );
  },
});
