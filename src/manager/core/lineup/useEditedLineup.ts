import { useState } from 'react';
import type { BRVLineup } from '@/store/records/game';
import type { TeamPlayers } from './enhancePlayersData';
import { contentOf, type Lineup, savedLineup } from './lineupPlaces';

/**
 * The lineup that the person makes out of the saved one. It begins anew when another one is saved elsewhere; players
 * who are in no list any more leave their places.
 */
export function useEditedLineup(saved: BRVLineup | null | undefined, players: TeamPlayers) {
  const kept = savedLineup(saved);
  const base = contentOf(kept);
  const [state, setState] = useState<{ base: string; sent?: string; lineup: Lineup }>({ base, lineup: kept });
  // What was sent from here comes back as the saved one: later edits go on from there.
  if (state.base !== base) setState(state.sent === base ? { ...state, base } : { base, lineup: kept });

  const present = ({ formation, places }: Lineup): Lineup => ({
    formation,
    places: places.map((player_id) => (player_id && players[player_id] ? player_id : null)),
  });
  return {
    lineup: present(state.lineup),
    edit: (change: (lineup: Lineup) => Partial<Lineup>) =>
      setState((current) => {
        const lineup = present(current.lineup);
        return { ...current, lineup: { ...lineup, ...change(lineup) } };
      }),
    markSent: (lineup: Lineup) => setState((current) => ({ ...current, sent: contentOf(lineup) })),
  };
}
