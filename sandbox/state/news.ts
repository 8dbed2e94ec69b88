import type { NewsArticle, PlayerInterest } from '@/store/records/news';

export type StoredArticle = NewsArticle & { id: string };

interface Reader {
  /** Ids of the articles that he has read. */
  read: string[];
  interests: PlayerInterest[];
}

export const emptyNews = () => ({
  /** Newest first. */
  articles: [] as StoredArticle[],
  /** By account id. */
  readers: {} as Record<string, Reader>,
});
