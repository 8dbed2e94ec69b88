import { readAndDecompressFile } from '@/platform/compressedFile';
import { sendRequest } from '@/platform/http';
import { createTurns } from '@/platform/turns';
import { settings } from '@/settings';
import type { PlayerFileRecord } from '@/store/records/playerFile';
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

/** Nothing for a file that cannot be read or has no player in it. */
export async function readPlayers(file: string): Promise<PlayerFileRecord[] | undefined> {
  const records = await readAndDecompressFile<PlayerFileRecord[]>(file);
  if (Array.isArray(records) && records.some(Boolean)) return records;
  console.log('no players');
  return undefined;
}
