import type { Purchase, RosterSlot, TeamSummary } from '@/store/records/auctions';
import type { ClassicRole, PlayerWithStats } from '@/store/records/players';

type BoughtPlayer = Exclude<RosterSlot, Record<string, never>>;

type Roster = Record<ClassicRole, BoughtPlayer[]>;

type Records = Readonly<Record<string, PlayerWithStats | undefined>>;

/**
 * A team's players as its best eleven is made of them, the best first: by role out of its roster places, or in
 * mantra one list out of the auction's purchases.
 */
export function getFormazionePlayers(
  purchases: readonly Purchase[] | null | undefined,
  playersById: Records,
  fantateamId: string,
  isMantra: boolean,
  positions: TeamSummary['positions'] | undefined,
): Roster | PlayerWithStats[] {
  if (isMantra) {
    const bought = (purchases ?? []).flatMap(({ fantateam_id, player_id, price }) => {
      const player = fantateam_id === fantateamId && playersById[player_id];
      return player ? { ...player, price } : [];
    });
    return bought.sort(byValue('rating_mantra'));
  }
  const inRole = (role: ClassicRole) =>
    (positions?.[role] ?? [])
      .filter((slot): slot is BoughtPlayer => Boolean(slot.player_id && playersById[slot.player_id]))
      .sort(byValue('rating_classic'));
  return { P: inRole('P'), D: inRole('D'), C: inRole('C'), A: inRole('A') };
}

type Valued = Pick<PlayerWithStats, 'rating_classic' | 'rating_mantra' | 'price'>;

function byValue(rating: 'rating_classic' | 'rating_mantra') {
  return (one: Valued, other: Valued) =>
    (other[rating] ?? 0) - (one[rating] ?? 0) || (other.price ?? 0) - (one.price ?? 0);
}
