import type { OverridablePlayer } from '@/store/records/playerOverridable';
import { saveRole } from './chosenRoles';
import { useRoleChoices } from './useRoleChoices';

/** Each choice is saved at once. */
export function useSavedRoles(owner_id: string, lega?: string | null) {
  const { toggle, takeBack, ...choices } = useRoleChoices(owner_id, lega);

  async function toggleAndSave(player: OverridablePlayer) {
    const { player_id } = player;
    const role = toggle(player);
    if (!(await saveRole(owner_id, player_id, role))) takeBack(player_id, role);
  }
  return { ...choices, toggle: toggleAndSave };
}
