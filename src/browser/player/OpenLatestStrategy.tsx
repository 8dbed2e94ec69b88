import { useEffect } from 'react';
import { useGetStrategies } from '@/api/main/hooks';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { Button, CircularProgress, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { navigationRef } from '@/navigation';
import { useAppDispatch } from '@/store/hooks';
import { plannedStrategies } from '@/store/plannedStrategies';
import { selectStrategy } from '@/store/selectStrategy';
import { closeDialogs } from '@/store/slices/appGeneral';

/** While no strategy is open. Whoever has some gets the latest as soon as they are loaded. */
export function OpenLatestStrategy() {
  const dispatch = useAppDispatch();
  const [strategies, status, refetch] = useGetStrategies();
  const latest = strategies && plannedStrategies(strategies)[0];
  useEffect(() => {
    if (latest) selectStrategy(latest);
  }, [latest]);

  function createStrategy() {
    dispatch(closeDialogs());
    navigationRef.navigate('Crea Nuova Strategia');
  }
  if (!strategies || latest) {
    return (
      <View py={2} alignItems="center">
        {!strategies && status === 'rejected' ? <LoadFailure onRetry={refetch} /> : <CircularProgress />}
      </View>
    );
  }
  return (
    <View spacing={2} py={2} alignItems="center">
      <Typography>{translation.t('no_strategy_text')}</Typography>
      <Button onClick={createStrategy}>{translation.t('go_to_create_strategy_label')}</Button>
    </View>
  );
}
