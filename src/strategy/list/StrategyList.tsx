import { useEffect, useEffectEvent } from 'react';
import { useGetStrategies } from '@/api/main/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { ButtonTile, SummaryViewHeader, Typography, theme, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useTutorial } from '@/navigation/useTutorial';
import { useAppSelector } from '@/store/hooks';
import { plannedStrategies } from '@/store/plannedStrategies';
import { selectStrategy } from '@/store/selectStrategy';
import { OverrideSettings } from '../OverrideSettings';
import { ImportCreatorBanner } from './ImportCreatorBanner';
import { SelectedStrategy } from './SelectedStrategy';
import { useStrategySettings } from './useStrategySettings';

const from = 'Strategie';

const { colored } = assets.icons;
const tools = [
  { page: 'Guida', title: 'auction_guide_title', image: colored.line_up, testID: 'strategies-guide' },
  {
    page: 'Simulazione',
    title: 'simulate_team_only',
    image: colored.performance,
    testID: 'strategies-simulation',
  },
  { page: 'Budget', title: 'manage_budget_title', image: colored.budget, testID: 'strategies-budget' },
] as const;

/** The title takes two lines on small phones. */
const plannerStyle = { title: { textAlign: 'left' } } as const;

/** Where the preparation of an auction starts: the open strategy, and the ways to everything about it. */
export function StrategyList({ navigation }: AppScreenProps<'Strategie'>) {
  const strategy = useAppSelector((state) => state.strategy.strategy);
  const [strategies, status, refetch] = useGetStrategies();
  const settings = useStrategySettings();

  const isLoaded = strategies !== undefined;
  // Not again after a deletion, which leaves the choice to the person.
  const selectLatest = useEffectEvent(() => {
    const latest = strategies && plannedStrategies(strategies)[0];
    if (latest && !strategy) selectStrategy(latest);
  });
  useEffect(() => {
    if (isLoaded) selectLatest();
  }, [isLoaded]);

  useTutorial(navigation, from, 'welcome_strategy');

  return (
    <MainLayout navigation={navigation} hidePrevPage>
      <PageColumn gap={16}>
        <ViewHeader title={translation.t('auction_preparation_title')} align="center" divider={false} />
        <ImportCreatorBanner
          onClick={() => navigation.navigate('Crea Nuova Strategia', { from, importFromCreator: true })}
        />
        <View spacing={1}>
          <SummaryViewHeader
            title={translation.t('selected_strategies_label')}
            icon={colored.coin}
            size="large"
            capitalizeSummaryText
            borderBottom="none"
          />
          <SelectedStrategy
            strategies={strategies}
            selected={strategy}
            onCreate={() => navigation.navigate('Crea Nuova Strategia', { from })}
            onOpenSettings={() => settings.edit(strategy ?? null)}
          />
          {!strategies && status === 'rejected' ? <LoadFailure onRetry={refetch} /> : null}
          <Typography color="textSecondary">{translation.t('multiple_auction_text')}</Typography>
        </View>
        <View direction="row" spacing={1}>
          {tools.map(({ page, title, image, testID }) => (
            <ButtonTile
              key={page}
              type="squared"
              title={translation.t(title)}
              image={image}
              onClick={() => navigation.navigate(page, { from })}
              testID={testID}
            />
          ))}
        </View>
        <ButtonTile
          type="long"
          title={translation.t('auction_preparation_title')}
          description={translation.t('player_slot_price_budget_text')}
          maxLines={2}
          style={plannerStyle}
          image={colored.giocatori}
          backgroundColor={theme.palette.success.main}
          backgroundColor2={theme.palette.success.gradient}
          onClick={() => navigation.navigate('Strategia', { from, strategy: strategy ?? undefined })}
          testID="strategies-planner"
        />
      </PageColumn>
      <OverrideSettings {...settings.list} />
    </MainLayout>
  );
}
