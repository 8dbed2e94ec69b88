import { getTeamThatCanBuyThePlayer } from '@/modules/shared/asta/rosters/getTeamThatCanBuyThePlayer';
import { selectActivePlayer } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import type { Fantateam } from '@/store/records/auctions';

/** The teams that can still buy the player in play, in call order: all of them where this phone does not know him. */
export function useBuyers(): Fantateam[] {
  const player = useAppSelector(selectActivePlayer);
  const league = useAppSelector(({ asta }) => asta.asta);
  const summaries = useAppSelector(({ asta }) => asta.teamPurchasesInfo);
  const purchases = useAppSelector((state) => state.purchases.purchases);
  if (!league || !summaries || !purchases) return [];
  if (!player) return league.fantateams;
  return getTeamThatCanBuyThePlayer({ league, summaries, purchases, player });
}
