import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import { useFreshPlanOnPage } from '@/strategy/rereadPlan';
import { Budget } from './editor/Budget';
import { MissingStrategy } from './editor/MissingStrategy';
import { StrategySelector } from './editor/StrategySelector';

export function BudgetPage({ navigation, route }: AppScreenProps<'Budget'>) {
  useFreshPlanOnPage();
  const isOpen = useAppSelector(({ strategy }) => Boolean(strategy.strategy));
  return (
    <MainLayout navigation={navigation} route={route} hidePrevPage>
      {route.params?.from ? <StrategySelector /> : null}
      <PageColumn>
        <Budget />
        {isOpen ? null : <MissingStrategy />}
      </PageColumn>
    </MainLayout>
  );
}
