import { mixpanel_events, trackEvent } from '@/analytics';
import { useGetLiveFantaleagues } from '@/api/main/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { NothingHere } from '@/components/layout/NothingHere';
import { PageColumn } from '@/components/layout/PageColumn';
import { CircularProgress, Typography, theme, View, ViewHeader } from '@/components/MD';
import { RichText, translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { latestFirst } from '@/plain/rows';
import type { Fantaleague } from '@/store/records/auctions';
import { useOnReturn } from '../useOnReturn';
import { LiveAuctionRow } from './LiveAuctionRow';

/** In ms. */
const MINUTE = 60_000;

/** The auctions that run now and let strangers watch. */
export function AsteLivePage({ navigation, route }: AppScreenProps<'Aste Live'>) {
  const [auctions, status, refetch] = useGetLiveFantaleagues(undefined, {
    pollingInterval: MINUTE,
    refetchOnMountOrArgChange: true,
  });
  // An auction may have ended while the person watched it.
  useOnReturn(refetch);

  function watch({ fantaleague_id, fantaleague_name, num_teams, asta_type }: Fantaleague) {
    trackEvent(mixpanel_events.asta_live_clicked, { fantaleague_id, fantaleague_name, num_teams, asta_type });
    navigation.navigate('Asta', { from: route.name, asta_id: fantaleague_id });
  }

  return (
    <MainLayout navigation={navigation} route={route}>
      <PageColumn gap={16}>
        <ViewHeader
          icon={assets.icons.light.binoculars}
          title={translation.t('live_auction_title')}
          align="center"
          divider={false}
        />
        <Typography align="center" color="textSecondary">
          <RichText
            text={translation.t('auction_live_desc')}
            tags={{ highlight: <Typography variant="inherit" color={theme.palette.primary.focus} /> }}
          />
        </Typography>
        {auctions?.length ? (
          <View spacing={1.5}>
            <Typography variant="h6" align="center" role="heading">
              {translation.t('auction_live_now')}
            </Typography>
            {latestFirst(auctions, 'live_started_at').map((auction) => (
              <LiveAuctionRow key={auction.fantaleague_id} auction={auction} onClick={() => watch(auction)} />
            ))}
          </View>
        ) : null}
        {auctions?.length === 0 ? (
          <NothingHere of="auction" text={translation.t('no_live_auctions')} top={24} />
        ) : null}
        {auctions ? null : (
          <View centerCenter minHeight={400}>
            {status === 'rejected' ? <LoadFailure onRetry={refetch} /> : <CircularProgress />}
          </View>
        )}
      </PageColumn>
    </MainLayout>
  );
}
