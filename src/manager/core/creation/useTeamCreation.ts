import { useEffect, useRef } from 'react';
import type { FormationModule } from '@/lineup/modules/pitchLines';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { ClassicRole } from '@/store/records/players';
import { setBrvFormation, setBrvTeam } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { pickPlayer } from './pickPlayer';
import { changeFormation, choosePlayer, type Roster } from './roster';
import { useConfirm } from './useConfirm';
import { useRoster } from './useRoster';

const keepRoster = (roster: Roster) => store.dispatch(setBrvTeam([...roster]));

/** Everything that a manager does to put his team together, for the view and the page around it. */
export function useTeamCreation() {
  const current = useRoster();
  /** For whatever goes on after the moment in which it was started. */
  const latest = useRef(current);
  useEffect(() => {
    latest.current = current;
  });
  const { isSaving, ...confirmation } = useConfirm(() => latest.current);

  function pressPlace(player: PlayerTableRow | null, place = 0, role: ClassicRole = 'P') {
    if (isSaving) return;
    const choose = (player_id: string) => keepRoster(choosePlayer(latest.current.roster, place, player_id));
    if (player) choose(player.player_id);
    else pickPlayer(current, role, choose);
  }

  function chooseFormation(formation: FormationModule) {
    if (isSaving) return;
    keepRoster(changeFormation(current.roster, current.formation, formation));
    store.dispatch(setBrvFormation(formation));
  }

  return {
    ...current,
    ...confirmation,
    isSaving,
    canConfirm: current.isValid && !isSaving,
    pressPlace,
    chooseFormation,
  };
}

export type TeamCreation = ReturnType<typeof useTeamCreation>;
