import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { useAddFantaleague } from '@/api/main/hooks';
import { failureText } from '@/components/MD';
import { crashReporter } from '@/platform/crashReporter';
import { uuid } from '@/platform/uuid';
import type { ChosenRoles } from '@/strategy/playerRoles';
import { creationBody } from './creationBody';
import type { NewAuction } from './NewAuction';

/** Creates one auction at most, however often it is tried: they all have the same id. */
export function useCreateAuction(onCreated: (fantaleague_id: string) => void) {
  const navigation = useNavigation();
  const addFantaleague = useAddFantaleague();
  const [fantaleague_id] = useState(uuid);
  const [busy, setBusy] = useState(false);
  const [failure, setFailure] = useState<string>();

  async function create(auction: NewAuction, roles: ChosenRoles) {
    setBusy(true);
    setFailure(undefined);
    const body = creationBody(fantaleague_id, auction, roles);
    try {
      await addFantaleague(body).unwrap();
      const { num_credits: crediti, num_teams: num_team } = body;
      trackEvent(mixpanel_events.nuova_asta_creata, { crediti, num_team, type: 'da_zero' });
      // Whoever has left meanwhile is busy with something else, and finds it in the list.
      if (navigation.isFocused()) onCreated(fantaleague_id);
    } catch (error) {
      crashReporter.report('An auction could not be created', error);
      setFailure(failureText(error));
    } finally {
      setBusy(false);
    }
  }
  return { create, busy, failure };
}
