import type { BRVLeaderboard } from '@/api/game/rankings';

export interface Standing {
  name?: string;
  main_color?: string;
  secondary_color?: string;
  /** Credits for the next season. */
  bonus?: number;
}

/** The last places up to which a team keeps its division, and goes up. */
const LAST_SAFE = 7;
const LAST_PROMOTED = 3;

/** Where the manager starts the next season. Nobody goes up from the top division, or down from the last one. */
export function finalStanding(leaderboard: BRVLeaderboard): Standing {
  const { brv_league_id, position } = leaderboard;
  const isPlaced = Number.isFinite(position) && position > 0;
  if (isPlaced && position > LAST_SAFE && leaderboard.regation) {
    return {
      name: leaderboard.regation,
      main_color: leaderboard.regation_main_color,
      secondary_color: leaderboard.regation_secondary_color,
      bonus: leaderboard.regation_bonus,
    };
  }
  if (isPlaced && position <= LAST_PROMOTED && brv_league_id !== 1) {
    return {
      name: leaderboard.promotion,
      main_color: leaderboard.promotion_main_color,
      secondary_color: leaderboard.promotion_secondary_color,
      bonus: leaderboard.promotion_bonus,
    };
  }
  return leaderboard;
}
