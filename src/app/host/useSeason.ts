import { useEffect } from 'react';
import appConfig from '@/config';
import { setSeasonSelected } from '@/store/slices/persisted';
import { store } from '@/store/store';

/** A past season's statistics are a look back: each start shows those of the current one. */
export function useSeason() {
  useEffect(() => {
    store.dispatch(setSeasonSelected({ season: appConfig.currentSeason }));
  }, []);
}
