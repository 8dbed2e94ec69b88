import { useGetFilteredNews } from '@/api/serverless/hooks';
import { useAppSelector } from '@/store/hooks';

/** In seconds. A notification may open the news that it is about while the app is in front. */
const STILL_NEW = 60;

/** The latest news; when they cannot be had, a way to ask again. */
export function useNewsList() {
  const news = useAppSelector((state) => state.news.newsList);
  const [, status, refetch] = useGetFilteredNews({}, { refetchOnMountOrArgChange: STILL_NEW });
  return { news, retry: !news && status === 'rejected' ? refetch : undefined };
}
