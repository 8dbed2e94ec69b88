import { useGetFilteredNews } from '@/api/serverless/hooks';
import { useAppSelector } from '@/store/hooks';

/** The latest news; when they cannot be had, a way to ask again. */
export function useNewsList() {
  const news = useAppSelector((state) => state.news.newsList);
  const [, status, refetch] = useGetFilteredNews({});
  return { news, retry: !news && status === 'rejected' ? refetch : undefined };
}
