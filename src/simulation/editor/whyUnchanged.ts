/*
 * Compares a squad before and after its completion, place by place. If nothing differs, the
 * reasons are tried in turn: no open place, then no candidate who could fill one; spent credits
 * are what remains.
 */
import type { TextKey } from '@/i18n';
import { rolesMapFlat } from '@/players/roles/roles';
import type { CompletionPlayer } from '../squad/CompletionPlayer';
import type { CompletionSquad } from '../squad/rosa';

/** What kept a completion from changing anything; undefined if it has changed something. */
export function whyUnchanged(
  before: CompletionSquad,
  completed: CompletionSquad,
  candidates: readonly CompletionPlayer[],
): TextKey | undefined {
  const isChanged = rolesMapFlat.some((role) =>
    completed[role].slots.some(({ id_player, price = 0 }, place) => {
      const old = before[role].slots[place];
      // A missing price equals 0 here, so setting one to 0 is no change.
      return id_player !== old?.id_player || price !== (old.price ?? 0);
    }),
  );
  if (isChanged) return undefined;

  const slots = rolesMapFlat.flatMap((role) => completed[role].slots);
  const placed = new Set(slots.map(({ id_player }) => id_player));
  const isOpen = (role: keyof CompletionSquad) => completed[role].slots.some(({ id_player }) => !id_player);
  if (!rolesMapFlat.some(isOpen)) return 'squad_is_full_text';
  // A tier of 0 rules a candidate out, an undefined one does not.
  const isAnybodyLeft = candidates.some(
    ({ id, role, price, fascia }) => isOpen(role) && !placed.has(id) && price >= 1 && fascia !== 0,
  );
  return isAnybodyLeft ? 'squad_credits_spent_text' : 'squad_nobody_planned_text';
}
