import type { ClassicRole, PlayerSet, PlayerWithStats, PriceModifier, RuleSet, SeasonCode } from './players';
import type { RoleGroup } from './strategies';

export type CallMode = 'chiamata' | 'random' | 'alphabetic' | 'assegna' | 'draft';

export interface Fantateam {
  fantateam_id: string;
  team_name: string;
  max_credits: number;
  /** Place in the call order, from 1. */
  position: number;
  /** Null for a team that nobody has joined. */
  user_id?: string | null;
  fantaleague_id?: string;
  /** On the outside platform, for a team that was imported from there. */
  team_id?: string | number | null;
}

/** Stands for a team when nobody takes the player. */
export interface NoTeam {
  fantateam_id: 'no_one';
  team_name: 'no_one';
}

export interface Limits {
  min: number;
  max: number;
}

/** How many players a team may own and must own: the rule's name, and its figures in the shape of that rule. */
export type RosterSettings =
  | { number_of_players_selection: 'static'; players_settings_data: Record<ClassicRole, number> }
  | { number_of_players_selection: 'min-max-per-role'; players_settings_data: Record<ClassicRole, Limits> }
  | { number_of_players_selection: 'no-limit-per-role'; players_settings_data: Limits }
  | {
      number_of_players_selection: 'min-max-goalie-others';
      players_settings_data: { P: Limits; otherRoles: Limits };
    };

export type RosterRule = RosterSettings['number_of_players_selection'];

/** A league with the rules of its auction, as the services send it. */
export interface Fantaleague {
  fantaleague_id: string;
  fantaleague_name?: string;
  admin_id?: string;
  /** Which of the twenty realtime instances holds the auction; absent: the default one. */
  db?: number | null;
  /** Per team. */
  num_credits?: number;
  num_teams?: number;
  fantateams?: Fantateam[];
  invitation_id?: string;
  revidazurid_lega_id?: string | null;
  /** The `find_fanta_league_id` of the public league whose auction this is. */
  league_id?: string | null;
  asta_type?: RuleSet;
  asta_mode?: CallMode | null;
  raise_mode?: 'free' | 'ordered' | null;
  playing_mode?: 'alone' | null;
  auction_running?: boolean;
  /** Calls open at the player's listed price. */
  call_at_quotaz?: boolean;
  /** Seconds after a first call, and after every later bid. */
  counter_time_first?: number;
  counter_time?: number;
  number_of_players_selection?: RosterRule | null;
  /** The figures of the roster rule. */
  players_settings_data?: RosterSettings['players_settings_data'] | null;
  /** The older roster rule, which leagues without `number_of_players_selection` go by. */
  unlimited_player_per_role?: boolean;
  max_player?: number | null;
  min_player?: number | null;
  player_per_position?: Record<string, number> | null;
  max_purchases_per_player?: number;
  /** False on a league whose creator never touched the switch. */
  mod?: PriceModifier | false | null;
  players_list?: PlayerSet | null;
  is_private?: boolean;
  is_live?: boolean;
  live_started_at?: string;
  /** Seconds between two sounds of the sound board. */
  min_audio_wait?: number;
  audio_state?: 'active' | 'off';
  updated_at?: string;
}

/** The announcement of a public league that looks for members. */
export interface FindFantaLeague {
  find_fanta_league_id: string;
  name: string;
  /** When its auction starts. */
  start_date: string;
  /** The organiser's notes. */
  description?: string | null;
  /** The id in the league's invitation link. */
  invite_code?: string | null;
  /** The organiser has closed the league to new members. */
  confirmed: boolean;
  num_teams: number;
  fantaleague?: Fantaleague | null;
}

/** A league with every member that its auction reads: `readLeague` makes it. */
export type AuctionLeague = Omit<
  Fantaleague,
  'fantateams' | 'db' | keyof RosterSettings | 'asta_mode' | 'raise_mode' | 'playing_mode' | 'players_list'
> &
  Required<
    Pick<
      Fantaleague,
      | 'num_credits'
      | 'asta_type'
      | 'auction_running'
      | 'call_at_quotaz'
      | 'counter_time_first'
      | 'counter_time'
      | 'max_purchases_per_player'
      | 'is_private'
      | 'is_live'
      | 'min_audio_wait'
      | 'audio_state'
    >
  > &
  RosterSettings & {
    db: number | null;
    /** In call order. */
    fantateams: Fantateam[];
    asta_mode: CallMode;
    raise_mode: 'free' | 'ordered';
    playing_mode: 'alone' | null;
    players_list: PlayerSet;
    /** Seconds; for older versions of the app, which find it in the record of a closed auction. */
    timeToPass: number;
  };

