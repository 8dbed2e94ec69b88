import { sendRequest } from '@/platform/http';
import { createTurns } from '@/platform/turns';
import { settings } from '@/settings';
import type { SeasonCode } from '@/store/records/players';
import { getShortSeason } from '../score/seasons';

export const CURRENT_FILE = 'players.gz';
export const pastFile = (season: SeasonCode) => `serie_a_${season}.gz`;

/** For whatever reads or replaces one of the files. */
export const inTurn = createTurns();

/** Where a season's file is to be found. Rejects when that version is not published. */
export async function findPublished(season: SeasonCode, version: number): Promise<string> {
  const url = `${settings.contentUrl}players/serie_a/${getShortSeason(season)}/version_${version}.gz`;
  await sendRequest(url, { method: 'HEAD' });
  return url;
}
