/*
 * Gathers the players and six game queries into one result for the market. While one of them is
 * missing, the result holds a retry and no records; once all are there, it holds the records and
 * no retry. Credits and market players are worked out here from the raw replies, so callers get
 * them ready for use.
 */
import {
  useGetBRVCredits,
  useGetBRVInfo,
  useGetBRVTeam,
  useGetCurrentTransfers,
  useGetPlayersPrices,
  useGetUsedPlayers,
} from '@/api/game/hooks';
import { retryOf } from '@/api/retryOf';
import { useGamePlayerLoads, useGamePlayers } from '../../core/useGamePlayers';
import { creditsLeft } from '../../shared/creditsLeft';
import { youthAge } from '../../shared/playerPrices';
import { marketPlayers } from './marketPlayers';

/** Another phone may have traded meanwhile. */
const fresh = { refetchOnMountOrArgChange: true, refetchOnFocus: true };

/** What the market needs to know, all of it or nothing, and how to ask again for what could not be had. */
export function useMarketRecords() {
  const players = useGamePlayers();
  const playerLoads = useGamePlayerLoads();
  const queries = {
    transfers: useGetCurrentTransfers(fresh),
    roster: useGetBRVTeam(fresh),
    released: useGetUsedPlayers(fresh),
    credits: useGetBRVCredits(fresh),
    info: useGetBRVInfo(fresh),
    prices: useGetPlayersPrices(),
  };
  const [transfers] = queries.transfers;
  const [roster] = queries.roster;
  const [released] = queries.released;
  const [credits] = queries.credits;
  const [info] = queries.info;
  const [prices] = queries.prices;

  // Info is compared with undefined alone, so a null info counts as had; hence the optional
  // chaining when its items are read.
  if (players && transfers && roster && released && credits && info !== undefined && prices) {
    const limit = youthAge(info?.items);
    return {
      records: {
        transfers,
        roster,
        credits: creditsLeft(info, credits),
        players: marketPlayers({ players, roster, prices, released, youthAge: limit }),
      },
    };
  }
  return { retry: retryOf(...playerLoads, ...Object.values(queries)) };
}

/**
 * The retry branch makes the records possibly undefined; NonNullable takes that out again.
 */
export type MarketRecords = NonNullable<ReturnType<typeof useMarketRecords>['records']>;
