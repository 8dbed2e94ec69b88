/*
 * Derives the four most recent seasons from the configured current one, for pages that offer a
 * choice of season.
 */
import appConfig from '@/config';
import type { SeasonCode } from '@/store/records/players';

interface SeasonChoice {
  name: string;
  id: SeasonCode;
}

const lastYear = Number(appConfig.currentSeason.slice(-2));
const twoDigits = (year: number) => String(year).padStart(2, '0');

/** The seasons with statistics, the newest first. */
export const seasonList: readonly SeasonChoice[] = [0, 1, 2, 3].map((yearsAgo) => {
  // With 's_24_25' as current season and yearsAgo 1, this gives '23' and '24': name '23/24', id
  // 's_23_24'.
  const years = [lastYear - yearsAgo - 1, lastYear - yearsAgo].map(twoDigits);
  return { name: years.join('/'), id: `s_${years.join('_')}` };
});
