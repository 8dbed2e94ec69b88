/*
 * Gives the team editor a page of its own, with the confirm button that `CreateBRVTeamView` brings
 * along. One call of `useTeamCreation` feeds the view, the credits in the header and the watch
 * over unsaved changes, so all three agree.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { MainLayout } from '@/components/layout/MainLayout';
import { UnsavedPage } from '@/components/layout/UnsavedPage';
import { theme } from '@/components/MD';
import type { AppScreenProps } from '@/navigation';
import { claimRoles } from '@/players/loading/roleSources';
import { CreditsLeft } from '../../shared/CreditsLeft';
import { CreateBRVTeamView } from './CreateBRVTeamView';
import { useTeamCreation } from './useTeamCreation';

/** A manager changes his team, as he may until the first match after its creation. */
export function CreateBRVTeamPage({ navigation, route }: AppScreenProps<'BRV Crea'>) {
  useFocusEffect(useCallback(() => claimRoles('game'), []));
  const creation = useTeamCreation();
  // Credits appear once the team is ready. Changes stop counting as unsaved while they are being
  // saved.
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundColor={theme.palette.background.general_color}
      customButtonAction={creation.isReady ? () => <CreditsLeft credits={creation.credits} /> : undefined}
    >
      <UnsavedPage isChanged={creation.isChanged && !creation.isSaving} />
      <CreateBRVTeamView creation={creation} />
    </MainLayout>
  );
}
