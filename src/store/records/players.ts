import type { GamestatsRow, MedianName, PlayerSeasonStats, PurchaseShareName } from './playerFile';
import type { BoundedStatistic, LastFiveStatistic } from './playerStatistics';
import type { TeamCode } from './teams';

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

/** A figure that nobody knows is null or absent, never not-a-number. */
type Figures<Name extends string> = { [name in Name]?: number | null };

export interface PlayerIdentity {
  player_id: string;
  name: string;
  /** The classic role in force, which strategies and leagues may change for some players. */
  role: ClassicRole;
  /** The classic role of the player file alone. */
  roles?: ClassicRole[];
  /** In display order, the main one first. */
  mantra_roles: MantraRole[];
  team?: TeamCode;
  team_name_short: TeamCode;
  /** Registered for the coming season. */
  active?: boolean;
  /** Left out of the season's file and fetched on its own. */
  extra?: boolean;
  /** In cm. */
  height?: number | string | null;
  date_of_birth?: string | null;
  /** In whole years. */
  player_age?: number;
  country?: string | null;
  preferred_foot?: string | null;
  jersey_number?: number | string | null;
  media?: unknown;
  player_image?: string;
  /** His number in the live match data and in exported rosters. */
  revidazurid_id?: number | string | null;
  f_def?: unknown;
  p_def?: unknown;
  /** From 1 to 5: likely to start, reliable, fit. */
  tit_index?: number | null;
  aff_index?: number | null;
  inf_index?: number | null;
}

export interface PlayerSeason {
  /** A list in the current season, one record in an earlier one. */
  stats?: PlayerSeasonStats[] | PlayerSeasonStats;
  /** The season's match days on which he was at a club, in order. */
  gamestats?: GamestatsRow[];
  /** The season's match days so far. */
  giornate?: number;
}

/** Of the official list, in credits, and what has changed since the start of the season. */
export type PriceChanges = Figures<
  'quotazione_start' | 'quotazione_mantra_start' | 'diff_quotazione' | 'diff_quotazione_mantra'
>;

export interface PlayerPrices
  extends Figures<'quotazione' | 'quotazione_mantra' | 'fvm_classic' | 'fvm_mantra'> {
  /** Market value in the manager game's credits; `fvm_classic` and `fvm_mantra` are out of 1000 credits. */
  fvm?: number;
  rating_classic?: number;
  rating_mantra?: number;
  xfmv?: number | null;
  /** What the selected league's owner paid: null without a league, absent for a player nobody owns. */
  price?: number | null;
  /** The owning team's name in the selected league, "Svincolato" for a player nobody owns. */
  owner?: string;
}

/** All in percent: of an auction's credits, and of the auctions. */
export type AuctionFigures = Figures<MedianName | PurchaseShareName>;

export interface SeasonTotals
  extends Figures<
    | 'presenze'
    | 'starts_eleven'
    | 'min_playing_time'
    | 'min_playing_time_per_match'
    | 'injured'
    | 'own_goal'
    | 'big_chances_missed'
    | 'headed_goals'
    | 'penalty_won'
    | 'gs'
    | 'saves'
    | 'rp'
    | 'clean_sheet'
    | 'goals_conceded_inside_the_box'
    | 'goals_conceded_outside_the_box'
    | 'errors_lead_goal_or_penalty'
    | 'mv'
    | 'fmv'
  > {
  /** Scored and taken, such as "3/4". */
  penalties?: string;
}

/** Null for whoever has no rated match. */
export type EventTotals = Figures<
  | 'gol_fatti'
  | 'gol_subiti'
  | 'rigori_parati'
  | 'amm'
  | 'esp'
  | 'assist'
  | 'cartellini'
  | 'bonus_malus'
  | 'bonus_frequency'
>;

export type LastFiveFigures = Figures<LastFiveStatistic>;

export type MatchRatios = Figures<
  | 'aerial_duels_won_per_match'
  | 'clearances_per_match'
  | 'duels_won_per_match'
  | 'balls_lost_per_match'
  | 'shots_per_match'
  | 'shots_on_target_per_match'
  | 'touches_per_match'
  | 'key_passes_per_match'
  | 'interceptions_per_match'
  | 'tackle_won_per_match'
  | 'cartellini_per_match'
  | 'recuperi_per_match'
  | 'fouls_per_match'
  | 'gs_per_match'
  | 'saves_per_match'
>;

/** From 0 to 100, but for the expected goals and assists. */
export type Percentages = Figures<
  | 'goal_conversion_percentage'
  | 'set_piece_conversion'
  | 'successful_dribbles_percentage'
  | 'accurate_passes_percentage'
  | 'accurate_crosses_percentage'
  | 'expected_goals'
  | 'expected_assists'
  | 'accurate_from_inside_the_box'
  | 'accurate_from_outside_the_box'
  | 'rp_percentage'
>;

/** In percent. */
export type MatchShares = Figures<
  | 'perc_match_with_vote'
  | 'perc_starts_eleven'
  | 'perc_match_over_6'
  | 'perc_match_over_6_half'
  | 'perc_match_with_bonus'
  | 'perc_match_without_cards'
  | 'perc_match_without_injures'
>;

/** All absent when the club has no next match. */
export interface PlayerNextMatch {
  /** Both clubs' codes, such as "ATA – BOL", the home club's first. */
  next_match?: string;
  next_match_full?: string;
  /** Long club names. */
  next_match_home_team?: string;
  next_match_away_team?: string;
  /** It will be played on another day. */
  next_match_postponed?: boolean;
}

/** Fantasy averages at home, away and when coming on as a substitute, known once the season's matches are. */
export type VenueAverages = Figures<'fmv_home' | 'fmv_away' | 'fmv_subin'>;

/** One player in one season. */
export interface PlayerWithStats
  extends PlayerIdentity,
    PlayerSeason,
    PlayerPrices,
    PriceChanges,
    AuctionFigures,
    SeasonTotals,
    EventTotals,
    LastFiveFigures,
    MatchRatios,
    Percentages,
    MatchShares,
    PlayerNextMatch,
    VenueAverages {
  season?: SeasonCode;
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
