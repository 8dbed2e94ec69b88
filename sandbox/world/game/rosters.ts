import type { BRVRosterEntry } from '@/store/records/game';
import type { ClassicRole } from '@/store/records/players';
import { type WorldPlayer, worldPlayers } from '../players';
import { seededRandom, shuffled } from '../random';
import { priceOf } from './prices';

/** Places on the pitch and on the bench. */
const places: Record<ClassicRole, [pitch: number, bench: number]> = {
  P: [1, 2],
  D: [4, 4],
  C: [3, 5],
  A: [3, 3],
};
export const rosterCounts: Record<ClassicRole, number> = { P: 3, D: 8, C: 8, A: 6 };

/** The dearest players for the places on the pitch and on the bench: a whole roster stays within the budget. */
const dearest = [32, 10];

let lastPriced: { day: number; offered: { player: WorldPlayer; price: number }[] } | undefined;

/** Remembers a day's prices: many rosters are drawn at once. */
function pricedPlayers(day: number) {
  if (lastPriced?.day !== day) {
    const offered = worldPlayers.map((player) => ({
      player,
      price: priceOf(player, day) ?? Number.POSITIVE_INFINITY,
    }));
    lastPriced = { day, offered };
  }
  return lastPriced.offered;
}

/** For somebody whom nobody plays for; as a 4-3-3, the bench after the eleven. */
export function drawnRoster(name: string, day: number): BRVRosterEntry[] {
  const random = seededRandom(`roster/${name}`);
  const roles = Object.keys(places) as ClassicRole[];
  const taken = new Set<string>();
  const draw = (part: 0 | 1) =>
    roles.flatMap((role) => {
      const offered = pricedPlayers(day)
        .filter(({ player, price }) => player.role === role && price <= (dearest[part] ?? 0))
        .filter(({ player }) => !taken.has(player.player_id));
      const good = offered.sort((one, other) => other.player.quality - one.player.quality).slice(0, 40);
      return shuffled(good, random)
        .slice(0, places[role][part])
        .map(({ player: { player_id }, price }) => {
          taken.add(player_id);
          return { player_id, start_price: price };
        });
    });
  return [...draw(0), ...draw(1)];
}
