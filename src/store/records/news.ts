export interface NewsArticle {
  id: string | number;
  type: 'news' | 'brivolo_update' | 'social';
  title: string;
  body: string;
  social_type?: 'youtube' | 'instagram' | null;
  link?: string | null;
  /** The first one gives the card its picture. */
  players?: { player_id: string }[] | null;
  /** UTC. */
  created_at: string;
  /** As the card shows it. */
  createdAt?: string;
  creatorName?: string | null;
  creatorImage?: string | null;
}

/** Says that the user has read an article. */
export interface ReadMark {
  news_id: NewsArticle['id'];
}

/** What the user wants with a player. */
export interface PlayerInterest {
  player_id: string;
  follow?: boolean;
  /** To be bought at the auction. */
  target?: boolean;
}
