import { LOWER_IS_BETTER_STATS } from '@/store/playerBounds';
import type { PlayerWithStats } from '@/store/records/players';
import { rankedValue } from './rankedValue';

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

  const lowerIsBetter = LOWER_IS_BETTER_STATS.some((name) => name === statistic);
  const better = ranked.filter(({ value }) => (lowerIsBetter ? value < own : value > own));
  const others = ranked.filter(({ value }) => value !== own);
  return { position: better.length + 1, total: others.length + 1 };
}
