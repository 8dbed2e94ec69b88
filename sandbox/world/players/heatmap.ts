/*
 * Scatters points around the zones of a player's roles, in proportion to his minutes. The seed is
 * season and player, so a heatmap can be rebuilt without storing it.
 */
import type { Heatmap } from '@/api/main/players';
import type { MantraRole, SeasonCode } from '@/store/records/players';
import { seededRandom } from '../random';
import { pick } from './draws';
import type { WorldPlayer } from './squad';

/** Where each role plays when his team attacks to the right, in percent of the pitch from its lower left. */
const zones: Record<MantraRole, { x: number; y: number }> = {
  Por: { x: 7, y: 50 },
  Dc: { x: 24, y: 50 },
  B: { x: 30, y: 35 },
  Ds: { x: 36, y: 84 },
  Dd: { x: 36, y: 16 },
  E: { x: 54, y: 14 },
  M: { x: 42, y: 50 },
  C: { x: 54, y: 48 },
  W: { x: 68, y: 20 },
  T: { x: 68, y: 52 },
  A: { x: 75, y: 58 },
  Pc: { x: 83, y: 50 },
};
/**
 * 90 minutes give 9 points.
 */
const minutesPerPoint = 10;

/** The longer he has played, the more points. */
export function heatmap(player: WorldPlayer, season: SeasonCode, minutes: number): Heatmap {
  const random = seededRandom(`heatmap/${season}/${player.player_id}`);
  // A goalkeeper strays at most 9 from his centre, others 45, as the sum below lies within 1.5
  // either way.
  const reach = player.role === 'P' ? 6 : 30;
  const around = (centre: number) => {
    // Adding three draws makes points near the centre likelier than distant ones.
    const away = (random() + random() + random() - 1.5) * reach;
    // Held within the pitch and rounded to one decimal.
    return Math.round(10 * Math.min(Math.max(centre + away, 0), 100)) / 10;
  };
  const points = Array.from({ length: Math.round(minutes / minutesPerPoint) }, () => {
    const role = pick(player.mantra_roles, random) ?? 'C';
    const { x, y } = zones[role];
    // These zones are given for the right or centre-right; a left-footed W goes from y 20 to 80.
    const isOnTheLeft = player.preferred_foot === 'left' && (role === 'E' || role === 'W' || role === 'B');
    return { x: around(x), y: around(isOnTheLeft ? 100 - y : y), count: 1 + Math.floor(5 * random()) };
  });
  return { points };
}
