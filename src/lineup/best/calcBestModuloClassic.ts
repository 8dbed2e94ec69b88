/*
 * Picks the classic module whose lines, filled with the first players of each role, add up to the
 * most. Each list must come sorted with the best first, since only its beginning is counted. Equal
 * totals go to the module listed earlier.
 */
import { classicActiveModules, modulesListClassic } from '../modules/classicModules';
import type { FormationModule } from '../modules/pitchLines';
import { bestModule } from './bestModule';
import { figureOf, type LineupCriterion, type LineupPlayer, type PlayersByRole } from './LineupPlayer';

/** Three forwards of this deployability are worth more together. */
const strongForward = 6.4;
/**
 * Added once for the three together: in a test it lifts 4-3-3 from 72.9 to 73.8, past the 73.5 of
 * 4-4-2.
 */
const strongForwardsBonus = 0.9;

/** Takes what `calcBestModuloMantra` takes, but reads no records. Nothing when every player is worth 0. */
export function calcBestModuloClassic(
  playersByRole: PlayersByRole | null | undefined,
  _playersById?: unknown,
  criterion?: LineupCriterion,
): FormationModule | undefined {
  if (!playersByRole) return undefined;
  return bestModule(classicActiveModules, (module) => totalOf(playersByRole, module, criterion));
}

function totalOf(
  playersByRole: PlayersByRole,
  module: FormationModule,
  criterion: LineupCriterion | undefined,
): number {
  const [defenders = 0, midfielders = 0, forwards = 0] = module.split('-').map(Number);
  const counts = { P: 1, D: defenders, E: forwards, C: midfielders, T: forwards, A: forwards };
  const value = (player: LineupPlayer) => figureOf(player, criterion, 'rating_classic');
  let total = 0;
  for (const [line, count] of Object.entries(counts)) {
    const fielded = playersByRole[line as keyof typeof counts]?.slice(0, count) ?? [];
    // Missing players add nothing, and a figure that is not a number must become 0 or it would
    // spoil the whole total.
    total += fielded.reduce((sum, player) => sum + (value(player) || 0), 0);
  }
  const strong = playersByRole.A?.slice(0, 3).filter((player) => value(player) >= strongForward);
  const hasBonus =
    criterion === 'is' && modulesListClassic[module]?.attaccanti.n === 3 && strong?.length === 3;
  return hasBonus ? total + strongForwardsBonus : total;
}
