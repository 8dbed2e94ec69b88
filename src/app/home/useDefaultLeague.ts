import { useEffect } from 'react';
import { useGetSeasons } from '@/api/main/hooks';
import type { Season } from '@/store/records/seasons';
import { setSeason } from '@/store/slices/persisted';
import { store } from '@/store/store';

/** Selects the league that was in use last when none is selected. */
export function useDefaultLeague() {
  const [leagues] = useGetSeasons();
  useEffect(() => {
    if (!leagues || store.getState().persisted.season) return;
    const latest = latestLeague(Object.values(leagues));
    if (latest) store.dispatch(setSeason(latest));
  }, [leagues]);
}

function latestLeague(leagues: Season[]) {
  const [latest] = leagues.sort((one, other) => timeOf(other) - timeOf(one));
  return latest;
}

const timeOf = ({ updated_at }: Season) => (updated_at ? Date.parse(updated_at) : 0);
