import type { PlayerTableRow } from '../PlayerTableRow';

export type Advice = 'up' | 'down' | 'bet';

/** What a press makes of an advice; null takes it back. */
export function nextAdvice(advice: PlayerTableRow['advise']): Advice | null {
  if (advice === 'up') return 'down';
  if (advice === 'down') return 'bet';
  return advice === 'bet' ? null : 'up';
}
