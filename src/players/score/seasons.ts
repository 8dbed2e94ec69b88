import type { GamestatsRow } from '@/store/records/playerFile';
import type { SeasonCode } from '@/store/records/players';

/** How many match days a season has at least. */
export const nGiornate: Readonly<Record<SeasonCode, number | undefined>> = {
  s_24_25: 2,
  s_23_24: 38,
  s_22_23: 38,
  s_21_22: 38,
  s_20_21: 38,
  s_19_20: 38,
};

/** The match days to count back from for figures over the last few; none for a season that is not listed. */
export function getNumGiornate(
  rows: readonly Pick<GamestatsRow, 'day' | 'season'>[],
  season?: SeasonCode,
): number | undefined {
  const least = season && nGiornate[season];
  if (!least) return undefined;
  return rows.reduce((last, row) => (row.season === season ? Math.max(last, row.day) : last), least);
}

/** The year in which a season ends: "2025" for "s_24_25". */
export function getShortSeason(season: SeasonCode): string {
  return `20${season.slice(-2)}`;
}
