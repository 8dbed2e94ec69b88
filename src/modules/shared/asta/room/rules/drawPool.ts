import type { PlayerWithStats } from '@/store/records/players';
import { isSoldOut } from './isSoldOut';
import { hasBuyer } from './offers';
import type { Scene } from './Scene';

/** Of the role filter: every role. */
const everyRole = 'all';

/** Who can be drawn, in the season's order: nobody for whom no team can pay the price that he starts at. */
export function drawPool(
  scene: Scene,
  roleFilter: string | null,
  playersToSkip: readonly string[],
  startingPrice: (player_id: string) => number,
): PlayerWithStats[] {
  const isMantra = scene.league.asta_type === 'mantra';
  const hasRole = ({ role, mantra_roles }: PlayerWithStats) =>
    !roleFilter ||
    roleFilter === everyRole ||
    (isMantra ? mantra_roles.some((one) => one === roleFilter) : role === roleFilter);
  return Object.values(scene.players).filter(
    (player) =>
      hasRole(player) &&
      !playersToSkip.includes(player.player_id) &&
      !isSoldOut(scene, player.player_id) &&
      hasBuyer(scene, player.player_id, startingPrice(player.player_id)),
  );
}
