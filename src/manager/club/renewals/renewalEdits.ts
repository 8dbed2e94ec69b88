import type { BRVConfirmation } from '@/api/game/challenges';

export const RENEWAL_PLACES = 3;

export type RenewalSlots<Slot = BRVConfirmation> = readonly (Slot | null)[];

/** What the manager has changed and not saved yet. Kept apart from the saved list, which may change meanwhile. */
export interface RenewalEdits {
  /** Their `object_id`s. */
  removed: readonly string[];
  added: readonly { place: number; slot: BRVConfirmation }[];
}

export const noEdits: RenewalEdits = { removed: [], added: [] };

const idsOf = (slots: RenewalSlots) => slots.flatMap((slot) => slot?.object_id ?? []);

/** There is one place for each kind, which is a player's role or "structure". */
type KindOf = (slot: BRVConfirmation) => string | undefined;

/** The slots as the manager wants them, and whether everything that he has added finds its place there. */
export function editSlots(saved: RenewalSlots, { removed, added }: RenewalEdits, kindOf: KindOf) {
  const slots = Array.from({ length: RENEWAL_PLACES }, (_, place) => {
    const slot = saved[place];
    return slot && !removed.includes(slot.object_id) ? slot : null;
  });
  let fits = true;
  for (const { place, slot } of added) {
    if (idsOf(slots).includes(slot.object_id)) continue;
    const free = slots[place] ? slots.indexOf(null) : place;
    const hasKind = slots.some((one) => one && kindOf(one) === kindOf(slot));
    if (free < 0 || hasKind) fits = false;
    else slots[free] = slot;
  }
  return { slots, fits };
}

/** The places do not count. */
export function sameRenewals(some: RenewalSlots, others: RenewalSlots): boolean {
  const [one, other] = [idsOf(some), idsOf(others)];
  return one.length === other.length && one.every((id) => other.includes(id));
}

export const addRenewal = ({ removed, added }: RenewalEdits, place: number, slot: BRVConfirmation) => ({
  removed,
  added: [...added, { place, slot }],
});

export const removeRenewal = ({ removed, added }: RenewalEdits, object_id: string): RenewalEdits => ({
  removed: [...removed, object_id],
  added: added.filter(({ slot }) => slot.object_id !== object_id),
});
