import type { TitolariData } from '@/lineup/matchDay/getTitolariData';
import type { Advice } from '@/players/table/cells/advice';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';

/** Whom a creator marked so among a match's players, the highest deployability first. */
export function advisedPlayers({ casa, fuori }: TitolariData, advise: Advice): PlayerTableRow[] {
  return [casa.titolari, casa.riserve, fuori.titolari, fuori.riserve]
    .flatMap(({ rows }) => rows)
    .filter((row) => row.advise === advise)
    .sort((one, other) => scoreOf(other) - scoreOf(one));
}

/** Those without a score come last. */
function scoreOf({ deployability = '' }: PlayerTableRow): number {
  const score = Number.parseFloat(deployability);
  return Number.isNaN(score) ? -1 : score;
}
