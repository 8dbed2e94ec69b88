/*
 * Loads the scouts and the manager's info, and draws Scouting once both are there. The level of
 * the scout is derived from the info, and the function that reads the scouts again is handed down,
 * so that the content can refresh what this page has loaded.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useGetBRVInfo, useGetBrvScouting } from '@/api/game/hooks';
import { assets } from '@/assets';
import { Loaded } from '@/components/layout/Loaded';
import { MainLayout } from '@/components/layout/MainLayout';
import { rgba } from '@/components/MD';
import type { AppScreenProps } from '@/navigation';
import { claimRoles } from '@/players/loading/roleSources';
import { Scouting } from './Scouting';
import { scoutLevel } from './scoutRules';

/** Another phone may have sent the scout out. */
const fresh = { refetchOnMountOrArgChange: true, refetchOnFocus: true };

/** The manager sends a scout out for a player, and accepts whom he brings. */
export function BRVScoutingPage({ navigation }: AppScreenProps<'Scouting'>) {
  // The callback has to keep its identity, or the effect would run again after each render. What
  // claimRoles returns goes back to useFocusEffect.
  useFocusEffect(useCallback(() => claimRoles('game'), []));
  const load = useGetBrvScouting(undefined, fresh);
  const [, , reread] = load;
  return (
    <MainLayout
      navigation={navigation}
      backgroundImage={assets.background.deal}
      bgGradient={[rgba('black', 0.2), 'black', 'black']}
      gradientLocations={[0, 0.5, 1]}
    >
      <Loaded of={[load, useGetBRVInfo()]} flex1 delay={300}>
        {(scouts, info) => <Scouting scouts={scouts} level={scoutLevel(info)} reread={reread} />}
      </Loaded>
    </MainLayout>
  );
}
