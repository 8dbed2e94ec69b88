import type { ClassicRole, LeagueSize, MantraRole, SeasonCode } from './players';
import type { TeamCode } from './teams';

/** A player's totals in one season. Goals (`gf`) leave out penalties scored (`r_plus`). */
export interface PlayerSeasonStats
  extends Partial<
    Record<
      | 'presenze'
      | 'starts_eleven'
      | 'mv'
      | 'fmv'
      | 'gf'
      | 'gs'
      | 'rp'
      | 'penalty_faced'
      | 'r_plus'
      | 'r_minus'
      | 'au'
      | 'assist'
      | 'amm'
      | 'esp'
      | 'injured'
      | 'min_playing_time'
      | 'aerial_duels_won'
      | 'total_duels_won'
      | 'possession_lost'
      | 'total_shots'
      | 'shots_on_target'
      | 'touches'
      | 'key_passes'
      | 'clearances'
      | 'interceptions'
      | 'tackles_won'
      | 'saves'
      | 'fouls'
      | 'goal_conversion_percentage'
      | 'set_piece_conversion'
      | 'successful_dribbles_percentage'
      | 'accurate_passes_percentage'
      | 'accurate_crosses_percentage'
      | 'total_cross'
      | 'shots_from_inside_the_box'
      | 'goals_from_inside_the_box'
      | 'shots_from_outside_the_box'
      | 'goals_from_outside_the_box'
      | 'headed_goals'
      | 'penalty_won'
      | 'expected_goals'
      | 'expected_assists'
      | 'big_chances_missed'
      | 'error_lead_to_goal'
      | 'penalty_conceded'
      | 'clean_sheet'
      | 'goals_conceded_inside_the_box'
      | 'goals_conceded_outside_the_box',
      number | null
    >
  > {
  season?: SeasonCode;
}

/** What a player did on one match day. Counts are null on days that he missed. */
export interface MatchDayFigures
  extends Partial<
    Record<
      | 'vote'
      | 'gol_fatti'
      | 'gol_subiti'
      | 'rigori_parati'
      | 'rigori_sbagliati'
      | 'rigori_fatti'
      | 'autogol'
      | 'amm'
      | 'esp'
      | 'ass'
      | 'gol_vittoria'
      | 'gol_pareggio'
      | 'min_giocati'
      | 'sub_in'
      | 'sub_out'
      | 'quotazione'
      | 'quotazione_mantra',
      number | null
    >
  > {
  /** Took part without a rating. */
  no_vote?: boolean | number | null;
  titolare?: boolean | number | null;
  /** Why the player was absent: "doubtful" or "out". */
  missed?: string | null;
  /** "titolare", "entrato", "infortunato", "squalificato" or another text. */
  state?: string | null;
  /** The match was postponed and the rating awarded. */
  politico?: boolean | number | null;
}

/** One player's match day in a season. */
export interface GamestatsRow extends MatchDayFigures {
  player_id: string;
  player_name?: string;
  season: SeasonCode;
  /** From 1 to 38. */
  day: number;
}

/** Rules, league size and, in classic auctions, whether the defence modifier counts. */
type AuctionKind = `classic_${LeagueSize}_${'mod' | 'no_mod'}` | `mantra_${LeagueSize}`;

/** Average auction prices of the whole season, or of the auctions before, after and well after its start. */
export type MedianName = `${AuctionKind}_median${'' | '_pre' | '_post' | '_1_set'}`;

/** In how many of the auctions somebody bought the player. */
export type PurchaseShareName = `perc_${AuctionKind}`;

/** One player as the player files and the list of players missing from them carry him. */
export interface PlayerFileRecord {
  player_id: string;
  name: string;
  role: ClassicRole;
  mantra_roles?: MantraRole[];
  team_name_short: TeamCode;
  /** The last season for which he is registered. */
  season?: SeasonCode;
  height?: number | string | null;
  date_of_birth?: string | null;
  country?: string | null;
  preferred_foot?: string | null;
  jersey_number?: number | string | null;
  media?: unknown;
  /** From 1 to 5: likely to start, reliable, fit. */
  tit_index?: number | null;
  aff_index?: number | null;
  inf_index?: number | null;
  quotazione?: number | null;
  quotazione_mantra?: number | null;
  quotazione_start?: number | null;
  quotazione_mantra_start?: number | null;
  /** Prices among the players of all European leagues. */
  el_quotazione?: number | null;
  el_quotazione_mantra?: number | null;
  /** Out of 1000 credits. */
  fvm?: number | null;
  fvm_mantra?: number | null;
  /** His number in the live match data and in exported rosters. */
  revidazurid_id?: number | string | null;
  f_def?: unknown;
  p_def?: unknown;
  /** A list in the current season's file, one record in an earlier season's. */
  stats?: PlayerSeasonStats[] | PlayerSeasonStats;
  /** By match day, 1 to 38; place 0 means nothing. */
  gamestats?: { [Figure in keyof MatchDayFigures]?: MatchDayFigures[Figure][] };
  /** 35 average auction prices as fractions of the credits, then 9 purchase percentages. */
  medians?: number[];
}

/** The same with his match days in order and the auction figures by their names. */
export interface ConvertedPlayer
  extends Omit<PlayerFileRecord, 'gamestats'>,
    Partial<Record<MedianName | PurchaseShareName, number>> {
  gamestats: GamestatsRow[];
  /** Left out of the season's file and fetched on its own. */
  extra?: boolean;
}
