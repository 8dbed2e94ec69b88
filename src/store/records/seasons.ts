import type { ImageSourcePropType } from 'react-native';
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

/** An outside league on its way in. */
export interface ImportedLeague {
  competitions: Record<string, unknown>;
  slug: string;
  legaName: string;
  legaLogo?: string | null;
  type: RuleSet;
  legaId: string | number;
}

/** Whose deployability values the season pages show. */
export interface IndexOption {
  name: string;
  /** A creator's id, or "brivolo" for the house editor. */
  id: string;
  image?: ImageSourcePropType | string | null;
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

/** What the house's own score is computed from. */
export interface DeployabilityInput {
  player_id: string;
  isAvailable: boolean;
  [figure: string]: unknown;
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
