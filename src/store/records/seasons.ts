import type { ImageSourcePropType } from 'react-native';
import type { RuleSet } from './players';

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
  pronostici?: Record<string, { home: number; away: number }> | null;
  referee?: unknown;
}
