import { useState } from 'react';
import { useGetPlayerOverrides } from '@/api/main/hooks';
import type { OverridablePlayer } from '@/store/records/playerOverridable';
import type { ClassicRole } from '@/store/records/players';
import type { ChosenRoles } from './chosenRoles';

/**
 * The roles that a strategy, an auction or a league has for the players who have two. Those chosen here win over the
 * stored ones, which may be older.
 */
export function useRoleChoices(owner_id: string) {
  const [stored, status, reload] = useGetPlayerOverrides({ owner_id });
  const [chosen, setChosen] = useState<ChosenRoles>({});
  const isLoaded = stored !== undefined;

  const isChanged = ({ player_id, change }: OverridablePlayer) =>
    (chosen[player_id] ?? stored?.[player_id]?.role) === change;

  return {
    isLoaded,
    hasFailed: !isLoaded && status === 'rejected',
    reload,
    isChanged,
    chosen,
    toggle(player: OverridablePlayer): ClassicRole {
      const role = isChanged(player) ? player.role : player.change;
      setChosen((roles) => ({ ...roles, [player.player_id]: role }));
      return role;
    },
    /** Unless another role was chosen since. */
    takeBack(player_id: string, role: ClassicRole) {
      setChosen(({ [player_id]: current, ...others }) =>
        current === role || !current ? others : { ...others, [player_id]: current },
      );
    },
  };
}
