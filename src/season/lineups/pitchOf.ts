/*
 * Passes a lineup through if the pitch knows its module, and otherwise deals its players out anew.
 */
import type { LinePlayers } from '@/lineup/matchDay/LinePlayers';
import { modulesListMantra } from '@/lineup/modules/mantraModules';
import type { FormationModule } from '@/lineup/modules/pitchLines';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';

interface ClubLineup {
  modulo?: FormationModule;
  formazione: LinePlayers<PlayerTableRow>;
}

/** What the pitch draws: it lacks modules such as "4-3-2-1" or "5-3-2", whose eleven line up as a "4-3-3". */
export function pitchOf({ modulo = '', formazione }: ClubLineup) {
  if (modulesListMantra[modulo]) return { moduloDefault: modulo, players: formazione };
  const { P, D, E, C, T, A } = formazione;
  // A new array, so that `splice` below leaves `formazione` as it is. The order decides who moves:
  // of a "5-3-2", the fifth of D becomes the first of C, and the last of C joins the first of A in
  // T.
  const eleven = [...P, ...D, ...E, ...C, ...T, ...A];
  const next = (count: number) => eleven.splice(0, count);
  return {
    moduloDefault: '4-3-3',
    players: { P: next(1), D: next(4), C: next(3), T: next(2), A: next(1) },
  };
}
