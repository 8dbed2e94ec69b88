import type { Manager } from '../../state/game';
import { worldPlayers } from '../players';
import { seededId, seededRandom, shuffled } from '../random';
import { lastDay } from '../season';

const packSize = 5;
/** Whoever leaves the league in winter is in no pack. */
const packable = worldPlayers.filter((player) => player.lastDay === lastDay);

/** Gives the manager a pack of players; each reason gives its own ones. */
export function givePack(manager: Manager, reason: string) {
  const id = seededId(`pack/${manager.user_id}/${reason}`);
  const drawn = shuffled(packable, seededRandom(id)).slice(0, packSize);
  manager.packs = [...(manager.packs ?? []), { id, players: drawn.map(({ player_id }) => player_id) }];
}
