import { subDays } from 'date-fns';
import type { NewsArticle, ReadMark } from '@/store/records/news';

/** The age in days from which on news are no longer recent. */
const expiringDays = 14;

const isUnread = (article: NewsArticle, readMarks: readonly ReadMark[] = []) =>
  !readMarks.some(({ news_id }) => news_id === article.id);

/** The players of all the given teams. */
export const getIdsOfSelectedLeague = (teams: readonly { players: string[] }[]) =>
  teams.flatMap(({ players }) => players);

/** The recent news about followed players that nobody has read. */
export function getTotalUnreadCount(
  news: readonly NewsArticle[] = [],
  readMarks: readonly ReadMark[] | undefined,
  followed: readonly string[],
): NewsArticle[] {
  const oldest = subDays(Date.now(), expiringDays);
  return news.filter(
    (article) =>
      article.players?.some(({ player_id }) => followed.includes(player_id)) &&
      isUnread(article, readMarks) &&
      new Date(article.created_at) > oldest,
  );
}

/** What is most worth reading now: news of the app itself, then of followed players, then any. */
export function chooseArticle(
  news: readonly NewsArticle[],
  followedToRead: readonly NewsArticle[],
  readMarks: readonly ReadMark[] | undefined,
): NewsArticle | undefined {
  const unread = news.filter((article) => isUnread(article, readMarks));
  return unread.find(({ type }) => type === 'brivolo_update') ?? followedToRead[0] ?? unread[0];
}
