import type { RaiseEntry } from '@/store/records/auctions';

/**
 * The team that now has to raise or fold: the next one after whoever raised, or the first that still may; null when
 * none is left. Who leads has raised and nobody else has, also where a late write brought an old order back.
 */
export function auctionFindTurn(order: readonly RaiseEntry[], leader?: string | null): string | null {
  const entries = order.map(({ fantateam_id, state }) => {
    if (!leader || state === 'folded') return { fantateam_id, state };
    return { fantateam_id, state: fantateam_id === leader ? 'raised' : undefined };
  });
  const raiser = entries.findIndex(({ state }) => state === 'raised');
  const inTurn = [...entries.slice(raiser + 1), ...entries.slice(0, raiser + 1)];
  return inTurn.find(({ state }) => !state)?.fantateam_id ?? null;
}
