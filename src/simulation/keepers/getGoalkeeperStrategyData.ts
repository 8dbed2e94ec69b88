/*
 * Numbers the matches of up to three chosen clubs by day, rates them, and decides for each match
 * day which one is the easiest. The choice runs first, over the matches of all rows, and gives
 * `overviewData`, whose index is the day less one. The table rows are built after it, since they
 * look up the winner there and recognise him by the match's `id`, made of row and place.
 */
import { translation } from '@/i18n';
import type { CalendarMatch } from '@/store/records/matches';
import type { ClubGuide } from '@/store/records/strategies';
import type { GoalkeeperSelectionEntry } from '@/store/slices/persisted';
import { type DifficultyLevel, getDifficultyLevel } from './difficulty';
import { type Fixture, fixturesOf, MATCH_DAYS, starsIn } from './fixtures';

/** A match of a chosen club. */
export interface PairingDay extends Fixture {
  id: string;
  /** From 1. */
  day: number;
  /** Stars: the rivals' attack and the club's own defence. */
  attack: number;
  defense: number;
  difficultyLevel?: DifficultyLevel;
  /** Of all chosen clubs' goalkeepers this day's choice is the one who plays here. */
  isEasiestDay: boolean;
}

type DayId = `day${number}`;

export interface SelectionRow {
  id: number;
  selectedTeam?: string;
  /** Empty where the row has no match. */
  [day: DayId]: Partial<PairingDay>;
}

export interface SelectionColumn {
  id: 'selectedTeam' | DayId;
  label: string | number;
}

const rowIds = [0, 1, 2];
const days = Array.from({ length: MATCH_DAYS }, (_, place) => place + 1);

/** The chosen clubs' matches day by day, and for each day the one to field a goalkeeper in. */
export function getGoalkeeperStrategyData(
  selection: readonly GoalkeeperSelectionEntry[],
  calendar: readonly CalendarMatch[],
  ratings: readonly ClubGuide[],
) {
  const starsOf = starsIn(ratings);
  // Follows `rowIds` and not the order of the selection, so entries stored as 2, 0, 1 still give
  // the rows 0, 1, 2.
  const choices = rowIds.map((rowId) => {
    const club = selection.find((entry) => entry.rowId === rowId)?.team?.name;
    const matches = fixturesOf(club, calendar).map((fixture, place): PairingDay => {
      const attack = starsOf(fixture.rivalTeam, 'attack');
      return {
        ...fixture,
        id: `${rowId}/${place}`,
        day: place + 1,
        attack,
        defense: starsOf(club ?? '', 'defense'),
        difficultyLevel: getDifficultyLevel(attack),
        isEasiestDay: false,
      };
    });
    return { rowId, club, matches };
  });

  const overviewData = days.map((day) => {
    // Rows without a match on this day drop out; when none has one, the day stays undefined.
    const easiest = easiestOf(choices.flatMap(({ matches }) => matches[day - 1] ?? []));
    return easiest && { ...easiest, isEasiestDay: true };
  });
  const rows = choices.map(({ rowId, club, matches }): SelectionRow => {
    const row: SelectionRow = { id: rowId + 1, selectedTeam: club };
    for (const day of days) {
      const match = matches[day - 1];
      // On a day without matches both ids are undefined, and spreading undefined gives the empty
      // cell.
      row[`day${day}`] =
        match?.id === overviewData[day - 1]?.id ? { ...overviewData[day - 1] } : { ...match };
    }
    return row;
  });
  const columns: SelectionColumn[] = [
    { id: 'selectedTeam', label: translation.t('pairing_label') },
    ...days.map((day): SelectionColumn => ({ id: `day${day}`, label: day })),
  ];
  return { columns, rows, overviewData };
}

function easiestOf(matches: readonly PairingDay[]): PairingDay | undefined {
  return matches.reduce<PairingDay | undefined>(
    (easiest, match) => (!easiest || isEasier(match, easiest) ? match : easiest),
    undefined,
  );
}

function isEasier(match: PairingDay, easiest: PairingDay): boolean {
  if (match.attack !== easiest.attack) return match.attack < easiest.attack;
  if (match.defense !== easiest.defense) return match.defense > easiest.defense;
  // At equal stars a later match wins by being at home: three home matches give the last row, home
  // then away the first, away then home the second.
  return match.matchLocation === 'home';
}
