import { useEffect } from 'react';
import type { AppScreenProps } from '@/navigation';
import { useAppDispatch } from '@/store/hooks';
import { setSeason } from '@/store/slices/persisted';
import { useFollowedLeagues } from '../leagues/useFollowedLeagues';

/** Selects the league that the page was opened for. Who has none is led to where leagues are made. */
export function useSelectedLeague({ navigation, route }: AppScreenProps<'Stagione'>) {
  const dispatch = useAppDispatch();
  const { leagues, selected } = useFollowedLeagues(() => {
    if (navigation.isFocused()) navigation.navigate('Crea Lega', { from: route.name });
  });
  const wanted = leagues?.[route.params?.lega ?? ''];
  const isSelected = wanted?.season_id === selected?.season_id;
  useEffect(() => {
    if (!wanted) return;
    if (!isSelected) dispatch(setSeason(wanted));
    // Once: the person may choose another one.
    navigation.setParams({ lega: undefined });
  }, [wanted, isSelected, navigation, dispatch]);
}
