import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { useUpdateMatch } from '@/api/game/hooks';
import { agreed } from '@/api/game/refusal';
import type { BRVEvent } from '@/store/records/game';

/** Makes the special event the day's match. It fails with the reason when the game refuses. */
export function useAcceptEvent() {
  const updateMatch = useUpdateMatch();
  return async ({ event_id }: BRVEvent) => {
    await agreed(updateMatch({ event_id }).unwrap(), async () => {
      const accepted = await readAgain(gameApi.endpoints.getUserEvents, undefined);
      return accepted.some((event) => event.event_id === event_id);
    });
    trackEvent(mixpanel_events.gioco_event_accept);
  };
}
