import { useState } from 'react';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import {
  Button,
  Icon,
  IconButton,
  LazyLoading,
  rgba,
  Select,
  Typography,
  theme,
  View,
  ViewHeader,
} from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useAppDispatch } from '@/store/hooks';
import { latestLeagues } from '@/store/records/latestLeagues';
import { setSeason } from '@/store/slices/persisted';
import { useIndexOptions } from '../data/useIndexOptions';
import { ISSelector } from '../ISSelector';
import { MyLineupBanner } from '../team/MyLineupBanner';
import { LeagueSettings } from './LeagueSettings';
import { SyncButton } from './SyncButton';
import { useFollowedLeagues } from './useFollowedLeagues';

const { light } = assets.icons;

/** Which league the season's pages work with, and whose index they follow. */
export function SeasonList({ navigation, route }: AppScreenProps<'Leghe'>) {
  const dispatch = useAppDispatch();
  const [editedId, setEditedId] = useState<string>();
  const createLeague = () => navigation.navigate('Crea Lega', { from: 'Stagione' });
  const { leagues, selected, hasSelection, isEmpty, hasFailed, reload } = useFollowedLeagues(() => {
    if (navigation.isFocused()) createLeague();
  });
  // Not the selected one, which changes when this one turns out to be deleted.
  const edited = editedId === undefined ? undefined : leagues?.[editedId];
  const hasIndexes = useIndexOptions().length > 1;

  function choose(season_id: string) {
    const league = leagues?.[season_id];
    if (league) dispatch(setSeason(league));
  }

  return (
    <MainLayout navigation={navigation} hidePrevPage>
      <LazyLoading ready delay={500} drawAhead loading="circular" flex1>
        <PageColumn gap={12}>
          <ViewHeader
            title={translation.t('season_management_label')}
            icon={light.cup}
            align="center"
            divider={false}
          />
          <View spacing={1}>
            <ViewHeader
              title={translation.t('selected_league_label')}
              icon={light.cup}
              size="small"
              fullWidth={false}
              childrenAlign="flex-end"
            >
              {selected?.revidazurid_lega_id ? (
                <SyncButton
                  key={selected.season_id}
                  season_id={selected.season_id}
                  revidazurid_lega_id={selected.revidazurid_lega_id}
                />
              ) : null}
            </ViewHeader>
            {hasFailed ? <LoadFailure onRetry={reload} /> : null}
            {isEmpty ? (
              <View alignItems="center" spacing={1.5} py={1}>
                <Typography color="textSecondary">{translation.t('no_league_followed_text')}</Typography>
                <Button
                  color="primary"
                  startIcon="add_circle"
                  onClick={createLeague}
                  testID="create-league-SL"
                >
                  {translation.t('create_league_btn')}
                </Button>
              </View>
            ) : null}
            {hasFailed || isEmpty ? null : (
              <View direction="row" alignItems="center" spacing={1}>
                <Select
                  fullWidth
                  size="large"
                  backgroundColor={theme.palette.background.input}
                  options={latestLeagues(leagues ?? {})}
                  optionLabel="name"
                  valueLabel="season_id"
                  value={selected?.season_id}
                  disabled={!leagues}
                  onChange={(_, season_id) => choose(season_id)}
                  accessibilityLabel={translation.t('selected_league_label')}
                  testID="league-select"
                />
                <IconButton
                  p={1.25}
                  disabled={!selected}
                  onClick={() => setEditedId(selected?.season_id)}
                  accessibilityLabel={translation.t('settings_label')}
                  testID="open-settings-SL"
                >
                  <Icon name="settings" fontSize={24} />
                </IconButton>
              </View>
            )}
          </View>
          {hasIndexes ? (
            <View spacing={1}>
              <ViewHeader title={translation.t('playability_index')} icon={light.star} size="small" />
              <ISSelector showLabel={false} />
            </View>
          ) : null}
          <View
            overflowHidden
            border={`1px solid ${rgba('white', 0.2)}`}
            borderRadius={theme.borders.borderRadius.card}
            style={{ width: '90%', height: 78, alignSelf: 'center' }}
          >
            <MyLineupBanner
              size="large"
              title={translation.t('optimize_formation_label')}
              desc={translation.t('best_lineup_text')}
              onClick={
                hasSelection ? () => navigation.navigate('Ottimizza', { from: route.name }) : createLeague
              }
              testID="optimize-tbn-SL"
            />
          </View>
        </PageColumn>
      </LazyLoading>
      {edited ? <LeagueSettings league={edited} onClose={() => setEditedId(undefined)} /> : null}
    </MainLayout>
  );
}
