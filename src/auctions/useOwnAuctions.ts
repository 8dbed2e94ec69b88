import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { generalApi } from '@/api/main/generalApi';
import { useGetFantaLeagues } from '@/api/main/hooks';
import { latestFirst } from '@/plain/rows';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';

/** In seconds. What was read so lately is not read again. */
const FRESH = 3;

/** The person's auctions. Friends join and change them too, so whoever comes back to them finds them read again. */
export function useOwnAuctions() {
  const [leagues, status, refetch] = useGetFantaLeagues();
  const isFocused = useIsFocused();
  const isInFront = useAppSelector(({ api }) => api.config.focused);
  useEffect(() => {
    if (!isFocused || !isInFront) return;
    const { getFantaLeagues } = generalApi.endpoints;
    store.dispatch(getFantaLeagues.initiate(undefined, { subscribe: false, forceRefetch: FRESH }));
  }, [isFocused, isInFront]);

  return { auctions: leagues && latestFirst(leagues), hasFailed: status === 'rejected', refetch };
}
