import { MainLayout } from '@/components/layout/MainLayout';
import { PlatformView, theme } from '@/components/MD';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import { useStrategyPlayers } from '@/strategy/useStrategyPlayers';
import { GuidaAsta } from './GuidaAsta';

/** The auction guide by the rules of the open strategy. */
export function GuidaPage({ navigation, route }: AppScreenProps<'Guida'>) {
  const strategy = useAppSelector(({ strategy }) => strategy.strategy);
  // The guide is about Serie A, whatever league the strategy is for.
  useStrategyPlayers(strategy?.players_list === 'euroleghe' ? undefined : strategy, false);
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      withoutBottomSafeArea
      backgroundColor={theme.palette.background.general_color}
    >
      <PlatformView style={{ flex: 1, paddingTop: 8 }}>
        <GuidaAsta
          isMantra={strategy?.strategy_type === 'mantra'}
          mod={strategy?.mod}
          participants={strategy?.participants}
          period={strategy?.period}
        />
      </PlatformView>
    </MainLayout>
  );
}
