import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { generalApi } from '@/api/main/generalApi';
import { useAddFantaleague } from '@/api/main/hooks';
import { useAction } from '@/components/MD';
import { uuid } from '@/platform/uuid';
import type { ChosenRoles } from '@/strategy/playerRoles';
import { creationBody } from './creationBody';
import type { NewAuction } from './NewAuction';

/** Creates one auction at most, however often it is tried: they all have the same id. */
export function useCreateAuction(onCreated: (fantaleague_id: string) => void) {
  const addFantaleague = useAddFantaleague();
  const [fantaleague_id] = useState(uuid);
  const { run, running, failure } = useAction();

  const create = (auction: NewAuction, roles: ChosenRoles) =>
    run(async () => {
      const body = creationBody(fantaleague_id, auction, roles);
      await carriedOut(addFantaleague(body).unwrap(), () => hasInvitation(body));
      const { num_credits: crediti, num_teams: num_team } = body;
      trackEvent(mixpanel_events.nuova_asta_creata, { crediti, num_team, type: 'da_zero' });
      onCreated(fantaleague_id);
    });
  return { create, running, failure };
}

/** Each attempt has an invitation of its own: an earlier one may have left the same league with other rules. */
async function hasInvitation({ fantaleague_id, invitation_id }: ReturnType<typeof creationBody>) {
  const league = await readAgain(generalApi.endpoints.getFantaleague, { fantaleague_id });
  return league.invitation_id === invitation_id;
}
