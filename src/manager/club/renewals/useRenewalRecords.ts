import {
  useGetBRVInfo,
  useGetBRVTeam,
  useGetBrvConfirmationsQuery,
  useGetPurchasesByCategory,
} from '@/api/game/hooks';
import { useGetPlayersByYear } from '@/api/main/hooks';
import { checkPlayers } from '@/players/loading/checkPlayers';
import { pastPlayersQuery } from '@/players/loading/pastPlayersQuery';
import { useAppSelector } from '@/store/hooks';
import { useGamePlayers } from '../../core/useGamePlayers';
import type { RenewalSlots } from './renewalEdits';
import type { Club } from './renewalRecords';

/** Another phone may have renewed or sold somebody meanwhile. */
const fresh = { refetchOnMountOrArgChange: true, refetchOnFocus: true };

interface RenewalRecords {
  /** Both or none. */
  saved?: RenewalSlots;
  club?: Club;
  /** Asks again for what could not be had. */
  retry?: () => Promise<unknown>;
}

export function useRenewalRecords(): RenewalRecords {
  const players = useGamePlayers();
  const isMissing = useAppSelector(({ player }) => player.missing['serie-a']);
  const pastPlayers = useGetPlayersByYear(pastPlayersQuery);
  const queries = {
    saved: useGetBrvConfirmationsQuery(fresh),
    roster: useGetBRVTeam(fresh),
    info: useGetBRVInfo(),
    stadium: useGetPurchasesByCategory({ type: 'stadium' }, fresh),
    youth: useGetPurchasesByCategory({ type: 'youth' }, fresh),
    hq: useGetPurchasesByCategory({ type: 'hq' }, fresh),
  };
  const [saved] = queries.saved;
  const [roster] = queries.roster;
  const [info] = queries.info;
  const [stadium] = queries.stadium;
  const [youth] = queries.youth;
  const [hq] = queries.hq;

  if (players && saved && roster && info !== undefined && stadium && youth && hq) {
    return { saved, club: { players, roster, items: info?.items ?? [], levels: { stadium, youth, hq } } };
  }
  const failed = [pastPlayers, ...Object.values(queries)].filter(
    ([data, status]) => data === undefined && status === 'rejected',
  );
  if (failed.length === 0 && !isMissing) return {};
  return {
    retry: () => Promise.all([isMissing && checkPlayers(), ...failed.map(([, , reread]) => reread())]),
  };
}
