import type { PlayerWithStats } from '@/store/records/players';
import { findNameStartingWith } from '../../calls/findNameStartingWith';
import { astaStatusMap } from '../../records/constants';
import type { Desk } from '../Desk';
import type { Room, RoomServices } from '../Room';
import { mayAssign } from '../rules/decideAssignment';
import { decideTableCall } from '../rules/decideCall';
import { drawPool } from '../rules/drawPool';
import { lowestBid } from '../rules/offers';
import { isRefusal, refuse, silently } from '../rules/Refusal';
import type { Scene } from '../rules/Scene';
import { sendFirstCall } from './bidding';

/** Of those who can be drawn. */
type Choice = (pool: readonly PlayerWithStats[]) => PlayerWithStats | undefined;

type Drawing = Pick<Room, 'onCallRandom' | 'onCallAlphabetic' | 'onAssignRandom' | 'onAssignAlphabetic'>;

export function openDrawing(desk: Desk, { store }: Pick<RoomServices, 'store'>): Drawing {
  const atRandom: Choice = (pool) => pool[Math.floor(Math.random() * pool.length)];
  const byLetter: Choice = (pool) => findNameStartingWith(pool, store.getState().asta.letterToStart || 'A');

  function draw(
    scene: Scene,
    choose: Choice,
    startingPrice: (player_id: string) => number,
  ): string | undefined {
    const { asta, persisted } = store.getState();
    const skipped = persisted.playersToSkip?.[scene.league.fantaleague_id] ?? [];
    return choose(drawPool(scene, asta.roleFilter, skipped, startingPrice))?.player_id;
  }

  async function call(choose: Choice): Promise<void> {
    await desk.once(async (scene) => {
      if (!scene.isAdministrator) return desk.decline(silently);
      const player_id = draw(scene, choose, (id) => lowestBid(scene, id));
      if (!player_id) return desk.decline(refuse('nobody_to_draw_text'));
      const drawn = decideTableCall(scene, player_id);
      if (isRefusal(drawn)) return desk.decline(drawn);
      return sendFirstCall(desk, scene, player_id, drawn, scene.league.counter_time_first);
    });
  }

  /** The room learns of it only by the purchase. */
  async function assign(choose: Choice): Promise<void> {
    await desk.once(async (scene) => {
      // Whoever assigns him sets the price.
      const player_id = draw(scene, choose, () => 1);
      if (!player_id) return desk.decline(refuse('nobody_to_draw_text'));
      const refusal = mayAssign(scene, player_id);
      if (refusal) return desk.decline(refusal);
      desk.setAssigning(player_id);
      desk.choose(player_id);
      desk.show(astaStatusMap.ASSIGN);
      return true;
    });
  }

  return {
    onCallRandom: () => call(atRandom),
    onCallAlphabetic: () => call(byLetter),
    onAssignRandom: () => assign(atRandom),
    onAssignAlphabetic: () => assign(byLetter),
  };
}
