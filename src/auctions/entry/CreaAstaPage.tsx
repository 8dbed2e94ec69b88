import { useState } from 'react';
import { useTrackPage } from '@/analytics';
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { TextLink } from '@/components/layout/TextLink';
import { ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { JoinByLinkDialog } from '../JoinByLinkDialog';
import { ButtonBanner } from './ButtonBanner';

const from = 'Crea Asta';
const { light } = assets.icons;

/** The ways to an auction: a new one, a friend's, or one that goes on from a league's rosters. */
export function CreaAstaPage({ navigation }: AppScreenProps<'Crea Nuova Asta'>) {
  useTrackPage('/crea-asta');
  const [isJoining, setIsJoining] = useState(false);
  return (
    <MainLayout navigation={navigation} hidePrevPage>
      <PageColumn gap={16}>
        <ViewHeader
          icon={light.gavel}
          title={translation.t('create_auction_title')}
          align="center"
          divider={false}
        />
        <ButtonBanner
          icon={light.plus}
          title={translation.t('create_auction_from_scratch_cap')}
          description={translation.t('create_empty_auction_text')}
          onClick={() => navigation.navigate('Crea Asta Da Zero', { from })}
          testID="create-from-scratch"
        />
        <TextLink onClick={() => setIsJoining(true)} testID="join-with-link">
          {translation.t('enter_league_link')}
        </TextLink>
        <ButtonBanner
          icon={light.sync_player}
          title={translation.t('repair_auction_cap_label')}
          description={translation.t('sync_from_revidazurid_leagues_text')}
          onClick={() => navigation.navigate('Crea Lega', { from, type: 'riparazione' })}
          testID="create-repair-auction"
        />
      </PageColumn>
      <JoinByLinkDialog open={isJoining} onClose={() => setIsJoining(false)} />
    </MainLayout>
  );
}
