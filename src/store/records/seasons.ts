import type { ImageURISource } from 'react-native';
import type { Referee } from './matches';
import type { ClassicRole, MantraRole, RuleSet } from './players';

/** A user's league through the season. */
export interface Season {
  season_id: string;
  name: string;
  season_type: RuleSet;
  /** Only on a league imported from the outside platform. */
  revidazurid_lega_id?: string | null;
  updated_at?: string;
}

export interface SeasonTeamPlayer {
  season_team_id: string;
  player_id: string;
  price: number;
}

export interface SeasonTeam {
  season_team_id: string;
  season_id?: string;
  name: string;
  /** Set on the signed-in user's own team only. */
  user_id?: string | null;
  season_team_players: SeasonTeamPlayer[];
}

/** A team on the outside platform. */
export interface OutsideTeam {
  team_id: string | number;
  name: string;
  /** A picture's address. */
  shirt?: string | null;
}

/** The teams of an outside league play in one or several. */
export interface OutsideCompetition {
  id: string | number;
  name: string;
  type: number;
  teams?: OutsideTeam[] | null;
}

/** An outside league on its way in. */
export interface ImportedLeague {
  /** By `id`. */
  competitions: Record<string, OutsideCompetition>;
  slug: string;
  legaName: string;
  /** A picture's address; one with "no_logo" in it stands for none. */
  legaLogo?: string | null;
  /** 1 for the classic rule set, anything else for mantra. */
  type: number;
  legaId: string | number;
}

/** Whose deployability values the season pages show. */
export interface IndexOption {
  name: string;
  /** A creator's id, or "brivolo" for the house editor. */
  id: string;
  image?: number | string | ImageURISource | null;
}

/** A creator's value and advice for one player on one match day. */
export interface DeployabilityEntry {
  deployability_id: string;
  player_id: string;
  creator_id: string;
  day: number;
  /** 0 to 10. */
  deployability_value?: number | null;
  advise?: 'up' | 'down' | 'bet' | '' | null;
}

/** How strong a Serie A club is on paper. */
export type ClubTier = 'top' | 'mid' | 'low';

/**
 * How a club has played so far, in shares from 0 to 1: the more the better, in defence too. Not-a-number where
 * there is nothing to judge by.
 */
export interface TeamStrength {
  attack: number;
  defense: number;
  /** On the last five match days. */
  attack_5: number;
  defense_5: number;
  /** Against clubs of the next opponent's tier, and in how many matches. */
  attackLayer: number;
  defenseLayer: number;
  layerMatchesLayer: number;
  /** Of the points of the last five matches. */
  winLoss: number;
}

/** By the club's long name. */
export type TeamValues = Record<string, TeamStrength>;

/** A player's average rating and fantasy average: in the season, on the last five match days, against a tier. */
type Averages = Partial<Record<'mv' | 'fmv' | 'mv_5' | 'fmv_5' | 'mv_layer' | 'fmv_layer', number>>;

/**
 * What the house's own score is computed from. Averages are shares of the role's range. A figure of which there is
 * no data is absent; one computed from missing parts is not-a-number.
 */
export interface DeployabilityInput extends Averages {
  player_id: string;
  name: string;
  role: ClassicRole;
  /** Neither injured, suspended nor away. */
  isAvailable: boolean;
  /** The club's probable lineup is known. */
  probabiliAvailable: boolean;
  isTitolare: boolean;
  /** The share of the sources that expect him to start. */
  titolarita: number;
  /** Rated matches against clubs of the next opponent's tier. */
  numberOfGamesPerLayer: number;
  /** Rated matches among his last five match days, and those for which he was fit. */
  numberOfVotes?: number;
  availableInLast5?: number;
  availableInAllMatches?: number;
  /** Shares of the matches for which he was fit. */
  votesInLast5?: number;
  votesInAllMatches?: number;
  /** Rated too rarely for his averages to say much. */
  limitMedie: boolean;
  /** In percent of the rated matches. */
  perc_match_over_6?: number;
  perc_match_with_bonus?: number;
  /** Goalkeepers only. */
  cleanSheets?: number;
  isTantiCartellini: boolean;
  /** Midfielders who play further forward. */
  isAttaccante: boolean;
  isAla: boolean;
  isTrequartista: boolean;
  isRigorista: boolean;
  /** Back from at least three match days of injury. */
  wasInjured: boolean;
  team_level_static: number;
  levelsComparisonStatic: number;
  opponentTeamLevel?: ClubTier;
  /** Long names of the clubs in the next match. */
  myTeam?: string;
  opponentTeam?: string;
  teamValues?: TeamStrength;
  opponentValues?: TeamStrength;
  /** The averages as they are, out of 10. */
  original: { [Average in keyof Averages]: number | null };
}

/** A match of the next match day. */
export interface NextMatch {
  calendar_match_id: string;
  /** Long club names. */
  home_team: string;
  away_team: string;
  match_date: string;
  state?: string;
  /** Forecast goals by creator id; a creator may have given one side only. */
  pronostici?: Record<string, { home?: number; away?: number }> | null;
  referee?: Referee | null;
}

/** What one source expects of a player; empty when it says nothing. */
type Verdict = 'titolare' | 'riserva' | 'indisponibile' | 'injured' | 'suspended' | '' | null;

export interface ProbableLineupEntry {
  player_id: string;
  revidazurid_id: number;
  name: string;
  team_name_short: string;
  role: ClassicRole;
  mantra_roles: MantraRole[];
  /** Why he is in doubt or absent. */
  reason?: string | null;
  revidazurid_state?: Verdict;
  gazzetta_state?: Verdict;
  sky_state?: Verdict;
  corriere_state?: Verdict;
  mediaset_state?: Verdict;
  vrenno_state?: Verdict;
}

/** How a club is expected to line up on the next match day. */
export interface ProbableLineup {
  starters: (ProbableLineupEntry | null)[];
  substitutes: (ProbableLineupEntry | null)[];
  injured: ProbableLineupEntry[];
  suspended: ProbableLineupEntry[];
  /** The starters' ids by the letter of their line on the pitch: "P", "D", "E", "C", "T" and "A". */
  lineup: Record<string, string[]>;
  /** Such as "4-3-3". */
  module: string;
}

/** By the club's long name. */
export type ProbableLineups = Record<string, ProbableLineup>;

/** Whom a team of a user's league fields on one match day. */
export interface SeasonLineup {
  lineup_id: string;
  season_id: string;
  season_team_id: string;
  match_day: number;
  module: string;
  /** Starters, then the bench. */
  players: string[];
}
