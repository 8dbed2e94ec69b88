import type { MantraRole } from '@/store/records/players';
import type { MantraPlace } from '../modules/mantraModules';
import type { LineupPlayer } from './LineupPlayer';
import type { Placement } from './Placement';

interface Person<Player extends LineupPlayer> {
  player: Player;
  /** The role that he stands in comes first. */
  roles: readonly MantraRole[];
}

/**
 * Lets waiting players in, the first ones first, as long as those on the pitch can make room by moving to
 * other places that accept them. Nobody goes out.
 */
export function fillEmptyPlaces<Player extends LineupPlayer>(
  lineup: readonly Placement<Player>[],
  waiting: readonly Player[],
  places: readonly MantraPlace[],
): readonly Placement<Player>[] {
  if (lineup.length >= places.length) return lineup;
  const seats: (Person<Player> | undefined)[] = places.map(() => undefined);
  for (const { player, role } of lineup) {
    seat({ player, roles: [role, ...player.mantra_roles] }, seats, places);
  }
  const entered = waiting.filter((player) => seat({ player, roles: player.mantra_roles }, seats, places));
  if (entered.length === 0) return lineup;
  return [...lineup.map(({ player }) => player), ...entered].flatMap((player) => {
    const index = seats.findIndex((person) => person?.player === player);
    const place = places[index] ?? [];
    const role = seats[index]?.roles.find((own) => place.includes(own));
    return role ? { player, role, ruoliOccupati: [role, ...place.filter((other) => other !== role)] } : [];
  });
}

/** Whether the person has found a place, for which others may have moved. */
function seat<Player extends LineupPlayer>(
  person: Person<Player>,
  seats: (Person<Player> | undefined)[],
  places: readonly MantraPlace[],
  tried = new Set<number>(),
): boolean {
  return places.some((place, index) => {
    if (tried.has(index) || !person.roles.some((role) => place.includes(role))) return false;
    tried.add(index);
    const owner = seats[index];
    if (owner && !seat(owner, seats, places, tried)) return false;
    seats[index] = person;
    return true;
  });
}
