import type { SeasonCode } from '@/store/records/players';

/** The same as the defaults of the app's settings. */
export const currentSeason: SeasonCode = 's_24_25';
export const nextSeason: SeasonCode = 's_25_26';

export const startYearOf = (season: SeasonCode) => 2000 + Number(season.slice(2, 4));
export const endYearOf = (season: SeasonCode) => 2000 + Number(season.slice(-2));

/** The seasons whose players are known, the current one first. */
export const seasons: SeasonCode[] = Array.from({ length: 6 }, (_, yearsAgo) => {
  const ends = endYearOf(currentSeason) - 2000 - yearsAgo;
  return `s_${String(ends - 1).padStart(2, '0')}_${String(ends).padStart(2, '0')}`;
});
