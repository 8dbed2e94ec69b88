import { useTrackPage } from '@/analytics';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { LazyLoading, theme } from '@/components/MD';
import type { AppScreenProps } from '@/navigation';
import type { Fantaleague } from '@/store/records/auctions';
import { useSavedData } from '@/store/useSavedData';
import { RoomView } from './room/RoomView';
import { useLeague } from './room/useLeague';
import { useLeagueInStore } from './room/useLeagueInStore';

/** The room in which the members of a league hold their auction, and others may watch. */
export function AstaPage({ navigation, route }: AppScreenProps<'Asta'>) {
  useTrackPage('/asta');
  const [{ asta: last }] = useSavedData(['asta']);
  const { asta_id, asta, from } = route.params ?? {};
  const fantaleague_id = asta_id ?? asta ?? String(last ?? '');
  const { record, isMember, hasFailed, refetch } = useLeague(fantaleague_id);
  if (record) {
    return (
      <MainLayout backgroundColor={theme.palette.background.primary} divider={false} withoutBottomSafeArea>
        <OpenLeague
          key={`${record.fantaleague_id} ${isMember}`}
          record={record}
          isSpectator={!isMember}
          from={from}
        />
      </MainLayout>
    );
  }
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundColor={theme.palette.background.primary}
      divider={false}
    >
      {hasFailed ? <LoadFailure onRetry={refetch} /> : <LazyLoading loading="circular" />}
    </MainLayout>
  );
}

interface OpenLeagueProps {
  record: Fantaleague;
  isSpectator: boolean;
  from?: string;
}

function OpenLeague({ record, isSpectator, from }: OpenLeagueProps) {
  useLeagueInStore(record, isSpectator);
  return <RoomView from={from} />;
}
