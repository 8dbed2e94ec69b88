import type { BRVRosterEntry } from '@/store/records/game';
import type { MarketPlayer, MarketPlayers } from './marketPlayers';
import type { Side, Slot } from './slots';

interface MarketState {
  players: MarketPlayers;
  roster: readonly BRVRosterEntry[];
  slots: readonly Slot[];
}

interface Offer {
  offered: MarketPlayer[];
  /** Those among them who are the manager's already. */
  taken: string[];
}

/** Whom the manager can release or buy there. Whoever stands on the slot's other side says in which role. */
export function offeredPlayers({ players, roster, slots }: MarketState, place: number, side: Side): Offer {
  const other = slots[place]?.[side === 'old_players' ? 'new_players' : 'old_players'];
  const role = other && players[other]?.role;
  const chosen = slots.flatMap((slot) => slot[side] ?? []);
  const owned = roster.map(({ player_id }) => player_id);
  const isOfRole = (player: MarketPlayer) => !role || player.role === role;
  if (side === 'old_players') {
    const own = owned.flatMap((player_id) => players[player_id] ?? []);
    return { offered: own.filter((one) => isOfRole(one) && !chosen.includes(one.player_id)), taken: [] };
  }
  const inLeague = Object.values(players).flatMap((player) => (player?.team ? player : []));
  return {
    offered: inLeague
      .filter(isOfRole)
      .map((player) => (player.actual_fvm === undefined ? { ...player, used: true } : player)),
    taken: [...owned, ...chosen],
  };
}
