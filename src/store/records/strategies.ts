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
  cloned_from_expert?: unknown;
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
