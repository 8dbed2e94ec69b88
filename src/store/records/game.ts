export type StructureType = 'stadium' | 'youth' | 'hq';

/** What a level of a structure brings. */
export interface StructureCategory {
  /** Scouts have levels too, but no catalogue. */
  type: StructureType | 'scout';
  level: number;
  name: string;
  bonus_type?: string;
  bonus_value?: number;
  /** What keeping it costs each season. */
  recurring_price?: number;
}

/** A team badge or a structure. */
export interface GameItem {
  item_id: string;
  /** "badge" for a badge; structures have a category instead. */
  item_type?: string;
  name?: string;
  url?: string;
  city?: string;
  /** In English. */
  country?: string;
  category?: StructureCategory;
}

export interface BRVUserItem extends GameItem {
  itemUsers?: { level: number };
}

/** The same thing as matches and rankings carry it. */
export interface OwnedItem {
  /** Absent in the divisions, whose items have a `url`. */
  item_id?: string;
  /** In a challenger's record it stands in the item, as does the id. */
  level?: number;
  item: Partial<GameItem> & { level?: number };
}

/** The ranking points are the first element's. */
export type RankingPoints = { value: number }[];

/** The signed-in manager's own record. */
export interface BRVInfo {
  username: string;
  /** When the team was created. */
  created_at?: string;
  /** Absent or 0 for the usual budget. */
  max_credits?: number;
  /** The credits used are the first element's. */
  brv_credits?: { credits: number }[];
  brv_points?: RankingPoints;
  /** The badge, and one item for each type of structure. */
  items: BRVUserItem[];
}

export interface BRVRosterEntry {
  player_id: string;
  /** What the manager paid. */
  start_price?: number;
  /** Stays with the player for as long as he is owned. */
  price_discount?: number;
  type?: string;
}

interface LineupEntry {
  player_id: string;
  /** 0 to 10 the starters, the goalkeeper first; 11 to 24 the bench in order of entry. */
  position: number;
}

export interface BRVLineup {
  /** A lineup of an earlier day counts as not yet set. */
  day: number;
  /** Such as "4-3-3". */
  formation: string;
  players: LineupEntry[];
}

export interface MatchSide {
  user_id: string;
  username?: string | null;
  brv_points?: RankingPoints;
  userItems?: OwnedItem[];
}

/** By `player_id`; below 0 for a malus. */
export type TrainedPlayers = Record<string, { value: number }>;

type OfBothSides<Field extends string, Value> = Partial<Record<`${Field}_${'home' | 'away'}`, Value>>;

export interface BRVMatch
  extends OfBothSides<'result' | 'ranking_points', number | null>,
    OfBothSides<'points' | 'defense_bonus' | 'goalkeeper_bonus', number> {
  match_id: string;
  /** A creator always plays at home. */
  type: 'creator' | 'ranked' | 'friendly';
  day: number;
  /** User ids. */
  team_home: string;
  team_away: string;
  team_home_info?: MatchSide;
  team_away_info?: MatchSide;
  team_home_lineup?: Pick<BRVLineup, 'formation' | 'players'>;
  team_away_lineup?: Pick<BRVLineup, 'formation' | 'players'>;
  home_trained_players?: TrainedPlayers;
  away_trained_players?: TrainedPlayers;
  home_bonus?: number;
  away_bonus?: number;
  /** The day's creator has been drawn. */
  extracted?: boolean;
  /** The creator's `expert_id`. */
  creator_id?: string | null;
  stadium_id?: string | null;
}

/** A match day's special opponent. */
export interface BRVEvent {
  event_id: string;
  type: string;
  title: string;
  day: number;
  /** The opponent's `expert_id`. */
  creator_id: string;
  expert: { name: string; level?: number };
  image: string;
  /** The opponent's stadium. */
  brvInfo: { userItem: Pick<GameItem, 'item_id' | 'name' | 'url'> };
  /** The extra prize's picture; without it there is none. */
  prize_url?: string | null;
  prize_text?: string;
  prize_text_secondary?: string;
}

export type FriendshipStatus = 'pending' | 'accepted' | 'declined' | 'removed_from_one' | 'removed_from_two';

export interface Friend {
  user_id: string;
  username: string | null;
  email: string;
  /** The badge. */
  userItems?: { item_id: string; level: number };
}

export interface Friendship {
  /** Absent until the server has listed the request. */
  friendship_id?: string;
  /** Who asked, and who was asked. */
  user_one: string;
  user_two: string;
  user_two_name?: string;
  status: FriendshipStatus;
  user_one_info?: Friend;
  user_two_info?: Friend;
}

type BySide<Field extends string, Value> = Record<`${'home' | 'away'}${Field}`, Value>;

/** Who scores in a match, by place; an empty text for a place that the lineup leaves free. */
export type PlayingTeams = BySide<'Players', string[]> &
  Partial<BySide<'TrainedPlayers', TrainedPlayers>> &
  /** The eleven, with "riserva" where nobody came on. Empty for a side that has no lineup. */
  BySide<'Team', string[]> &
  /** Another one than that of the lineup where substitutes needed it. */
  BySide<'Formation', string>;

/** A match of the running day as it stands. */
export type LivePoints = BySide<
  'Points' | 'Score' | 'DefenseBonus' | 'Goalkeeper' | 'TrainingBonus',
  number
> & {
  /** That of the stadium; absent without one. */
  homeBonus?: number;
};
