import { listedPrice } from '@/modules/shared/asta/room/rules/offers';
import { selectPlayersById } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';

/** What the chosen player opens at, in leagues where that is no choice. */
export const useListedPrice = (): number | undefined =>
  useAppSelector((state) => {
    const { asta: league, activePlayerId } = state.asta;
    if (!league?.call_at_quotaz || !activePlayerId) return undefined;
    return listedPrice({ league, players: selectPlayersById(state) }, activePlayerId);
  });
