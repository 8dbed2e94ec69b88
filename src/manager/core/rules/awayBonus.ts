import type { BRVMatch, MatchSide } from '@/store/records/game';
import { badgeOf } from '../../shared/badgeOf';

/** Points against a creator, by the level of the manager's badge. */
const rarities: readonly number[] = [0, 0.5, 1, 1.5, 2];

export const getRarity = (level: unknown): number => (typeof level === 'number' && rarities[level]) || 0;

/** 0 for a side without a badge. */
export const badgeLevel = (side: MatchSide | undefined) => badgeOf(side?.userItems)?.level ?? 0;

/** What the away side gets for its badge, as it is shown; `type` is "prev" for a day that is over. */
export function getAwayBonus(match: BRVMatch, type?: string): string | number {
  if (type === 'prev') return match.away_bonus || 0;
  const level = match.type === 'creator' && badgeLevel(match.team_away_info);
  return level ? `+${getRarity(level)}` : '0';
}
