import { useEffect, useState } from 'react';
import { useGetStrategies } from '@/api/main/hooks';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { Button, CircularProgress, View } from '@/components/MD';
import { translation } from '@/i18n';
import { plannedStrategies } from '@/store/plannedStrategies';
import { selectStrategy } from '@/store/selectStrategy';
import { NoStrategyDialog, useCreateFirstStrategy } from '@/strategy/NoStrategyDialog';

/** In ms. The chips close one strategy before they open the next. */
const LONGEST_GAP = 500;

/** While no strategy is open: opens the latest, or leads to a first one. */
export function MissingStrategy() {
  const [strategies, status, refetch] = useGetStrategies();
  const [isDismissed, setIsDismissed] = useState(false);
  const createStrategy = useCreateFirstStrategy();
  const planned = strategies && plannedStrategies(strategies);
  const latest = planned?.[0];
  useEffect(() => {
    if (!latest) return;
    const timer = setTimeout(() => selectStrategy(latest), LONGEST_GAP);
    return () => clearTimeout(timer);
  }, [latest]);

  if (!strategies && status === 'rejected') return <LoadFailure onRetry={refetch} />;
  return (
    <View centerCenter minHeight={400}>
      {planned?.length === 0 ? (
        <>
          <Button onClick={createStrategy}>{translation.t('go_to_create_strategy_label')}</Button>
          <NoStrategyDialog open={!isDismissed} onClose={() => setIsDismissed(true)} />
        </>
      ) : (
        <CircularProgress />
      )}
    </View>
  );
}
