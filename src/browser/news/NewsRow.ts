import type { NewsArticle } from '@/store/records/news';

interface NewsPlayer {
  player_id: string;
  playerName: string;
}

/** An article with the players it is about; a player whom nobody knows any more has an empty place. */
export interface NewsRow extends NewsArticle {
  allPlayers?: readonly (NewsPlayer | undefined)[];
}

/** Stands in a list that has nothing to read. */
export const noNews = { id: 'empty' } as const;

export type NewsInboxItem = NewsRow | typeof noNews;

export const isArticle = (item: NewsInboxItem): item is NewsRow => item !== noNews;
