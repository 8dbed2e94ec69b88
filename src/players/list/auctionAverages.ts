import type { PlayerWithStats } from '@/store/records/players';
import type { Strategy } from '@/store/records/strategies';
import { getPercPurchaseAccessor, getPrezzoMedioAcessor } from '../file/auctionFigureNames';
import type { PlayerTableRow } from '../table/PlayerTableRow';

/** Reads how dear and how wanted a player is in auctions like the strategy's. */
export function auctionAverages(strategy: Strategy | null | undefined) {
  const price = getPrezzoMedioAcessor(strategy ?? undefined);
  const purchases = getPercPurchaseAccessor(strategy ?? undefined);
  return (player: PlayerWithStats): Pick<PlayerTableRow, 'pmal' | 'perc_purchased'> => ({
    pmal: player[price],
    perc_purchased: player[purchases],
  });
}
