import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { PlayersById } from '../best/arrangeMantra';
import { calcBestModuloClassic } from '../best/calcBestModuloClassic';
import { calcBestModuloMantra } from '../best/calcBestModuloMantra';
import { figureOf, type LineupCriterion } from '../best/LineupPlayer';
import type { FormationModule, PitchLine } from '../modules/pitchLines';
import { isList, known, type PitchPlayers, type Places, type PlacesByLine } from './PitchUse';

/** Elevens take players in the order in which they come: without a criterion that order stays. */
export function bestFirst(
  places: Places | undefined,
  criterion: LineupCriterion | undefined,
): PlayerTableRow[] {
  const value = (player: PlayerTableRow) => figureOf(player, criterion, 'rating_classic') || 0;
  const players = known(places);
  return criterion ? players.sort((one, other) => value(other) - value(one)) : players;
}

export function bestOfLines(
  lines: PlacesByLine,
  criterion: LineupCriterion | undefined,
): Partial<Record<PitchLine, PlayerTableRow[]>> {
  return Object.fromEntries(
    Object.entries(lines).map(([line, places]) => [line, bestFirst(places, criterion)]),
  );
}

/** Nothing when nobody is worth anything, and for a classic squad that comes as one list. */
export function bestModuleOf(
  players: PitchPlayers,
  playersById: PlayersById,
  isMantra: boolean,
  criterion: LineupCriterion,
): FormationModule | undefined {
  if (isList(players)) {
    return isMantra ? calcBestModuloMantra(bestFirst(players, criterion), playersById, criterion) : undefined;
  }
  return isMantra
    ? undefined
    : calcBestModuloClassic(bestOfLines(players, criterion), playersById, criterion);
}
