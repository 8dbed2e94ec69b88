import type { GameDay } from '@/store/records/matches';
import { END_DAY, LAST_MATCH_DAY } from '../../core/rules/gameConstants';

const timeOf = (date?: string) => (date ? Date.parse(date) : Number.NaN);

export interface MarketWindow {
  state: 'open' | 'closed' | 'over';
  /** When the state changes next, in ms; nothing while the game has not told. */
  nextChange?: number;
}

/** Whether the day's market is open at that time. */
export function marketWindow(day: GameDay, now: number): MarketWindow {
  if (day.day === END_DAY) return { state: 'over' };
  const start = timeOf(day.start_current_transfer_market);
  const end = timeOf(day.end_current_transfer_market);
  if (day.day === LAST_MATCH_DAY && end <= now) return { state: 'over' };
  const next = timeOf(day.start_next_transfer_market);
  if (start <= now && now < end) return { state: 'open', nextChange: end };
  return { state: 'closed', nextChange: [start, next].find((time) => time > now) };
}
