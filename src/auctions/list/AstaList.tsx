import { useState } from 'react';
import { useTrackPage } from '@/analytics';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { TextLink } from '@/components/layout/TextLink';
import { Button, CircularProgress, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useTutorial } from '@/navigation/useTutorial';
import { JoinByLinkDialog } from '../JoinByLinkDialog';
import { useOwnAuctions } from '../useOwnAuctions';
import { CardList } from './CardList';

const from = 'Aste';
const APRIL = 3;

/** Until the end of March leagues hold the auctions that repair their squads. */
const isRepairTime = () => new Date().getMonth() < APRIL;

/** The person's auctions, to enter and to manage. */
export function AstaList({ navigation, route }: AppScreenProps<'Aste'>) {
  useTrackPage('/seleziona-asta');
  useTutorial(navigation, from, 'welcome_asta');
  const { auctions, hasFailed, refetch } = useOwnAuctions();
  const [isJoining, setIsJoining] = useState(false);
  const [visit, setVisit] = useState(1);

  return (
    <MainLayout navigation={navigation} route={route}>
      <View flex1>
        <PageColumn gap={16}>
          <View pt={2}>
            <Typography variant="h5" align="center" role="heading">
              {translation.t('your_auctions_label')}
            </Typography>
          </View>
          <Typography color="textSecondary">{translation.t('auction_management_tool_text')}</Typography>
          <TextLink onClick={() => setIsJoining(true)} testID="join-with-link">
            {translation.t('auction_link_text')}
          </TextLink>
          {auctions?.length ? (
            <CardList
              list={auctions}
              onOpen={({ fantaleague_id }) =>
                navigation.navigate('Asta', { from: route.name, asta: fantaleague_id })
              }
            />
          ) : null}
          {auctions || hasFailed ? null : <CircularProgress />}
          {!auctions && hasFailed ? <LoadFailure onRetry={refetch} /> : null}
        </PageColumn>
      </View>
      <View px={2} py={1}>
        <Button
          fullWidth
          color="info"
          onClick={() => navigation.navigate('Crea Nuova Asta', { from })}
          testID="goToNewAsta"
        >
          {translation.t(isRepairTime() ? 'create_repair_auction' : 'create_auction_label')}
        </Button>
      </View>
      <JoinByLinkDialog
        // Begins each time with an empty field.
        key={visit}
        open={isJoining}
        onClose={() => {
          setIsJoining(false);
          setVisit(visit + 1);
        }}
      />
    </MainLayout>
  );
}
