import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTrackPage } from '@/analytics';
import { useGetStrategies } from '@/api/main/hooks';
import { retryOf } from '@/api/retryOf';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { theme } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import type { Fantaleague } from '@/store/records/auctions';
import { useSavedData } from '@/store/useSavedData';
import { RoomContext } from './RoomContext';
import { Opening } from './room/Opening';
import { RoomView } from './room/RoomView';
import { RoomWithoutStrategy } from './room/RoomWithoutStrategy';
import { useLeague } from './room/useLeague';
import { useLeagueInStore } from './room/useLeagueInStore';
import { useOpenRoom } from './room/useOpenRoom';
import { useRoomPlayers } from './room/useRoomPlayers';

type Page = AppScreenProps<'Asta'>;

/** The room in which the members of a league hold their auction, and others may watch. */
export function AstaPage({ navigation, route }: Page) {
  useTrackPage('/asta');
  const [{ asta: last }] = useSavedData(['asta']);
  const { asta_id, asta } = route.params ?? {};
  const fantaleague_id = asta_id || asta || String(last ?? '');
  const strategiesLoad = useGetStrategies();
  const [strategies] = strategiesLoad;
  // Whoever makes his first strategy comes back after minutes: the room opens on the league as it is then.
  const isAway = !useIsFocused() && strategies?.length === 0;
  const { load, isMember, isClosed, needsSignIn } = useLeague(fantaleague_id, {
    skip: isAway || !fantaleague_id,
  });
  const [record] = load;

  useEffect(() => {
    if (!fantaleague_id) navigation.replace('Aste');
  }, [fantaleague_id, navigation]);

  // Whoever is led out is not asked about what he had begun: it goes first.
  if (record && strategies?.length && !isClosed) {
    return (
      <OpenLeague
        key={`${record.fantaleague_id} ${isMember}`}
        record={record}
        isSpectator={!isMember}
        needsSignIn={needsSignIn}
        navigation={navigation}
        route={route}
      />
    );
  }
  const retry = retryOf(load, strategiesLoad);
  return (
    <MainLayout navigation={navigation} route={route} {...frame}>
      {retry ? (
        <LoadFailure text={isClosed ? translation.t('auction_gone_text') : undefined} onRetry={retry} />
      ) : strategies?.length === 0 ? (
        <RoomWithoutStrategy />
      ) : (
        <Opening />
      )}
    </MainLayout>
  );
}

interface OpenLeagueProps extends Page {
  record: Fantaleague;
  isSpectator: boolean;
  needsSignIn: boolean;
}

function OpenLeague({ record, isSpectator, needsSignIn, navigation, route }: OpenLeagueProps) {
  useLeagueInStore(record, isSpectator);
  const players = useRoomPlayers();
  const room = useOpenRoom(record);
  const isReady = useAppSelector(({ asta }) => Boolean(asta.teamPurchasesInfo));

  if (room && isReady && players.isInPlace) {
    return (
      <MainLayout {...frame} withoutBottomSafeArea>
        <RoomContext value={room}>
          <RoomView from={route.params?.from} needsSignIn={needsSignIn} />
        </RoomContext>
      </MainLayout>
    );
  }
  return (
    <MainLayout navigation={navigation} route={route} {...frame}>
      {players.isMissing ? <LoadFailure onRetry={players.loadAgain} /> : <Opening />}
    </MainLayout>
  );
}

const frame = { backgroundColor: theme.palette.background.primary, divider: false };
