import { useState } from 'react';
import { useGetPlayerOverrides } from '@/api/main/hooks';
import type { OverridablePlayer } from '@/store/records/playerOverridable';
import type { ClassicRole } from '@/store/records/players';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { ACTION_FAILED } from '../../strategies/messages';
import { saveRole } from './chosenRoles';

type Roles = Readonly<Record<string, ClassicRole | undefined>>;

/** The roles that a strategy, an auction or a league has chosen for the players who have two. */
export function useChosenRoles(owner_id: string) {
  const [stored, status, reload] = useGetPlayerOverrides({ owner_id });
  /** Chosen here. They win over the stored ones, which may be older. */
  const [chosen, setChosen] = useState<Roles>({});

  const isChanged = ({ player_id, change }: OverridablePlayer) =>
    (chosen[player_id] ?? stored?.[player_id]?.role) === change;

  async function toggle(player: OverridablePlayer) {
    const { player_id } = player;
    const role = isChanged(player) ? player.role : player.change;
    setChosen((roles) => ({ ...roles, [player_id]: role }));
    try {
      await saveRole({ owner_id, player_id, role });
    } catch {
      setChosen((roles) => (roles[player_id] === role ? { ...roles, [player_id]: undefined } : roles));
      store.dispatch(setShowSnackbar({ message: ACTION_FAILED }));
    }
  }

  const isLoaded = stored !== undefined;
  return { isLoaded, hasFailed: !isLoaded && status === 'rejected', reload, isChanged, toggle };
}
