import type { PlayerTableRow } from '../table/PlayerTableRow';

/**
 * What rankings compare. Penalties are a text such as "10/12": there the ones scored count, and a player
 * without any is not ranked.
 */
export function rankedValue(player: PlayerTableRow, statistic: keyof PlayerTableRow): number | undefined {
  if (statistic === 'penalties') return Number.parseInt(player.penalties ?? '', 10) || undefined;
  const value = player[statistic];
  return typeof value === 'number' ? value : undefined;
}
