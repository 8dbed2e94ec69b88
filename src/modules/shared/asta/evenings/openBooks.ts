import type { AuctionLeague, Purchase } from '@/store/records/auctions';
import type { ClassicRole } from '@/store/records/players';
import type { PlayersById } from '../selectors';
import { groupsOf } from '../testing/groupsOf';

const everyRole: readonly ClassicRole[] = ['P', 'D', 'C', 'A'];

/** The league's teams as the referee counts them: by its rules alone, never by the room's own sums. */
export function openBooks(league: AuctionLeague, players: PlayersById, purchases: readonly Purchase[]) {
  const { fantateams: teams } = league;

  function standing(fantateam_id: string) {
    const own = purchases.filter((purchase) => purchase.fantateam_id === fantateam_id);
    const credits = teams.find((team) => team.fantateam_id === fantateam_id)?.max_credits ?? 0;
    return {
      roles: own.flatMap(({ player_id }) => players[player_id]?.role ?? []),
      left: credits - own.reduce((sum, { price }) => sum + price, 0),
    };
  }

  const countGroups = (roles: readonly ClassicRole[]) =>
    groupsOf(league).map((group) => ({
      ...group,
      owned: roles.filter((role) => group.roles.includes(role)).length,
    }));

  /** Whether the team has a place for such a player, and after him a credit for each one whom it still needs. */
  function canPay(fantateam_id: string, role: ClassicRole, price: number): boolean {
    const { roles, left } = standing(fantateam_id);
    const groups = countGroups([...roles, role]);
    const needed = groups.reduce((sum, { min, owned }) => sum + Math.max(0, min - owned), 0);
    return groups.every(({ max, owned }) => owned <= max) && left - price >= needed;
  }

  const canBuy = (fantateam_id: string) => everyRole.some((role) => canPay(fantateam_id, role, 1));

  return {
    canPay,
    canBuy,
    /** The next team round the table that still buys and is not left out; none when there is no such team. */
    callerAfter(current: string | null, skipped: readonly string[]): string | undefined {
      const ids = teams.map(({ fantateam_id }) => fantateam_id);
      const place = current ? ids.indexOf(current) + 1 : 0;
      return [...ids.slice(place), ...ids.slice(0, place)].find((id) => canBuy(id) && !skipped.includes(id));
    },
    isOver: () => !teams.some(({ fantateam_id }) => canBuy(fantateam_id)),
    /** What is wrong with a team at the evening's end. */
    findFault(fantateam_id: string): string | undefined {
      const { roles, left } = standing(fantateam_id);
      const wrong = countGroups(roles).find(({ min, max, owned }) => owned < min || owned > max);
      if (wrong)
        return `has ${roles.sort().join('')}: ${wrong.owned} ${wrong.roles.join('')}, not ${wrong.min} to ${wrong.max}`;
      return left < 0 ? `has spent ${-left} too much` : undefined;
    },
  };
}
