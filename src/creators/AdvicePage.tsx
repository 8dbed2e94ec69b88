import { useState } from 'react';
import { useTrackPage } from '@/analytics';
import { useGetNextMatches, useGetProbabili } from '@/api/main/hooks';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { LazyLoading, theme } from '@/components/MD';
import appConfig from '@/config';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';
import { AdviceDashboard } from './dashboard/AdviceDashboard';
import { RequestsTitle } from './dashboard/RequestsTitle';

interface AdvicePageProps extends Partial<AppScreenProps<'Consigli'>> {
  /** Under the last question, for what floats over the page. In px. */
  footRoom?: number;
}

/** Questions to the creators: a page of its own, or one among tabs that share a frame and give it no route. */
export function AdvicePage({ navigation, route, footRoom }: AdvicePageProps) {
  useTrackPage('/consigli');
  if (!route) return <NextMatchDay footRoom={footRoom} />;
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      withoutBottomSafeArea
      backgroundColor={theme.palette.background.primary}
    >
      <NextMatchDay />
    </MainLayout>
  );
}

const { season } = appConfig;

function NextMatchDay({ footRoom }: Pick<AdvicePageProps, 'footRoom'>) {
  const user = useAppSelector(selectCurrentUser);
  const [next, status, refetch] = useGetNextMatches({ season });
  const [lineups, lineupsStatus] = useGetProbabili({});
  /** Of the request that is open: an answer is not lost because the next match day has begun. */
  const [heldDay, setHeldDay] = useState<number>();
  if (!user) return null;
  if (!next) {
    if (status === 'rejected') return <LoadFailure onRetry={refetch} />;
    return <LazyLoading loading="circular" flex1 />;
  }
  const day = heldDay ?? next.day;
  // After the last one.
  if (!day) {
    return (
      <PageColumn>
        <RequestsTitle isCreator={Boolean(user.creator_id)} isEmpty />
      </PageColumn>
    );
  }
  return (
    <AdviceDashboard
      key={`${user.uid} ${day}`}
      user={user}
      day={day}
      onOpen={(isOpen) => setHeldDay(isOpen ? day : undefined)}
      footRoom={footRoom}
      // Creators can answer without them.
      lineups={lineups ?? (lineupsStatus === 'rejected' ? {} : undefined)}
    />
  );
}
