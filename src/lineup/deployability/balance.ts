import { normalize } from '@/plain/numbers';
import type { ClassicRole } from '@/store/records/players';
import type { TeamStrength } from '@/store/records/seasons';
import { weightedAverage } from './weightedAverage';

/** From `low`, where the opponent has all of it, to `high`. An absent figure counts as 0. */
export function calculateBalancedValue(
  mine: number | undefined,
  theirs: number | undefined,
  low: number,
  high: number,
): number {
  return normalize(((mine ?? 0) - (theirs ?? 0) + 1) / 2, 0, 1, 2, low, high);
}

const figures = {
  general: ['attack', 'defense'],
  last_5: ['attack_5', 'defense_5'],
  layer: ['attackLayer', 'defenseLayer'],
} as const satisfies Record<string, readonly (keyof TeamStrength)[]>;

/** How much defending and attacking matter to each role. */
const roleWeights: Readonly<Record<ClassicRole, readonly [defense: number, attack: number]>> = {
  P: [1, 0],
  D: [1, 0],
  C: [0.3, 0.7],
  A: [0, 1],
};

/** How a player's part of the pitch compares: his club's defence with the opponent's attack, or the reverse. */
export function getBalancedValueAttackDefense(
  role: ClassicRole,
  kind: keyof typeof figures,
  mine: TeamStrength | undefined,
  theirs: TeamStrength | undefined,
): number {
  const [attack, defense] = figures[kind];
  return weightedAverage(
    [
      calculateBalancedValue(mine?.[defense], theirs?.[attack], 0.33, 0.9),
      calculateBalancedValue(mine?.[attack], theirs?.[defense], 0.33, 0.9),
    ],
    roleWeights[role],
  );
}
