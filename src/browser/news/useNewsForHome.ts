import { useGetPlayersByYear } from '@/api/main/hooks';
import { useGetAllReadNews } from '@/api/serverless/hooks';
import appConfig from '@/config';
import { useAppSelector } from '@/store/hooks';
import type { NewsArticle } from '@/store/records/news';
import { type NewsInboxItem, noNews } from './NewsRow';
import { chooseArticle } from './newsRules';

const seasonYear = Number(`20${appConfig.currentSeason.slice(2, 4)}`);

/** What the home shows of the news; no item as long as something is missing to choose it. */
export function useNewsForHome(): { item?: NewsInboxItem; unreadCount: number } {
  const news = useAppSelector((state) => state.news.newsList);
  const followedToRead = useAppSelector((state) => state.news.followedPlayersNewsToRead);
  const players = useAppSelector(({ player }) => player.allPlayers[appConfig.currentSeason]);
  const [readMarks] = useGetAllReadNews();
  const [pastPlayers, pastStatus] = useGetPlayersByYear({ last_active_year: seasonYear });

  const isReady = news && followedToRead && players && (pastPlayers || pastStatus === 'rejected');
  if (!isReady) return { unreadCount: 0 };

  function withPlayers(article: NewsArticle): NewsInboxItem {
    if (article.type === 'brivolo_update') return article;
    const allPlayers = article.players?.map(({ player_id }) => {
      const player = pastPlayers?.[player_id] ?? players?.find((known) => known.player_id === player_id);
      return player && { player_id, playerName: player.name };
    });
    return { ...article, allPlayers };
  }

  const article = chooseArticle(news, followedToRead, readMarks);
  return { item: article ? withPlayers(article) : noNews, unreadCount: followedToRead.length };
}
