/*
 * Turns a squad's places into index cells for each role and for the squad as a whole. A role's
 * players are ranked once, and that order matters to the index and rating calculations, which tell
 * starters from reserves by their position in the list. The totals are then drawn from the
 * finished roles; a cell with `count` 0 has no data behind it and stays out of them.
 */
import type { PlayerRating } from '@/api/main/players';
import type { PlayerWithStats, RuleSet } from '@/store/records/players';
import type { PlayerStrategy, RoleGroup, Simulation, SimulationSlot } from '@/store/records/strategies';
import { calculateBonus } from './calculateBonus';
import { calculateIndexForRole } from './calculateIndexForRole';
import { calculateRating } from './calculateRating';
import { emptyCell, emptyIndici, type IndexCell, type IndexName, type Indici, meanCell } from './Indici';

export type { Indici } from './Indici';

const idLength = 36;
const groups: readonly RoleGroup[] = ['P', 'D', 'C', 'T', 'A'];

/** The players in these places, the best first, the dearer of two equals before the other. */
function rankPlayers(
  slots: readonly SimulationSlot[],
  ratings: Readonly<Record<string, PlayerRating | undefined>>,
  type: RuleSet,
) {
  const figure = type === 'mantra' ? 'rating_mantra' : 'rating_classic';
  // Entries of another length than an id are skipped. A player without a rating, or with 0, gets
  // half a star.
  return slots
    .flatMap(({ entry, price }) =>
      entry?.length === idLength
        ? [{ id: entry, stars: ratings[entry]?.[figure] || 0.5, price: price || 0 }]
        : [],
    )
    .sort((one, other) => other.stars - one.stars || other.price - one.price);
}

/** Between 200 and 350 points of bonus a squad climbs from nothing to all five stars. */
function rateBonus(sum: number): number {
  // A sum of 200 gives 0, 275 gives 50 and 350 gives 100; the limits then hold the value between
  // 10 and 100, so 200 ends at 10.
  const val = Math.round(((sum - 200) * 100) / 150);
  return Math.min(Math.max(val, 10), 100);
}

/** Values a squad, or only the roles that are given; without the players' records by their ratings alone. */
export function calcolaIndici(
  positions: Partial<Simulation>,
  strategyPlayers: Readonly<Record<string, PlayerStrategy | undefined>>,
  players: Readonly<Record<string, PlayerWithStats | undefined>> | undefined,
  ratings: Readonly<Record<string, PlayerRating | undefined>>,
  type: RuleSet,
): Indici {
  const valueRole = (group: RoleGroup) => {
    if (group === 'T' && type !== 'mantra') return emptyIndici;
    const ranked = rankPlayers(positions[group] ?? [], ratings, type);
    if (!ranked.length) return emptyIndici;
    const stars = ranked.map((player) => player.stars);
    return {
      ...calculateIndexForRole(
        group,
        ranked.map(({ id }) => ({ planned: strategyPlayers[id], record: players?.[id] })),
      ),
      rating: { val: calculateRating(group, stars), count: 1, sum: 0 },
      bonus: calculateBonus(ranked.map(({ id }) => players?.[id])),
    };
  };
  const roles = {
    P: valueRole('P'),
    D: valueRole('D'),
    C: valueRole('C'),
    T: valueRole('T'),
    A: valueRole('A'),
  };

  /** The plain mean of the roles that have such an index. */
  const meanOfRoles = (index: IndexName): IndexCell => {
    // Empty roles would pull the mean down: 80 and 60 from two roles give 70, not 28. Without the
    // players' records the goalkeeper still counts, since his index falls back on the plan or a
    // default.
    const known = groups.map((group) => roles[group][index]).filter(({ count }) => count > 0);
    return meanCell(
      known.reduce((sum, { val }) => sum + val, 0),
      known.length,
    );
  };
  // A role's bonus carries its `sum` with a `val` of 0, so the sums are added first and rated once
  // for the whole squad.
  const bonuses = groups.map((group) => roles[group].bonus).filter(({ count }) => count > 0);
  const bonus = bonuses.reduce((sum, cell) => sum + cell.sum, 0);
  return {
    ...roles,
    tot: {
      inf: meanOfRoles('inf'),
      aff: meanOfRoles('aff'),
      tit: meanOfRoles('tit'),
      rating: emptyCell,
      bonus: bonuses.length ? { val: rateBonus(bonus), count: bonuses.length, sum: bonus } : emptyCell,
    },
  };
}
