import type { SeasonCode } from '@/store/records/players';
import { lastDay, type Season } from '../season';
import { currentSeason } from './seasonCodes';

/** The match days that are over. */
export function daysOver(season: SeasonCode, calendar: Season): number {
  const nextDay = season === currentSeason ? calendar.nextDay() : 0;
  return nextDay === 0 ? lastDay : nextDay - 1;
}

/** The first version of a player file is there before the season; each match day brings another. */
export const daysInVersion = (version: number) => version - 1;
export const newestVersion = (season: SeasonCode, calendar: Season) => daysOver(season, calendar) + 1;
