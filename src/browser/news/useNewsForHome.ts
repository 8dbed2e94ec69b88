import { useGetAllReadNews } from '@/api/serverless/hooks';
import { useAppSelector } from '@/store/hooks';
import { type NewsCard, noNews } from './NewsRow';
import { isUpdate, withPlayers } from './newsRows';
import { chooseArticle } from './newsRules';
import { useNewsList } from './useNewsList';
import { useNewsPlayers } from './useNewsPlayers';

interface NewsForHome {
  /** Absent as long as something is missing to choose it. */
  item?: NewsCard;
  unreadCount: number;
  /** Asks again for news that could not be had. */
  retry?: () => void;
}

/** What the home shows of the news. */
export function useNewsForHome(): NewsForHome {
  const { news, retry } = useNewsList();
  const followedToRead = useAppSelector((state) => state.news.followedPlayersNewsToRead);
  const [readMarks] = useGetAllReadNews();
  const findPlayer = useNewsPlayers();
  if (!news || !followedToRead) return { unreadCount: 0, retry };

  const article = chooseArticle(news, followedToRead, readMarks);
  const unreadCount = followedToRead.length;
  if (!article) return { item: noNews, unreadCount };
  // News of the app itself need not wait for the players.
  if (isUpdate(article)) return { item: article, unreadCount };
  return findPlayer ? { item: withPlayers(article, findPlayer), unreadCount } : { unreadCount: 0, retry };
}
