import { translation } from '@/i18n';
import type { OverridablePlayer } from '@/store/records/playerOverridable';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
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
      if (store.getState().auth.token)
        store.dispatch(setShowSnackbar({ message: translation.t('action_failed_text'), failed: true }));
    }
  }
  return { ...choices, toggle: toggleAndSave };
}