/** The kinds of write that the shared record has known, each named by the record's `update_type`. */
export type UpdateType =
  | 'reopen'
  | 'raise'
  | 'teams_to_skip'
  | 'fold'
  | 'first_call'
  | 'update_turn'
  | 'reset'
  | 'confirm'
  | 'close_auction'
  | 'asta_db_update'
  | 'init'
  | 'assign';

/** A team's place in the order in which the teams raise; without a state it may still bid on this player. */
export interface RaiseEntry {
  fantateam_id: string;
  state?: 'raised' | 'folded';
}

/** What the members of a running auction share, with every member that the database drops: `readAuction` makes it. */
export interface Auction {
  /** In play. */
  player_id: string | null;
  /** 0 while no player is in play, and after a call that nobody leads. */
  price: number;
  /** Who made the last call or bid. */
  user_id: string | null;
  /** The leading team. */
  fantateam_id: string | null;
  /** No bid has followed the call yet. */
  is_first: boolean;
  /** Server time in ms. */
  last_bid_time: number | null;
  asta_state: 'closed' | null;
  /** Server time in ms at which the administrator began to write a purchase: the end of this call, or an assignment. */
  sale_time: number | null;
  /** The `purchase_id` of that purchase. */
  sale_id: string | null;
  /** The `fantateam_id` that calls next. */
  next_turn: string | null;
  /** The bidding order where bids follow each other in turn. */
  raise_state: RaiseEntry[];
  /** Left out of the call turns. */
  teamsToSkip: string[];
  update_type: UpdateType | null;
  /** Server time in ms at which the league's record last changed. */
  last_update_asta: number | null;
  call_type: string | null;
}

/** A player whom the administrator gives to a team without bidding. */
export interface Assignment {
  player_id: string;
  price: number;
  /** "no_one" discards the player; null before a choice. */
  fantateam_id: string | null;
  /** Server time in ms of the last change of the price. */
  last_bid_time: number | null;
}

/** What the room shows and offers: "checking" while something is being settled. */
export type RoomState = 'paused' | 'running' | 'checking' | 'skipTeam' | 'confirm' | 'assign';

export interface DraftAuction {
  fantaleague_id?: string;
  player_id?: string | null;
  next_turn?: string;
  /** In call order. */
  auctionData?: (Fantateam & { isSelected?: boolean })[];
}

/** A sale, an assignment, or a player whom nobody took. */
export interface Purchase {
  purchase_id: string;
  player_id: string;
  user_id: string;
  fantaleague_id: string;
  /** Null or "no_one" for an unsold player. */
  fantateam_id?: string | null;
  season?: SeasonCode;
  price: number;
  my_user_id?: string;
  call_type?: string;
  /** Share of the team's credits, from 0 to 1. */
  price_percentage?: number;
  created_at?: number;
  updated_at?: number;
}

/** A roster place: a purchase laid over its player's record, or nothing yet. */
export type RosterSlot =
  | Record<string, never>
  | (Omit<PlayerWithStats, keyof Purchase> & Purchase & { time_purchase?: number; non_presente?: boolean });

/** How a team stands in the open auction. */
export interface TeamSummary {
  fantateam_id: string;
  positions: Partial<Record<RoleGroup, RosterSlot[]>>;
  /** Percent: the strategy's planned share of the credits, and what the team has spent. */
  budgets: Partial<Record<RoleGroup, { value?: number; used: number }>>;
  spent: number;
  /** Without those at price 0. */
  n_purchases: number;
  max_credits: number;
  max_player?: number;
  min_player?: number;
  unlimited_player_per_role?: boolean;
  player_per_position?: Record<string, number>;
  min_player_per_position?: Record<string, number>;
}

/** Picks the average prices of other auctions; empty outside an auction. */
export interface AuctionPriceParameters {
  /** Number of teams. */
  participants?: number;
  type?: RuleSet;
  mod?: PriceModifier | false | null;
  origin?: 'asta';
}

/** A clip that a member lets the whole room hear. */
export interface SoundBoardEvent {
  fantaleague_id: string;
  /** The sender's. */
  user_id: string;
  audio_id: string;
  /** The clip's address, name, description and picture, as they were when it was sent. */
  audio: string | null;
  title: string;
  desc: string;
  image: string | null;
  /** Server time in ms. */
  time_audio_sent: number;
}

/** A clip of the sound board. */
export interface SoundBoardAudio {
  audio_id: string;
  name: string;
  desc: string;
  /** Ids of the board's filters. */
  tags: string[];
  audio_url: string;
  image_url?: string | null;
}
