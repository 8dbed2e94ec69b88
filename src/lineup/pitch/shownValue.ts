/*
 * Turns one figure of a player into the text and background colour of a chip. The "is" criterion
 * shows its score as it stands, the others are numbers coloured by their share of the role's
 * bounds, and a missing figure gives a dash.
 */
import { buildColor } from '@/components/MD';
import { getDeployabilityColor } from '@/players/table/getDeployabilityColor';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { LineupCriterion } from '../best/LineupPlayer';
import { type BoundsByRole, shareOfBounds } from '../card/figures';

/** What a chip says over the player's name. */
export type ChipValue = LineupCriterion | 'icons' | 'faces';

interface ShownValue {
  text: string;
  backgroundColor: string;
}

const GROUND = '#222';
const UNKNOWN: ShownValue = { text: '-', backgroundColor: GROUND };

/** The figure as a chip writes it, and the colour that it stands on. */
export function shownValue(
  player: PlayerTableRow,
  criterion: LineupCriterion,
  minMax: BoundsByRole | undefined,
): ShownValue {
  if (criterion === 'is') {
    const { deployability: score } = player;
    // "loading" would pass as text here; `RoleOrValue` draws a progress circle for it before
    // calling.
    if (!score || score === '-') return UNKNOWN;
    return { text: score, backgroundColor: getDeployabilityColor(score, false) };
  }
  const value = player[criterion];
  // Zero is a figure and shows as "0.00".
  if (value == null) return UNKNOWN;
  const isFantasy = criterion === 'fmv' || criterion === 'fmv_5';
  const share = shareOfBounds(value, criterion, minMax?.[player.role]);
  // Keeps fantasy figures short: 9.5 gives "9.50", but 12.34 gives "12.3".
  return {
    text: value.toFixed(isFantasy && value > 9.99 ? 1 : 2),
    backgroundColor: buildColor(share, false, 'allStats', false, 0, 1, false, 'both') || GROUND,
  };
}
