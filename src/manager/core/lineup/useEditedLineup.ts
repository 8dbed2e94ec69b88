import { useState } from 'react';
import type { BRVLineup } from '@/store/records/game';
import type { TeamPlayers } from './enhancePlayersData';
import { contentOf, type Lineup, mergeLineups, savedLineup } from './lineupPlaces';

/**
 * The lineup that the person makes out of the saved one. What he has changed stays when another one is saved elsewhere;
 * players who are in no list any more leave their places.
 */
export function useEditedLineup(saved: BRVLineup | null | undefined, players: TeamPlayers) {
  const kept = savedLineup(saved);
  const [state, setState] = useState({ base: kept, lineup: kept });
  const present = ({ formation, places }: Lineup): Lineup => ({
    formation,
    places: places.map((player_id) => (player_id && players[player_id] ? player_id : null)),
  });
  if (contentOf(state.base) !== contentOf(kept)) {
    setState({ base: kept, lineup: mergeLineups(present(state.base), present(state.lineup), kept) });
  }
  const lineup = present(state.lineup);
  return {
    lineup,
    isChanged: contentOf(lineup) !== contentOf(present(state.base)),
    /** The saved one that it was made of. */
    base: state.base,
    edit: (change: (lineup: Lineup) => Partial<Lineup>) =>
      setState((current) => {
        const latest = present(current.lineup);
        return { ...current, lineup: { ...latest, ...change(latest) } };
      }),
  };
}
