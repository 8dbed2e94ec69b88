import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { CircularProgress, View } from '@/components/MD';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import { useFreshPlanOnPage } from '@/strategy/rereadPlan';
import { useStrategyPlayers } from '@/strategy/useStrategyPlayers';
import { StrategySelector } from './editor/StrategySelector';
import { Simulazione } from './Simulazione';

export function SimulazionePage({ navigation, route }: AppScreenProps<'Simulazione'>) {
  useFreshPlanOnPage();
  const strategy = useAppSelector((state) => state.strategy.strategy);
  const strategyType = useAppSelector((state) => state.strategy.strategyType);
  const { isInPlace, isMissing, loadAgain } = useStrategyPlayers(strategy, false);
  return (
    <MainLayout navigation={navigation} route={route} withoutBottomSafeArea>
      <StrategySelector />
      {isMissing ? (
        <LoadFailure onRetry={loadAgain} />
      ) : isInPlace ? (
        <Simulazione strategyType={strategyType} />
      ) : (
        <View flex1 centerCenter>
          <CircularProgress />
        </View>
      )}
    </MainLayout>
  );
}
