import { useGetPlayersByYear } from '@/api/main/hooks';
import type { RosterFacts } from '@/modules/shared/asta/rosters/editor/rostersOf';
import { selectPlayersById } from '@/modules/shared/asta/selectors';
import { pastPlayersQuery } from '@/players/loading/pastPlayersQuery';
import { useAppSelector } from '@/store/hooks';

interface LoadedFacts {
  /** Null until every part has come: what is missing would be saved as deleted. */
  facts: RosterFacts | null;
  hasFailed: boolean;
  retry: () => unknown;
}

export function useRosterFacts(): LoadedFacts {
  const purchases = useAppSelector((state) => state.purchases.purchases);
  const league = useAppSelector(({ asta }) => asta.asta);
  const players = useAppSelector(selectPlayersById);
  const [pastPlayers, status, retry] = useGetPlayersByYear(pastPlayersQuery);
  const hasPlayers = Object.keys(players).length > 0;
  return {
    facts:
      purchases && league && hasPlayers && pastPlayers ? { purchases, league, players, pastPlayers } : null,
    hasFailed: !pastPlayers && status === 'rejected',
    retry,
  };
}
