import { useState } from 'react';
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { UnsavedPage } from '@/components/layout/UnsavedPage';
import { Button, FailureLine, LazyLoading, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { AstaSettings, rosterProblem } from '@/modules/native/asta/settingsForm';
import type { AppScreenProps } from '@/navigation';
import { AuctionFields } from './AuctionFields';
import { forgetDraft } from './auctionDraft';
import type { NewAuction } from './NewAuction';
import { TeamsFields } from './TeamsFields';
import { useAuctionDraft } from './useAuctionDraft';
import { useCreateAuction } from './useCreateAuction';

/** A new league with every rule of its auction, which opens as soon as it exists. */
export function CreaAstaFromScratch({ navigation }: AppScreenProps<'Crea Asta Da Zero'>) {
  const { auction, setAuction, roles, isChanged } = useAuctionDraft();
  const [isChecked, setIsChecked] = useState(false);
  const [isCreated, setIsCreated] = useState(false);
  const { create, running, failure } = useCreateAuction((fantaleague_id) => {
    setIsCreated(true);
    forgetDraft();
    // Whoever has left meanwhile is busy with something else, and finds it in the list.
    if (!navigation.isFocused()) return;
    // The room takes the place of all that led to it.
    navigation.popTo('Crea Nuova Asta');
    navigation.replace('Asta', { from: 'Aste', asta: fantaleague_id });
  });
  const nameError = auction.fantaleague_name.trim() ? null : translation.t('name_needed_text');
  const problem = nameError ?? namelessTeam(auction) ?? rosterProblem(auction.settings.roster)?.text;
  // The fields to mend may be out of sight.
  const message = isChecked && problem ? problem : failure;

  function confirm() {
    setIsChecked(true);
    if (!problem) create(auction, roles.chosen);
  }
  return (
    <MainLayout navigation={navigation} hidePrevPage>
      <UnsavedPage isChanged={isChanged && !running && !isCreated} onDrop={forgetDraft} />
      <LazyLoading ready delay={100} loading="circular" flex1>
        <PageColumn gap={24}>
          <ViewHeader
            align="center"
            divider={false}
            icon={assets.icons.light.gavel}
            title={translation.t('create_auction_from_scratch_cap')}
          />
          <AuctionFields auction={auction} onChange={setAuction} nameError={nameError} />
          <AstaSettings
            asta_type={auction.asta_type}
            draft={auction.settings}
            onChange={(edits) =>
              setAuction((current) => ({ ...current, settings: { ...current.settings, ...edits } }))
            }
            roles={{ ...roles, isLoaded: true }}
          >
            <TeamsFields
              teams={auction.teams}
              onChange={(change) => setAuction((current) => ({ ...current, teams: change(current.teams) }))}
            />
          </AstaSettings>
        </PageColumn>
        <View avoidKeyboard>
          <View p={2} spacing={1}>
            <FailureLine>{message}</FailureLine>
            <Button
              fullWidth
              size="large"
              color="success"
              startIcon="check"
              loading={running}
              onClick={confirm}
              testID="confirm-new-auction"
            >
              {translation.t('create_auction_title')}
            </Button>
          </View>
        </View>
      </LazyLoading>
    </MainLayout>
  );
}

function namelessTeam({ teams }: NewAuction): string | undefined {
  const nameless = teams.find(({ fantateam_name }) => !fantateam_name.trim());
  if (!nameless) return undefined;
  return `${translation.t('enter_team_name')} ${nameless.fantateam_id}: ${translation.t('enter_name_label')}`;
}
