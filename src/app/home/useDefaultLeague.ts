import { useEffect } from 'react';
import { useGetSeasons } from '@/api/main/hooks';
import { latestFirst } from '@/plain/rows';
import { setSeason } from '@/store/slices/persisted';
import { store } from '@/store/store';

/** Selects the league that was in use last when none is selected, also one that was made on another phone. */
export function useDefaultLeague() {
  const [leagues] = useGetSeasons(undefined, { refetchOnFocus: true });
  useEffect(() => {
    if (!leagues || store.getState().persisted.season) return;
    const [latest] = latestFirst(leagues);
    if (latest) store.dispatch(setSeason(latest));
  }, [leagues]);
}
