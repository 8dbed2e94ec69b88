import type { MantraRole } from '@/store/records/players';
import type { PitchLine } from '../modules/pitchLines';

/** By what elevens are compared: deployability, or an average over the season or its last five match days. */
export type LineupCriterion = 'is' | 'fmv' | 'mv' | 'fmv_5' | 'mv_5';

const fields = {
  is: 'deployability',
  fmv: 'fmv',
  mv: 'mv',
  fmv_5: 'fmv_5',
  mv_5: 'mv_5',
} as const satisfies Record<LineupCriterion, string>;

/** Without a criterion players count what they are worth at an auction, from 0 to 5. */
type Valuation = 'rating_classic' | 'rating_mantra';

type Figure = number | string | null;

/** What is read of a player's record or row, where figures may be texts such as "6.5" or "-". */
export interface LineupPlayer extends Partial<Record<(typeof fields)[LineupCriterion] | Valuation, Figure>> {
  player_id: string;
  /** In display order. */
  mantra_roles: readonly MantraRole[];
}

/** Each list in the order in which its players are to be fielded. */
export type PlayersByRole<Player extends LineupPlayer = LineupPlayer> = Partial<
  Record<PitchLine, readonly Player[]>
>;

/** `ruoliOccupati` are all the roles that his place accepts. */
export type PlacedPlayer<Player extends LineupPlayer = LineupPlayer> = Player & {
  ruoliOccupati: readonly MantraRole[];
};

/** An eleven by the roles in which its players are fielded. */
export type MantraLineup<Player extends LineupPlayer = LineupPlayer> = Partial<
  Record<MantraRole, PlacedPlayer<Player>[]>
>;

/** Not-a-number when the player has no such figure. */
export function figureOf(
  player: LineupPlayer,
  criterion: LineupCriterion | undefined,
  valuation: Valuation,
): number {
  const figure = player[criterion ? fields[criterion] : valuation];
  return typeof figure === 'number' ? figure : Number.parseFloat(figure ?? '');
}
