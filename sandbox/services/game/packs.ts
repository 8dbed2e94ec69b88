/*
 * Lists a manager's unopened packs and opens them. Both work on the manager's own packs: a pack
 * stays there until openPack removes it and adds its players to unlockedPlayers, so a second call
 * with the same id is refused.
 */
import type { BRVPack } from '@/api/game/development';
import type { Call } from '../../http/call';
import type { Account } from '../../state/state';
import { playerById } from '../../world/game/prices';
import { managerOf, refuseWithoutTeam } from './managers';
import { refuse } from './refuse';

export function listPacks(call: Call, account: Account): BRVPack[] {
  const { packs = [] } = managerOf(call, account) ?? {};
  return packs.map(({ id, players }) => ({
    id,
    brv_consumable_contents: players.map((content_id) => {
      const player = playerById(content_id);
      return { content_id, brv_pack_players: { name: player?.name, role: player?.role } };
    }),
  }));
}

/** Its players join the manager's collection. */
export function openPack(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  const id = call.requiredText('id');
  const { packs = [], unlockedPlayers = [] } = manager;
  const pack = packs.find((one) => one.id === id);
  if (!pack) return refuse('OPENED', 'Hai già aperto questo pacchetto');
  manager.packs = packs.filter((one) => one !== pack);
  // The Set keeps a player who was unlocked before from appearing twice: [1, 2] and [2, 3] become
  // [1, 2, 3].
  manager.unlockedPlayers = [...new Set([...unlockedPlayers, ...pack.players])];
  return {};
}
