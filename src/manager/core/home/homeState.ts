import type { BRVInfo, BRVMatch } from '@/store/records/game';
import type { GameDay } from '@/store/records/matches';
import { END_DAY } from '../rules/gameConstants';

/** Never, for a date that the game has not given. */
const timeOf = (date?: string) => (date ? Date.parse(date) : Number.NaN);

/** Until its first match the day's team and lineup may be changed. */
export const isMarketOpen = (day: GameDay, now: number) => timeOf(day.end_current_transfer_market) > now;

/** Which parts of the game's home there are. */
export function homeState(
  info: BRVInfo,
  /** Undefined until they are known. */
  matches: readonly BRVMatch[] | undefined,
  day: GameDay,
  now: number,
) {
  const deadline = timeOf(day.end_current_transfer_market);
  const created = timeOf(info.created_at);
  const isOpen = isMarketOpen(day, now);
  return {
    isFinal: day.day === END_DAY,
    isOpen,
    hasMatches: Boolean(matches?.length),
    /** The creator of the day is known. */
    isDrawn: Boolean(matches?.[0]?.extracted),
    /** The team came when the week's matches had begun: it plays none of them. */
    isLate: matches?.length === 0 && deadline < created,
    /** The team may still be changed as a whole. */
    isNew: isOpen && created > timeOf(day.start_current_transfer_market),
  };
}

export type HomeState = ReturnType<typeof homeState>;
