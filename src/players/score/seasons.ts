import appConfig from '@/config';
import type { GamestatsRow } from '@/store/records/playerFile';
import type { SeasonCode } from '@/store/records/players';

/** How many match days a season has at least: all of them once it is over, and none before it begins. */
export function nGiornate(season: SeasonCode): number | undefined {
  if (season === appConfig.currentSeason) return 2;
  // Codes sort by year.
  return season < appConfig.currentSeason ? 38 : undefined;
}

/** The match days to count back from for figures over the last few; none for a season to come. */
export function getNumGiornate(
  rows: readonly Pick<GamestatsRow, 'day' | 'season'>[],
  season?: SeasonCode,
): number | undefined {
  const least = season && nGiornate(season);
  if (!least) return undefined;
  return rows.reduce((last, row) => (row.season === season ? Math.max(last, row.day) : last), least);
}

/** The year in which a season ends: "2025" for "s_24_25". */
export function getShortSeason(season: SeasonCode): string {
  return `20${season.slice(-2)}`;
}
