import { useGetFantaLeagues } from '@/api/main/hooks';
import { latestFirst } from '@/plain/rows';
import { useOnReturn } from './useOnReturn';

/**
 * The person's auctions. Friends join and change them too, and an organiser puts people out, so whoever comes back to
 * them finds them read again.
 */
export function useOwnAuctions() {
  const [leagues, status, refetch] = useGetFantaLeagues();
  useOnReturn(refetch);
  return { auctions: leagues && latestFirst(leagues), hasFailed: status === 'rejected', refetch };
}
