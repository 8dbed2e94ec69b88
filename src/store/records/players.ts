import type { BoundedStatistic } from './playerStatistics';

export type ClassicRole = 'P' | 'D' | 'C' | 'A';
export type MantraRole = 'Por' | 'Ds' | 'Dc' | 'B' | 'Dd' | 'E' | 'M' | 'C' | 'W' | 'T' | 'A' | 'Pc';
export type RuleSet = 'classic' | 'mantra';

/** A season's code, such as "s_24_25". */
export type SeasonCode = string;

/** "serie-a", or the players of other European leagues. */
export type PlayerSet = 'serie-a' | 'euroleghe';

/** Whether the league plays with the defence modifier, which moves the average auction prices. */
export type PriceModifier = 'mod_classic' | 'no_mod';

/** The league sizes for which average auction prices exist. */
export type LeagueSize = '8' | '10' | '12';

/** One player in one season. */
export interface PlayerWithStats extends Partial<Record<BoundedStatistic, number | null>> {
  player_id: string;
  name: string;
  role: ClassicRole;
  mantra_roles: MantraRole[];
  team_name_short: string;
  season?: SeasonCode;
  /** The season's match days so far. */
  giornate?: number;

  /** What the selected league's owner paid: null without a league, absent for a player nobody owns. */
  price?: number | null;
  /** The owning team's name in the selected league, "Svincolato" for a player nobody owns. */
  owner?: string;

  /** Fantasy averages at home, away and when coming on as a substitute. */
  fmv_home?: number | null;
  fmv_away?: number | null;
  fmv_subin?: number | null;

  rating_classic?: number;
  rating_mantra?: number;
  /** Market value in the manager game's credits. */
  fvm?: number;
}

export type PlayersBySeason = Record<SeasonCode, PlayerWithStats[]>;

type Bounds = Partial<Record<BoundedStatistic, number>>;

/**
 * Between `min` and `max` a colour scale runs from bad to good, so `min` is the larger number where less is
 * better.
 */
export interface StatisticBounds {
  min: Bounds;
  max: Bounds;
}

export type BoundsBySeason = Record<SeasonCode, Record<ClassicRole, StatisticBounds>>;
