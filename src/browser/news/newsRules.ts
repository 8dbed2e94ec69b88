import { subDays } from 'date-fns/subDays';
import type { NewsArticle, ReadMark } from '@/store/records/news';
import { newsTime } from './newsTime';

/** The age in days from which on news are no longer recent. */
const expiringDays = 14;

export const isRecent = ({ created_at }: NewsArticle) =>
  newsTime(created_at) > subDays(Date.now(), expiringDays);

export const isUnread = ({ id }: Pick<NewsArticle, 'id'>, readMarks: readonly ReadMark[] = []) =>
  !readMarks.some(({ news_id }) => news_id === id);

export const isAbout = ({ players }: NewsArticle, followed: readonly string[]) =>
  players?.some(({ player_id }) => followed.includes(player_id)) ?? false;

/** The players of all the given teams. */
export const getIdsOfSelectedLeague = (teams: readonly { players: string[] }[]) =>
  teams.flatMap(({ players }) => players);

/** The recent news about followed players that nobody has read. */
export const getTotalUnreadCount = (
  news: readonly NewsArticle[] = [],
  readMarks: readonly ReadMark[] | undefined,
  followed: readonly string[],
): NewsArticle[] =>
  news.filter((article) => isAbout(article, followed) && isUnread(article, readMarks) && isRecent(article));

/** What is most worth reading now: news of the app itself, then of followed players, then any. */
export function chooseArticle(
  news: readonly NewsArticle[],
  followedToRead: readonly NewsArticle[],
  readMarks: readonly ReadMark[] | undefined,
): NewsArticle | undefined {
  const unread = news.filter((article) => isUnread(article, readMarks));
  return unread.find(({ type }) => type === 'brivolo_update') ?? followedToRead[0] ?? unread[0];
}
