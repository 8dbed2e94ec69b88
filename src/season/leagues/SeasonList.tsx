import { useState } from 'react';
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { LazyLoading, rgba, theme, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useIndexOptions } from '../data/useIndexOptions';
import { ISSelector } from '../ISSelector';
import { MyLineupBanner } from '../team/MyLineupBanner';
import { LeagueSettings } from './LeagueSettings';
import { SelectedLeague } from './SelectedLeague';
import { useFollowedLeagues } from './useFollowedLeagues';

const { light } = assets.icons;

/** Which league the season's pages work with, and whose index they follow. */
export function SeasonList({ navigation, route }: AppScreenProps<'Leghe'>) {
  const [editedId, setEditedId] = useState<string>();
  const hasIndexes = useIndexOptions().length > 1;
  const createLeague = () => navigation.navigate('Crea Lega', { from: route.name });
  const openTeam = () => navigation.navigate('Ottimizza', { from: route.name });
  const followed = useFollowedLeagues(() => {
    if (navigation.isFocused()) createLeague();
  });
  // Not the selected one, which changes when this one turns out to be deleted.
  const edited = editedId === undefined ? undefined : followed.leagues?.[editedId];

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
          <SelectedLeague {...followed} onCreate={createLeague} onOpenSettings={setEditedId} />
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
              onClick={followed.isEmpty ? createLeague : openTeam}
              testID="optimize-tbn-SL"
            />
          </View>
        </PageColumn>
      </LazyLoading>
      {edited ? <LeagueSettings league={edited} onClose={() => setEditedId(undefined)} /> : null}
    </MainLayout>
  );
}
