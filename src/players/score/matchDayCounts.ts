import type { GamestatsRow, MatchDayFigures } from '@/store/records/playerFile';

type Rows = readonly GamestatsRow[];

export function isRated({ vote, no_vote }: MatchDayFigures): boolean {
  return Boolean(vote) && !no_vote;
}

/** The rows of the `n` match days that end with `lastDay`; all rows without a last day. */
export function rowsInWindow(rows: Rows, lastDay?: number, n = 0): Rows {
  if (lastDay == null) return rows;
  return rows.filter(({ day }) => day <= lastDay && day > lastDay - n);
}

/** Matches with a rating, and matches for which the player was neither injured nor suspended. */
export function getNumberOfVoteInLastN(
  rows: Rows,
  lastDay?: number,
  n?: number,
): { numberOfVotes: number; available: number } | undefined {
  if (rows.length === 0) return undefined;
  const inside = rowsInWindow(rows, lastDay, n);
  return {
    numberOfVotes: inside.filter(isRated).length,
    available: inside.filter(({ state }) => state !== 'infortunato' && state !== 'squalificato').length,
  };
}

/** The sum of a figure or, with a value, the number of matches in which the figure has that value. */
export function getTotGamePerProp(
  rows: Rows,
  figure: keyof MatchDayFigures,
  value?: string | number | null,
  lastDay?: number,
  n?: number,
): number | undefined {
  if (lastDay != null && rows.length === 0) return undefined;
  const inside = rowsInWindow(rows, lastDay, n);
  if (value != null && value !== '') return inside.filter((row) => row[figure] === value).length;
  return inside.reduce((sum, row) => sum + (Number(row[figure]) || 0), 0);
}

const FULL_TIME = 90;

/** Minutes on the pitch; none when the player has no row in the window. */
export function getMinPlayed(rows: Rows, lastDay: number | undefined, n: number): number | undefined {
  if (lastDay == null) return undefined;
  const inside = rowsInWindow(rows, lastDay, n).filter(({ state }) => state);
  if (inside.length === 0) return undefined;
  return inside.reduce((sum, row) => sum + minutesOf(row), 0);
}

function minutesOf({ state, sub_in, sub_out }: MatchDayFigures): number {
  const end = sub_out ?? FULL_TIME;
  if (state === 'titolare') return end;
  // Whoever comes on in added time has a minute after the end.
  return state === 'entrato' ? Math.max(0, end - (sub_in ?? end)) : 0;
}

/** Matches up to `lastDay` without the mark for a missing rating that meet the condition. */
function countUpTo(rows: Rows, lastDay: number | undefined, meets: (row: GamestatsRow) => boolean): number {
  if (lastDay == null) return 0;
  return rows.filter((row) => row.day >= 1 && row.day <= lastDay && !row.no_vote && meets(row)).length;
}

export function getMatchOverVote(rows: Rows, threshold: number, lastDay?: number): number {
  return countUpTo(rows, lastDay, ({ vote }) => (vote ?? 0) >= threshold);
}

export function getMatchWithBonus(rows: Rows, lastDay?: number): number {
  return countUpTo(rows, lastDay, ({ gol_fatti, ass, rigori_fatti, rigori_parati }) =>
    [gol_fatti, ass, rigori_fatti, rigori_parati].some((count) => (count ?? 0) > 0),
  );
}

/** A match whose cards are unknown does not count. */
export function getMatchWithoutCartellini(rows: Rows, lastDay?: number): number {
  return countUpTo(rows, lastDay, ({ amm, esp }) => amm === 0 && esp === 0);
}

export function getCleanSheets(rows: Rows): number {
  return rows.filter((row) => isRated(row) && !row.gol_subiti).length;
}

/** Whether the player was injured on all of the three match days that end with `day`. */
export function checkIfWasInjured(rows: Rows, day: number): boolean {
  return getTotGamePerProp(rows, 'state', 'infortunato', day, 3) === 3;
}
