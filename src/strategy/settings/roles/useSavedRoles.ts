import type { OverridablePlayer } from '@/store/records/playerOverridable';
import { store } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { saveRoles } from './chosenRoles';
import { useRoleChoices } from './useRoleChoices';

/** Each choice is saved at once. */
export function useSavedRoles(owner_id: string, lega?: string | null) {
  const { toggle, takeBack, ...choices } = useRoleChoices(owner_id, lega);

  async function toggleAndSave(player: OverridablePlayer) {
    const { player_id } = player;
    const role = toggle(player);
    try {
      await saveRoles(owner_id, { [player_id]: role });
    } catch {
      takeBack(player_id, role);
      // Whoever has signed out meanwhile leaves no message to the next person.
      if (store.getState().auth.token) tellFailure();
    }
  }
  return { ...choices, toggle: toggleAndSave };
}
