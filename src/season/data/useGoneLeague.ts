import { useEffect } from 'react';
import { generalApi } from '@/api/main/generalApi';
import { useGetSeasonTeams } from '@/api/main/hooks';
import { useAppSelector } from '@/store/hooks';
import { setSeason } from '@/store/slices/persisted';
import { store } from '@/store/store';

/** Once the selected league was deleted on another phone, the person follows the first of the others. */
export function useGoneLeague() {
  const season_id = useAppSelector(({ persisted }) => persisted.season?.season_id) ?? '';
  const [, status] = useGetSeasonTeams({ season_id }, { skip: !season_id });
  const isRefused = status === 'rejected';
  useEffect(() => {
    if (isRefused) replaceIfGone(season_id);
  }, [isRefused, season_id]);
}

/** Only the service's own word counts: a list may have been read before the league was made. */
export async function replaceIfGone(season_id: string) {
  const read = generalApi.endpoints.getSeasons.initiate(undefined, { subscribe: false, forceRefetch: true });
  const { data: leagues } = await store.dispatch(read);
  const isSelected = store.getState().persisted.season?.season_id === season_id;
  if (!leagues || !isSelected || leagues.some((league) => league.season_id === season_id)) return;
  store.dispatch(setSeason(leagues[0] ?? null));
}
