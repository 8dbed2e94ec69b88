import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { cardName, fittingFontSize, fittingLabel, NAME_MARGIN } from '../card/names';
import { cardWidth, largestFontSize } from './chipSizes';
import { known, type PitchUse, type Places } from './PitchUse';

/** In px: a name that has no room even for this is written smaller than the others. */
const SMALLEST_SHARED = 9;

/** In px, for all names that stand together in places so wide: as large as the longest of them can be. */
export function nameSize(players: Places, mode: PitchUse['mode'], width: number): number {
  const largest = largestFontSize(mode === 'faces' ? 14 : 13, width);
  const fitting = (player: PlayerTableRow) =>
    mode === 'faces'
      ? fittingLabel(player.name, width - 2 * NAME_MARGIN, largest).fontSize
      : fittingFontSize(cardName(player), cardWidth(width) - 2 * NAME_MARGIN, largest);
  return Math.max(SMALLEST_SHARED, Math.min(largest, ...known(players).map(fitting)));
}
