import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useGetBRVTeam, useGetPlayersPrices } from '@/api/game/hooks';
import { useGetNextMatches } from '@/api/main/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { LazyLoading, theme, View } from '@/components/MD';
import appConfig from '@/config';
import { getMyTeamPlayers } from '@/lineup/myTeam/getMyTeamPlayers';
import type { AppScreenProps } from '@/navigation';
import { claimRoles } from '@/players/loading/roleSources';
import { CardTable } from '@/players/table/CardTable';
import { useGamePlayers } from '../../core/useGamePlayers';

/** The manager's 25 players, and what they are worth by now. */
export function TeamPage({ navigation }: AppScreenProps<'Rosa'>) {
  useFocusEffect(useCallback(() => claimRoles('game'), []));
  return (
    <MainLayout
      navigation={navigation}
      withoutBottomSafeArea
      backgroundImage={assets.general.spogliatoio}
      backgroundImageHeight={200}
    >
      <MyTeamView />
    </MainLayout>
  );
}

function MyTeamView() {
  const players = useGamePlayers();
  const [roster, rosterStatus, readRoster] = useGetBRVTeam();
  const [prices, pricesStatus, readPrices] = useGetPlayersPrices();
  const [next, nextStatus, readNext] = useGetNextMatches({ season: appConfig.season });
  const isReady = roster && players && prices && next;
  if (!isReady && [rosterStatus, pricesStatus, nextStatus].includes('rejected' as typeof rosterStatus)) {
    return <LoadFailure onRetry={() => Promise.all([readRoster(), readPrices(), readNext()])} />;
  }
  return (
    <LazyLoading ready={Boolean(isReady)} delay={300} loading="circular" flex1>
      {isReady ? (
        <CardTable
          {...getMyTeamPlayers(roster, players, prices, next)}
          mainId="player_id"
          skipOrder
          fullWidth
          divider
          showHeader
          minCellHeight={64}
          rowMarginTop={0}
          rowBackgroundColor={theme.palette.background.primary}
          ListHeaderComponent={<View pt={1} />}
          testID="roster"
        />
      ) : null}
    </LazyLoading>
  );
}
