import type { SeasonCode } from './players';

/** A creator's profile. */
export interface Expert {
  expert_id: string;
  /** User id of the creator's account. */
  owner_id?: string;
  name: string;
  profile_image?: string | null;
  /** Display order, ascending. */
  position?: number;
  description?: string | null;
  socials?: ({ name: string; link: string } | null)[] | null;
  is_live?: 'live' | null;
  /** Time in ms, or a date's text. */
  last_live_time?: number | string | null;
  /** Short names, the first of which stands in the address of the creator's page. */
  codes?: string[];
  /** When the creator last published something. */
  last_update?: string;
  /** Category in the manager game, 1 to 4; only in the game's list of creators. */
  level?: number;
}

/** A video or file for those who follow a creator in the app. */
export interface CreatorDoc {
  title: string;
  /** Absent for a note, whose text is the description. */
  link?: string | null;
  description?: string | null;
}

export interface PublicVideo {
  title: string;
  link: string;
}

/** Whom to field, whether to trade, or a whole lineup. */
type AdviceType = 'ballottaggio' | 'scambio' | 'formazione';

/** To every creator, to one who is live, or to one in private. */
type AdviceAudience = 'public' | 'live' | 'premium';

export interface AdviceData {
  /** Player ids; for a trade two lists: what the asker gives and what he would get. */
  players?: string[] | [gives: string[], gets: string[]];
  /** How many of the players the creator is to pick. */
  toSelect?: number;
  /** Whether the asker's league rewards a goalkeeper's clean sheet. */
  imbattibilita?: boolean;
  /** Whether the asker's league plays with the defence modifier. */
  modDifesa?: boolean;
  isMantra?: boolean;
  season_team_id?: string;
}

/** What a user asks of the creators for one match day. */
export interface AdviceRequest {
  id: string;
  /** What the answers point to. */
  advice_id: string;
  advice_type: AdviceType;
  request_type: AdviceAudience;
  /** The addressed creator's `expert_id`; absent for a public request. */
  creator_id?: string | null;
  /** The asker's user id, both of them. */
  user_id: string;
  request_user_id: string;
  day: number;
  season: SeasonCode;
  comment?: string | null;
  created_at: string;
  updated_at: string;
  app_user: { username: string | null; profile_image: string | null };
  advice_data: AdviceData;
  /** The number of answers as a text; absent until the server has listed the request. */
  num_risposte?: string;
  mine?: boolean;
}

/** A creator's answer. */
export interface AdviceResponse {
  id: string;
  advice_id: string;
  season: SeasonCode;
  day: number;
  /** The creator's `expert_id`, both of them. */
  user_id: string;
  response_user_id: string;
  comment?: string | null;
  file_src?: string | null;
  /** The picked players, or whether to make the trade. */
  response_data: { players?: string[]; exchange?: boolean };
  updated_at?: string;
}
