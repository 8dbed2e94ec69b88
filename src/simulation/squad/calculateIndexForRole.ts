import type { PlayerWithStats } from '@/store/records/players';
import type { PlayerStrategy, RoleGroup } from '@/store/records/strategies';
import { type IndexCell, meanCell, type RoleIndici } from './Indici';

type PlayerIndex = 'tit_index' | 'aff_index' | 'inf_index';

/** A player as the strategy sees him, and as the season's file does. */
export interface IndexedPlayer {
  planned?: PlayerStrategy;
  record?: PlayerWithStats;
}

const startersOf: Readonly<Record<RoleGroup, number>> = { P: 1, D: 4, C: 4, T: 1, A: 3 };
/** How much a reserve counts among those who should be likely to start. */
const reserveWeight: Readonly<Record<RoleGroup, number>> = { P: 0, D: 0, C: 0, T: 0.5, A: 0 };

const pointsPerLevel = 20;

/** Whoever has no such index in the season's file is left out, also when the strategy gives him one. */
function meanIndex(players: readonly IndexedPlayer[], index: PlayerIndex, weigh: (place: number) => number) {
  let sum = 0;
  let count = 0;
  players.forEach(({ planned, record }, place) => {
    const known = record?.[index];
    if (!known) return;
    sum += (planned?.[index] || known) * pointsPerLevel * weigh(place);
    count += weigh(place);
  });
  return meanCell(sum, count);
}

function keeperIndex(keeper: IndexedPlayer | undefined, index: PlayerIndex, unknown: number): IndexCell {
  if (!keeper) return meanCell(0, 0);
  return meanCell((keeper.planned?.[index] || keeper.record?.[index] || unknown) * pointsPerLevel, 1);
}

/** Of one role's players, the best first. */
export function calculateIndexForRole(
  group: RoleGroup,
  players: readonly IndexedPlayer[],
): Pick<RoleIndici, 'inf' | 'aff' | 'tit'> {
  if (group === 'P') {
    return {
      inf: keeperIndex(players[0], 'inf_index', 3),
      aff: keeperIndex(players[0], 'aff_index', 4),
      tit: keeperIndex(players[0], 'tit_index', 1),
    };
  }
  const starters = (place: number) => (place < startersOf[group] ? 1 : 0);
  return {
    inf: meanIndex(players, 'inf_index', starters),
    aff: meanIndex(players, 'aff_index', starters),
    tit: meanIndex(players, 'tit_index', (place) => starters(place) || reserveWeight[group]),
  };
}
