import { useTrackPage } from '@/analytics';
import { MainLayout } from '@/components/layout/MainLayout';
import type { AppScreenProps } from '@/navigation';
import { GoalKeeperStrategy } from './GoalKeeperStrategy';

/** Which clubs' goalkeepers go well together through the coming season. */
export function GoalKeeperPage({ navigation, route }: AppScreenProps<'Abbinamento Portieri'>) {
  useTrackPage('/griglia-portieri');
  return (
    <MainLayout navigation={navigation} route={route}>
      <GoalKeeperStrategy />
    </MainLayout>
  );
}
