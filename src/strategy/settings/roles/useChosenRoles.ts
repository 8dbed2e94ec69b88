import { useState } from 'react';
import type { OverridablePlayer } from '@/store/records/playerOverridable';
import type { ClassicRole } from '@/store/records/players';
import type { ChosenRoles } from './chosenRoles';

/** Roles that are chosen here for players who have two; they win over those chosen before. */
export function useChosenRoles(
  before?: Readonly<Record<string, { role: ClassicRole }>>,
  start: ChosenRoles = {},
) {
  const [chosen, setChosen] = useState(start);

  const isChanged = ({ player_id, change }: OverridablePlayer) =>
    (chosen[player_id] ?? before?.[player_id]?.role) === change;

  return {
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
