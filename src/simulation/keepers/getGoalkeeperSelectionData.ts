/*
 * Turns the matches picked for the chosen clubs into the figures of the overview. Days without a
 * match are dropped first; the index, the counts by level and the counts by place are then all
 * taken from the same remaining matches. Texts are translated and colours chosen here, so that the
 * view only has to draw the tiles.
 */
import { type TextKey, translation } from '@/i18n';
import type { GoalkeeperSelectionEntry } from '@/store/slices/persisted';
import { type DifficultyLevel, levelColors } from './difficulty';
import type { PairingDay } from './getGoalkeeperStrategyData';
import { bestIndex, getPairingIndex, goodIndex } from './pairingIndex';

export interface OverviewTile {
  id: string;
  value: string | number;
  label: string;
  fontSize: number;
  color?: string;
}

interface SelectionOverview {
  /** In the order of the rows; one without a club has no name. */
  selectedTeams: (string | undefined)[];
  /**
   * The view breaks the row after the third tile, so the order matters: index, easy and medium
   * days above, difficult days, home and away matches below.
   */
  selectionOverview: OverviewTile[];
}

/** Sums up a choice of clubs in one record, or in none where there is nothing to sum up. */
export function getGoalkeeperSelectionData(
  selection: readonly GoalkeeperSelectionEntry[] | undefined,
  overviewData: readonly (PairingDay | undefined)[] | undefined,
): SelectionOverview[] {
  // Only missing input ends here. Empty lists go on and give a record whose counts are 0.
  if (!selection || !overviewData) {
    console.log('Invalid input: overviewData or goalKeeperSelection is missing or empty');
    return [];
  }
  // Undefined entries must go before the next line reads a level from each match.
  const matches = overviewData.filter((match) => match !== undefined);
  const levels = matches.map(({ difficultyLevel }) => difficultyLevel);
  const index = getPairingIndex(levels);
  const atLevel = (wanted: DifficultyLevel) => levels.filter((level) => level === wanted).length;
  const at = (place: PairingDay['matchLocation']) =>
    matches.filter(({ matchLocation }) => matchLocation === place).length;

  // Sets the size that all tiles share. The index tile replaces it with 20, which works only
  // because its fontSize comes after the spread.
  const tile = (id: string, value: string | number, label: TextKey, color?: string): OverviewTile => ({
    id,
    value,
    label: translation.t(label),
    fontSize: 16,
    color,
  });
  // The selection is copied before it is sorted, since sort works in place and the caller's list
  // must keep its order.
  return [
    {
      selectedTeams: [...selection]
        .sort((one, other) => one.rowId - other.rowId)
        .map(({ team }) => team?.name),
      selectionOverview: [
        {
          ...tile('matchingIndex', String(index), 'matching_index_label', levelColors[bandOf(index)]),
          fontSize: 20,
        },
        tile('numbEasyDays', atLevel('easy'), 'easy_days_label', levelColors.easy),
        tile('numbMediumDays', atLevel('medium'), 'medium_days_label', levelColors.medium),
        tile('numbDifficultDays', atLevel('difficult'), 'difficult_days_label', levelColors.difficult),
        tile('numbHomeMatches', at('home'), 'home_matches_label'),
        tile('numbAwayMatches', at('away'), 'away_matches_label'),
      ],
    },
  ];
}

/** The level of match whose colour an index takes. */
function bandOf(index: number): DifficultyLevel {
  // An index equal to a limit takes the better colour, as it does in the table of all pairs.
  if (index >= bestIndex) return 'easy';
  return index >= goodIndex ? 'medium' : 'difficult';
}
