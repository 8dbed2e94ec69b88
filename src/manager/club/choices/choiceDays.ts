/*
 * Holds the rules for match days with a choice: which days there are, which record belongs to a
 * day, and what state a day is in.
 */
import type { BRVChoice } from '@/api/game/challenges';

export const LAST_CHOICE_DAY = 38;

/**
 * The position counts from 0, so adding 1 gives the days 1 to 38.
 */
export const choiceDays = Array.from({ length: LAST_CHOICE_DAY }, (_, before) => before + 1);

/**
 * Undefined both while the list or the day is unknown and when no record has that day.
 */
export const choiceOf = (choices: readonly BRVChoice[] | undefined, day: number | undefined) =>
  choices?.find((choice) => choice.day === day);

export type DayState = 'locked' | 'open' | 'done';

/** Nothing while the game's day is unknown. */
export function dayState(day: number, today: number | undefined, choice?: BRVChoice): DayState | undefined {
  // This must come first: a comparison with undefined is false, so an unknown day would otherwise
  // pass as open or done.
  if (today === undefined) return undefined;
  if (day > today) return 'locked';
  // A past day without a confirmed choice stays open; there is no state for a missed one.
  return choice?.choice_selected ? 'done' : 'open';
}
