import type { RaiseEntry } from '@/store/records/auctions';

const withoutState = ({ fantateam_id }: RaiseEntry): RaiseEntry => ({ fantateam_id });

/** The order after a team's move, or with that team in front; of a team that is not in it, the last one goes first. */
export function getNewOrder(
  order: readonly RaiseEntry[],
  action: 'reorder' | 'raised' | 'folded' | 'reset',
  fantateam_id?: string | null,
): RaiseEntry[] {
  switch (action) {
    case 'reorder': {
      const first = order.findIndex((entry) => entry.fantateam_id === fantateam_id);
      return [...order.slice(first), ...order.slice(0, first)];
    }
    case 'raised':
      return order.map((entry) => {
        if (entry.fantateam_id === fantateam_id) return { fantateam_id, state: 'raised' };
        return entry.state === 'raised' ? withoutState(entry) : entry;
      });
    case 'folded':
      return order.map((entry) =>
        entry.fantateam_id === fantateam_id ? { fantateam_id, state: 'folded' } : entry,
      );
    case 'reset':
      return order.map(withoutState);
  }
}
