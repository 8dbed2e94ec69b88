import type { PlayerTableRow } from '@/players/table/PlayerTableRow';

/** The row's value in the column or under the key of that name; null counts as absent. */
export function fieldOf(row: PlayerTableRow, name: string): unknown {
  return (row as unknown as Record<string, unknown>)[name] ?? undefined;
}
