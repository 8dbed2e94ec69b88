/*
 * Gathers the saved renewals and all that is needed to price them from several requests into one
 * result. The caller gets either the complete set or no data at all, so it never has to deal with
 * a club that is half loaded.
 */
import {
  useGetBRVInfo,
  useGetBRVTeam,
  useGetBrvConfirmationsQuery,
  useGetPurchasesByCategory,
} from '@/api/game/hooks';
import { retryOf } from '@/api/retryOf';
import { useGamePlayerLoads, useGamePlayers } from '../../core/useGamePlayers';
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
  const playerLoads = useGamePlayerLoads();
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
  // Unlike the others this is compared with undefined, so a null reply counts as loaded and means
  // that there are no items.
  const [info] = queries.info;
  const [stadium] = queries.stadium;
  const [youth] = queries.youth;
  const [hq] = queries.hq;

  if (players && saved && roster && info !== undefined && stadium && youth && hq) {
    return { saved, club: { players, roster, items: info?.items ?? [], levels: { stadium, youth, hq } } };
  }
  // Covers the loads of the players as well as the queries above, whichever of them is missing.
  return { retry: retryOf(...playerLoads, ...Object.values(queries)) };
}
