/*
 * Takes the current and next season from the settings and converts between season codes and years.
 */
import { settings } from '@/settings';
import type { SeasonCode } from '@/store/records/players';

export const currentSeason: SeasonCode = settings.season.current;
export const nextSeason: SeasonCode = settings.season.next;

export const startYearOf = (season: SeasonCode) => 2000 + Number(season.slice(2, 4));
export const endYearOf = (season: SeasonCode) => 2000 + Number(season.slice(-2));

/** The seasons whose players are known, the current one first. */
export const seasons: SeasonCode[] = Array.from({ length: 6 }, (_, yearsAgo) => {
  // With s_24_25 as the current season, two years ago gives 23 and so s_22_23.
  const ends = endYearOf(currentSeason) - 2000 - yearsAgo;
  return `s_${String(ends - 1).padStart(2, '0')}_${String(ends).padStart(2, '0')}`;
});
