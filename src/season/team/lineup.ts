import type { LineupCriterion } from '@/lineup/best/LineupPlayer';
import type { FormationModule } from '@/lineup/modules/pitchLines';
import type { PitchPlayers } from '@/lineup/pitch/PitchUse';
import { pitchRows } from '@/lineup/pitch/pitchRows';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';

type Rows = readonly PlayerTableRow[];

/** Whoever can be fielded on the next match day: in classic by role. */
export function lineupPool(rows: Rows, isMantra: boolean): PitchPlayers {
  const fit = rows.filter(
    ({ isInjured, isDisqualified, isAfrica, isUnlisted }) =>
      !(isInjured || isDisqualified || isAfrica || isUnlisted),
  );
  if (isMantra) return fit;
  const inRole = (role: string) => fit.filter((player) => player.role === role);
  return { P: inRole('P'), D: inRole('D'), C: inRole('C'), A: inRole('A') };
}

/** Those whom the pitch shows. */
export function fieldedPlayers(
  players: PitchPlayers,
  playersList: Readonly<Record<string, PlayerTableRow>>,
  isMantra: boolean,
  module: FormationModule,
  criterion: LineupCriterion,
): PlayerTableRow[] {
  const rows = pitchRows({ isMantra }, module, { players, playersList, criterion });
  return rows.flatMap(({ places }) => places.flatMap(({ player }) => player ?? []));
}

const ELEVEN = 11;

/** A lineup's worth by one figure. Free places count as 0. */
export function lineupValue(
  fielded: Rows,
  field: 'deployability' | 'fmv' | 'fmv_5',
  mode: 'avg' | 'sum',
): string {
  const sum = fielded.reduce((total, player) => total + (Number.parseFloat(`${player[field]}`) || 0), 0);
  return (mode === 'avg' ? sum / ELEVEN : sum).toFixed(1);
}
