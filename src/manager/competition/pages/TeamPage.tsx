/*
 * Shows the manager's roster as a table joined from four sources: players, team, prices and next
 * matches. `TeamPage` supplies the frame and claims the roles while it has the focus. `MyTeamView`
 * collects the loads and settles on one of three outcomes: a retry view, a wait, or the finished
 * table.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGetBRVTeam, useGetPlayersPrices } from '@/api/game/hooks';
import { useGetNextMatches } from '@/api/main/hooks';
import { retryOf } from '@/api/retryOf';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { LazyLoading, theme, View } from '@/components/MD';
import appConfig from '@/config';
import { getMyTeamPlayers } from '@/lineup/myTeam/getMyTeamPlayers';
import type { AppScreenProps } from '@/navigation';
import { claimRoles } from '@/players/loading/roleSources';
import { CardTable } from '@/players/table/CardTable';
import { useGamePlayerLoads, useGamePlayers } from '../../core/useGamePlayers';

/** The manager's 25 players, and what they are worth by now. */
export function TeamPage({ navigation }: AppScreenProps<'Rosa'>) {
  // `useCallback` keeps the effect the same across renders; a new function each time would run it
  // again on every render in focus. What `claimRoles` returns is passed on as the effect's
  // cleanup.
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
  const { bottom } = useSafeAreaInsets();
  const players = useGamePlayers();
  const roster = useGetBRVTeam();
  const prices = useGetPlayersPrices();
  const next = useGetNextMatches({ season: appConfig.season });
  // The player loads are added separately because `useGamePlayers` gives only the players: without
  // them, missing players would look like an endless wait.
  const retry = retryOf(roster, prices, next, ...useGamePlayerLoads());
  // Must stay below all the hooks, since React needs the same ones called on every render.
  if (retry) return <LoadFailure onRetry={retry} />;
  // Built only once all four are there; a single missing one leaves it undefined and the page
  // waiting.
  const table =
    players && roster[0] && prices[0] && next[0]
      ? getMyTeamPlayers(roster[0], players, prices[0], next[0])
      : undefined;
  // `ready` alone would not do: the children are evaluated before `LazyLoading` sees them, so the
  // table needs its own test.
  return (
    <LazyLoading ready={Boolean(table)} delay={300} loading="circular" flex1>
      {table ? (
        <CardTable
          {...table}
          mainId="player_id"
          skipOrder
          fullWidth
          divider
          showHeader
          minCellHeight={64}
          rowMarginTop={0}
          footRoom={bottom}
          rowBackgroundColor={theme.palette.background.primary}
          ListHeaderComponent={<View pt={1} />}
          testID="roster"
        />
      ) : null}
    </LazyLoading>
  );
}
