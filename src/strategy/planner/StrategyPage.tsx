import { useEffect } from 'react';
import { useTrackPage } from '@/analytics';
import { MainLayout } from '@/components/layout/MainLayout';
import type { AppScreenProps } from '@/navigation';
import { useAppDispatch } from '@/store/hooks';
import { setSection } from '@/store/slices/player';
import { StrategyView } from '../StrategyView';

export function StrategyPage({ navigation, route }: AppScreenProps<'Strategia'>) {
  const dispatch = useAppDispatch();
  useTrackPage('/pre-asta');
  useEffect(() => {
    dispatch(setSection('strategy'));
  }, [dispatch]);

  return (
    <MainLayout navigation={navigation} route={route} backgroundColorOverlay={0.8} withoutBottomSafeArea>
      <StrategyView />
    </MainLayout>
  );
}
