/*
 * Works out, for each season and classic role, the two ends of the scale on which a player's
 * statistics are judged. Players are split by role, then filtered once for season figures and once
 * for the last five match days, and `addBounds` writes both groups into one object. Results are
 * remembered by the identity of the season's list, so callers share the returned objects and must
 * not change them.
 */
import appConfig from '@/config';
import { type BoundedStatistic, LAST_FIVE_STATISTICS, SEASON_STATISTICS } from './playerStatistics';
import type {
  BoundsBySeason,
  ClassicRole,
  PlayersBySeason,
  PlayerWithStats,
  SeasonCode,
  StatisticBounds,
} from './players';

export const LOWER_IS_BETTER_STATS: readonly BoundedStatistic[] = [
  'gol_subiti',
  'amm',
  'esp',
  'injured',
  'balls_lost_per_match',
  'cartellini',
  'cartellini_per_match',
  'errors_lead_goal_or_penalty',
  'fouls_per_match',
  'gs',
  'gs_per_match',
  'gol_subiti_5',
  'amm_5',
  'esp_5',
  'injured_5',
];

/** These scales do not follow the players. */
const FIXED_BOUNDS: StatisticBounds = {
  min: { perc_match_with_vote: 0, perc_match_without_cards: 50, perc_match_without_injures: 0 },
  max: { perc_match_with_vote: 95, perc_match_without_cards: 95, perc_match_without_injures: 90 },
};

/** Bounds already computed; a season's list is never changed in place, only replaced. */
const known = new WeakMap<PlayerWithStats[], Record<ClassicRole, StatisticBounds>>();

/** The 5th and 95th percentile of every statistic among the players of one season and classic role. */
export function getMinMax(
  players: PlayersBySeason,
  seasons: SeasonCode[] = [appConfig.currentSeason],
): BoundsBySeason {
  // A season that is not loaded gets a new empty list on each call, so it yields the fixed bounds
  // and is never found in `known`.
  return Object.fromEntries(seasons.map((season) => [season, seasonBounds(players[season] ?? [])]));
}

function seasonBounds(players: PlayerWithStats[]): Record<ClassicRole, StatisticBounds> {
  const remembered = known.get(players);
  if (remembered) return remembered;
  const ofRole = (role: ClassicRole) => roleBounds(players.filter((player) => player.role === role));
  const bounds = { P: ofRole('P'), D: ofRole('D'), C: ofRole('C'), A: ofRole('A') };
  known.set(players, bounds);
  return bounds;
}

function roleBounds(players: PlayerWithStats[]): StatisticBounds {
  const bounds: StatisticBounds = { min: {}, max: {} };
  addBounds(bounds, SEASON_STATISTICS, players.filter(isRegular));
  addBounds(
    bounds,
    LAST_FIVE_STATISTICS,
    players.filter((player) => (player.presenze_5 ?? 0) >= 1),
  );
  // Comes after both `addBounds` calls so that the fixed scales win over computed ones.
  Object.assign(bounds.min, FIXED_BOUNDS.min);
  Object.assign(bounds.max, FIXED_BOUNDS.max);
  return bounds;
}

/** Has played on more than 30 % of the match days. */
export function isRegular({ presenze, giornate }: PlayerWithStats): boolean {
  // With 0 of 0 match days the quotient is not a number and the comparison fails.
  return presenze != null && giornate != null && presenze / giornate > 0.3;
}

function addBounds(
  { min, max }: StatisticBounds,
  statistics: readonly BoundedStatistic[],
  players: PlayerWithStats[],
): void {
  for (const statistic of statistics) {
    // Absent values must go first, as a typed array would turn null into 0. Its `sort` compares
    // numbers, where a plain array's would compare texts.
    const values = Float64Array.from(
      players.map((player) => player[statistic]).filter((value) => value != null),
    ).sort();
    // For 20 values the places are 1 and 19, the second smallest and the largest; for 19 they are
    // 0 and 18, so nothing is cut off.
    const low = values[Math.floor((values.length * 5) / 100)];
    const high = values[Math.floor((values.length * 95) / 100)];
    // Without values the statistic gets no key at all.
    if (low === undefined || high === undefined) continue;
    const lowerIsBetter = LOWER_IS_BETTER_STATS.includes(statistic);
    min[statistic] = lowerIsBetter ? high : low;
    max[statistic] = lowerIsBetter ? low : high;
  }
}
