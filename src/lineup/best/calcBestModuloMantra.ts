/*
 * Picks the mantra module whose eleven is worth the most, by arranging the whole squad anew in
 * every known module and adding up the fielded players' figures. Unreadable figures count as 0,
 * and of equal totals the first module stays.
 */
import { mantraModulesList } from '../modules/mantraPlaceCounters';
import type { FormationModule } from '../modules/pitchLines';
import { arrangeMantra, type PlayersById } from './arrangeMantra';
import { bestModule } from './bestModule';
import { figureOf, type LineupCriterion, type LineupPlayer } from './LineupPlayer';

/** Out of a squad whose best players come first. Nothing when every player is worth 0. */
export function calcBestModuloMantra(
  players: readonly LineupPlayer[] | null | undefined,
  playersById: PlayersById,
  criterion?: LineupCriterion,
): FormationModule | undefined {
  if (!players) return undefined;
  return bestModule(Object.keys(mantraModulesList), (module) =>
    arrangeMantra(players, playersById, module, criterion).reduce(
      (sum, { player }) => sum + (figureOf(player, criterion, 'rating_mantra') || 0),
      0,
    ),
  );
}
