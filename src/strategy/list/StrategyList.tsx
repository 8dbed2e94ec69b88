import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useGetStrategies } from '@/api/main/hooks';
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import { ButtonTile, SummaryViewHeader, Typography, theme, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { OverrideSettings } from '../settings/OverrideSettings';
import { ImportCreatorBanner } from './ImportCreatorBanner';
import { SelectedStrategy } from './SelectedStrategy';
import { useStrategySettings } from './useStrategySettings';

const from = 'Strategie';
const TUTORIAL = 'welcome_strategy';

/** Where the preparation of an auction starts: the open strategy, and the ways to everything about it. */
export function StrategyList({ navigation }: AppScreenProps<'Strategie'>) {
  const strategy = useAppSelector((state) => state.strategy.strategy);
  const [strategies] = useGetStrategies();
  const settings = useStrategySettings(strategies);

  useEffect(() => {
    if (store.getState().persisted.tutorialChecked?.includes(TUTORIAL)) return;
    navigation.navigate('Tutorial Iniziale', { from, tutorial: TUTORIAL });
  }, [navigation]);

  return (
    <MainLayout navigation={navigation} hidePrevPage>
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        <ViewHeader title={translation.t('auction_preparation_title')} align="center" divider={false} />
        <ImportCreatorBanner
          onClick={() => navigation.navigate('Crea Nuova Strategia', { from, importFromCreator: true })}
        />
        <View spacing={1}>
          <SummaryViewHeader
            title={translation.t('selected_strategies_label')}
            icon={assets.icons.colored.coin}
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
          <Typography color="textSecondary">{translation.t('multiple_auction_text')}</Typography>
        </View>
        <View direction="row" spacing={1}>
          <ButtonTile
            type="squared"
            title={translation.t('auction_guide_title')}
            image={assets.icons.colored.line_up}
            onClick={() => navigation.navigate('Guida', { from })}
            testID="strategies-guide"
          />
          <ButtonTile
            type="squared"
            title={translation.t('simulate_team_only')}
            image={assets.icons.colored.performance}
            onClick={() => navigation.navigate('Simulazione', { from })}
            testID="strategies-simulation"
          />
          <ButtonTile
            type="squared"
            title={translation.t('manage_budget_title')}
            image={assets.icons.colored.budget}
            onClick={() => navigation.navigate('Budget', { from })}
            testID="strategies-budget"
          />
        </View>
        <ButtonTile
          type="long"
          title={translation.t('auction_preparation_title')}
          description={translation.t('player_slot_price_budget_text')}
          image={assets.icons.colored.giocatori}
          backgroundColor={theme.palette.success.main}
          backgroundColor2={theme.palette.success.gradient}
          onClick={() => navigation.navigate('Strategia', { from, strategy: strategy ?? undefined })}
          testID="strategies-planner"
        />
      </ScrollView>
      <OverrideSettings {...settings.list} />
    </MainLayout>
  );
}

const styles = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: theme.breakpoints.values.md,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingBottom: 24,
    gap: 16,
  },
});
