import { selectActivePlayer } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { listedPrice } from './amounts';

/** What the chosen player opens at, in leagues where that is no choice. */
export const useListedPrice = (): number | undefined =>
  useAppSelector((state) => {
    const league = state.asta.asta;
    return league?.call_at_quotaz ? listedPrice(selectActivePlayer(state), league) : undefined;
  });
