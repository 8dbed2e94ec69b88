import { useEffect } from 'react';
import { useGetSeasons } from '@/api/main/hooks';
import type { AppScreenProps } from '@/navigation';
import { setSeason } from '@/store/slices/persisted';
import { store } from '@/store/store';

/**
 * Sees to it that a league is selected: the one that the page was opened for, else the one that was, else the first.
 * Who has none is led to where leagues are made.
 */
export function useSelectedLeague({ navigation, route }: AppScreenProps<'Stagione'>) {
  const [leagues, status] = useGetSeasons(undefined, { refetchOnMountOrArgChange: true });
  const wanted = route.params?.lega;
  // It may have been made on another phone.
  const mayStillCome = Boolean(wanted) && !leagues?.[wanted ?? ''] && status === 'pending';
  useEffect(() => {
    if (!leagues || mayStillCome) return;
    const [first] = Object.values(leagues);
    if (!first) {
      navigation.navigate('Crea Lega');
      return;
    }
    const { season: selected } = store.getState().persisted;
    const league = (wanted && leagues[wanted]) || selected || first;
    if (league.season_id !== selected?.season_id) store.dispatch(setSeason(league));
    if (wanted) navigation.setParams({ lega: undefined });
  }, [leagues, wanted, mayStillCome, navigation]);
}
