import type { WorldPlayer } from '../players';
import { worldPlayers } from '../players';
import { seededRandom } from '../random';

export const usualBudget = 500;
/** Market values count out of 1000 credits. */
const valueScale = 1000;

/** In game credits; nobody has a price who has left the league. */
export function priceOf(player: WorldPlayer, day: number): number | undefined {
  if (player.lastDay < day) return undefined;
  const change = Math.round(2 * seededRandom(`price/${player.player_id}/${day}`)() - 1);
  return Math.max(1, Math.round((player.fvm * usualBudget) / valueScale) + change);
}

const byId = new Map(worldPlayers.map((player) => [player.player_id, player]));

export const playerById = (player_id: unknown) => byId.get(String(player_id));
