import { LOWER_IS_BETTER_STATS } from '@/store/records/playerBounds';
import type { PlayerWithStats } from '@/store/records/players';
import { rankedValue } from './rankedValue';

/** Fewest first in rankings; the colour scales of these run the usual way. */
const ALSO_RANKED_FROM_LOWEST: readonly (keyof PlayerWithStats)[] = [
  'big_chances_missed',
  'own_goal',
  'goals_conceded_inside_the_box',
  'goals_conceded_outside_the_box',
];

type Condition = (player: PlayerWithStats) => boolean;

/**
 * A player's place among those who meet all conditions, and how many places there are. Players level with him
 * share his place and do not count; a player who is not ranked has no place.
 */
export function getPositionAndTotalForStat(
  players: readonly PlayerWithStats[],
  { player_id }: Pick<PlayerWithStats, 'player_id'>,
  statistic: keyof PlayerWithStats,
  filters: readonly Condition[] = [],
): { position: number | undefined; total: number } {
  const ranked = players.flatMap((player) => {
    const value = rankedValue(player, statistic);
    return value !== undefined && filters.every((meets) => meets(player)) ? [{ player, value }] : [];
  });
  const own = ranked.find(({ player }) => player.player_id === player_id)?.value;
  if (own === undefined) return { position: undefined, total: ranked.length };

  const lowerIsBetter = [...LOWER_IS_BETTER_STATS, ...ALSO_RANKED_FROM_LOWEST].some(
    (name) => name === statistic,
  );
  const better = ranked.filter(({ value }) => (lowerIsBetter ? value < own : value > own));
  const others = ranked.filter(({ value }) => value !== own);
  return { position: better.length + 1, total: others.length + 1 };
}
