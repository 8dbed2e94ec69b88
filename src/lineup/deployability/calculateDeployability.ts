import type { DeployabilityScore } from '@/players/table/PlayerTableRow';
import type { DeployabilityInput } from '@/store/records/seasons';
import { bringsBonuses, steps, traits, weighedReasons } from './reasons';
import { playerToBoost } from './seasonPlayers';
import { startingWeight, type Terms, termsOf, votesOf } from './terms';
import { weightedAverage } from './weightedAverage';

/** The most that somebody with none, one or two ratings on the last five match days can reach. */
const capsByVotes = [0.65, 0.7, 0.75];

/** Tables ask for everybody's score whenever they build their rows; an input is never changed, only replaced. */
const known = new WeakMap<DeployabilityInput, DeployabilityScore>();

/** How much it pays to field a player on the next match day, and why. 0 for whoever cannot play. */
export function calculateDeployability(input: DeployabilityInput | undefined): DeployabilityScore | 0 {
  if (!input?.isAvailable) return 0;
  const score = known.get(input) ?? scoreOf(input);
  known.set(input, score);
  return score;
}

function scoreOf(input: DeployabilityInput): DeployabilityScore {
  const terms = termsOf(input);
  const result = resultOf(input, terms);
  return {
    value: Number.isNaN(result) ? '0.0' : (result * 10).toFixed(1),
    subValues: [...weighedReasons(input, terms), ...steps(input, terms, result), ...traits(input)],
  };
}

function resultOf(input: DeployabilityInput, { averages, comparison, starting }: Terms): number {
  const base = weightedAverage([averages, comparison, starting], [0.5, 0.4, startingWeight(starting)]);
  const modified = modifiersOf(input).reduce((sum, modifier) => sum + modifier, base);
  const inRange = modified < 0 ? 0.01 : Math.min(1, modified);
  const boosted = Math.max(inRange, playerToBoost[input.name] ?? 0);
  return Math.min(boosted, capsByVotes[votesOf(input)] ?? 1);
}

function modifiersOf(input: DeployabilityInput): number[] {
  const { role, perc_match_over_6 = 0, perc_match_with_bonus = 0 } = input;
  const isSteady = role === 'D' && perc_match_over_6 > 80;
  return [
    input.isAttaccante ? 0.03 : input.isAla ? 0.02 : input.isTrequartista ? 0.01 : 0,
    input.isRigorista ? 0.03 : 0,
    input.isTantiCartellini ? -0.02 : 0,
    isSteady ? 0.03 : 0,
    bringsBonuses(role, perc_match_with_bonus) ? 0.03 : 0,
    input.wasInjured ? -0.1 : 0,
  ];
}
