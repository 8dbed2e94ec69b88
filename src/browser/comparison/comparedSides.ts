import appConfig from '@/config';
import type { StatisticCategory, StatisticId } from '@/players/catalogue/advancedStats';
import type { ClassicRole, PlayersBySeason, PlayerWithStats, SeasonCode } from '@/store/records/players';
import type { Pair } from './comparisons';

/** One of the two players in the season that his side shows. */
export interface ComparedSide {
  season: SeasonCode;
  /** Absent if he did not play in it, and as long as it is being loaded. */
  record?: PlayerWithStats;
  isLoading: boolean;
  role?: ClassicRole;
}

export type BothSides = readonly [left: ComparedSide, right: ComparedSide];

export function comparedSide(player: Pair[0], season: SeasonCode, players: PlayersBySeason): ComparedSide {
  const isLoading = Boolean(player) && !players[season];
  const record = players[season]?.find(({ player_id }) => player_id === player?.player_id);
  // The groups of statistics stay in their places while a season is being loaded.
  return { season, record, isLoading, role: isLoading ? player?.role : record?.role };
}

const everybodys: readonly StatisticCategory[] = ['fanta', 'general'];

const groupsByRole: Readonly<Record<ClassicRole, StatisticCategory>> = {
  D: 'defense',
  C: 'attack',
  A: 'attack',
  P: 'goalkeeper',
};

/** The groups of statistics that say something about one of the two. */
export function groupsFor(sides: BothSides): StatisticCategory[] {
  const ofRoles = sides.map(({ role }) => role && groupsByRole[role]);
  const order = ['defense', 'attack', 'goalkeeper'] as const;
  return [...everybodys, ...order.filter((group) => ofRoles.includes(group))];
}

/** The season's last match day so far. `nextDay` is 0 when the current season has none left. */
export function lastPlayedDay(season: SeasonCode, nextDay: number | undefined): number | undefined {
  if (season !== appConfig.currentSeason || nextDay === 0) return SEASON_DAYS;
  return nextDay && nextDay - 1;
}

const SEASON_DAYS = 38;

/** Nobody has an average of 0: it stands for none. */
const averages: readonly StatisticId[] = ['mv', 'fmv', 'mv_5', 'fmv_5'];

export function getValue(value: unknown, id: StatisticId): string {
  const isMissing = value === null || value === undefined || (value === 0 && averages.includes(id));
  return isMissing ? '-' : String(value);
}
