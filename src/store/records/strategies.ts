import type {
  ClassicRole,
  LeagueSize,
  MantraRole,
  PlayerSet,
  PriceModifier,
  RuleSet,
  SeasonCode,
} from './players';

export type RoleGroup = ClassicRole | 'T';

/** A user's plan for one player auction. */
export interface Strategy {
  strategy_id: string;
  strategy_name: string;
  season: SeasonCode;
  strategy_type: RuleSet;
  players_list?: PlayerSet;
  /** Of each team in the auction. */
  credits: number;
  /** The credits before the last change, from which the server rescales the prices. */
  old_credits?: number;
  /** Percent of the credits. */
  budget?: Partial<Record<RoleGroup, number>> | null;
  /** Names that the user gave to tiers, by tier number. */
  custom_fasce?: Record<string, { name: string }> | null;
  participants?: LeagueSize | null;
  /** The stretch of the season whose auctions are averaged. */
  period?: 'all' | 'pre' | 'post' | '1_set' | null;
  mod?: PriceModifier | null;
  /** The `strategy_id` from which this one was copied. */
  cloned?: string | null;
  clonedFromYoutuber?: string | null;
  /** On a copy that takes over what the creator changes later. */
  youtuber_clone?: boolean;
  /** The `expert_id` of the creator whose strategy was copied. */
  cloned_from_expert?: string | null;
  last_update?: string;
  created_at?: string;
  updated_at?: string;
  user_id?: string;
  /** Only on a creator's public strategy. */
  app_user?: { creator_id: string; username: string; profile_image: string | null };
}

/** What a strategy plans for one player. */
export interface PlayerStrategy {
  player_id: string;
  strategy_id: string;
  /** Tier: 0 none, 1 to 5 built in, from 6 the user's own. */
  fascia?: number;
  /** Tiers of the second and third mantra role; 0 or absent: as `fascia`. */
  fascia_second?: number;
  fascia_third?: number;
  /** Percent of the strategy's credits. */
  perc_price?: number;
  price?: number;
  percentage?: number;
  target?: boolean | number | null;
  notes?: string[] | null;
  comment?: string | null;
  /** 1 to 5; 0: the player's own value. */
  tit_index?: number;
  aff_index?: number;
  inf_index?: number;
}

export interface SimulationSlot {
  /** A `player_id`, or any text in a slot of type "string". */
  entry?: string;
  type?: 'player' | 'string';
  price?: number;
  fascia?: number;
  fascia_second?: number;
  fascia_third?: number;
  role?: MantraRole;
  /** In an auction: true for a player bought there, false for one taken over from the saved squad. */
  blocked?: boolean;
  autofill?: boolean;
}

/** A strategy's simulated squad. */
export type Simulation = Record<RoleGroup, SimulationSlot[]>;

/** The role that a player has for one strategy or league, in place of his own. */
export interface PlayerOverride {
  override_id: string;
  /** A `strategy_id`, `fantaleague_id` or `season_id`. */
  owner_id: string;
  player_id: string;
  role: ClassicRole;
}

export interface GuidePlayer {
  player_id: string;
}

export interface GuideComment extends GuidePlayer {
  comment: string;
}

/** What the auction guide says about one club. */
export interface ClubGuide {
  /** The club's code, such as "ATA". */
  team: string;
  /** Stars, 0 to 5. */
  attack: number;
  defense: number;
  /** The expected formation, such as "3-4-2-1". */
  module: string;
  /** Nobody while the club looks for one. */
  coach: string | null;
  /** In the order of the formation's places, goalkeeper first. */
  starters: GuidePlayer[];
  /** Places that several players contend for; `perc` is a player's chance of starting. */
  ballottaggi?: { players: (GuidePlayer & { perc: number })[] }[];
  /** Who takes penalties, free kicks and corners, first choice first. */
  rig: GuidePlayer[];
  pun: GuidePlayer[];
  corner?: GuidePlayer[];
  comment: string;
  up?: GuideComment[];
  down?: GuideComment[];
  hidden?: GuideComment[];
  young?: GuideComment[];
}
