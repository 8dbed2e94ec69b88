import type { useGetExtraPlayerStats } from '@/api/main/hooks';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { asyncStorage } from '@/platform/asyncStorage';
import { downloadCompressedFile, readAndDecompressFile } from '@/platform/compressedFile';
import { crashReporter } from '@/platform/crashReporter';
import { documentExists } from '@/platform/documents';
import { parseJson } from '@/platform/json';
import type { PlayerFileRecord } from '@/store/records/playerFile';
import type { PlayerWithStats, SeasonCode } from '@/store/records/players';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { setSeasonSelected } from '@/store/slices/persisted';
import { updateAllPlayers } from '@/store/slices/player';
import { store } from '@/store/store';
import { buildSeason } from './buildPlayers';
import { findPublished, inTurn, pastFile } from './playerFiles';

const VERSIONS_KEY = 'player_versions';

interface StoredVersions {
  serie_a?: Record<SeasonCode, number>;
}

interface PastSeason {
  season: SeasonCode;
  /** Absent when nobody could tell: then the local file has to do. */
  version?: number;
  getExtraPlayers: ReturnType<typeof useGetExtraPlayerStats>;
  /** Asked before the store is changed: a later run for the same season takes over. */
  isWanted: () => boolean;
}

/** Puts an earlier season's players into the store: those of its file, then those whom the file lacks. */
export async function loadPastPlayers({ season, version, getExtraPlayers, isWanted }: PastSeason) {
  const show = (players: PlayerWithStats[]) => {
    if (isWanted()) store.dispatch(updateAllPlayers({ season, players: { [season]: players } }));
  };
  const records = await inTurn(VERSIONS_KEY, async () => {
    if (version !== undefined) await updateFile(season, version);
    return readRecords(season);
  });
  if (!records) {
    if (isWanted() && !store.getState().player.allPlayers[season]) leavePast();
    return;
  }
  const players = await buildSeason(records, season);
  show(players);
  try {
    const missing = await getExtraPlayers({ season, league: 'serie_a' }).unwrap();
    show([...players, ...(await buildSeason(missing, season, true))]);
  } catch (error) {
    crashReporter.report('The players missing from the file could not be loaded', error);
  }
}

/** Pages would wait for the season for ever. Whoever chooses it again has its file fetched again. */
function leavePast() {
  store.dispatch(setSeasonSelected({ season: appConfig.currentSeason }));
  store.dispatch(setShowSnackbar({ message: translation.t('action_failed_text'), failed: true }));
}

async function readRecords(season: SeasonCode) {
  const records = await readAndDecompressFile<PlayerFileRecord[]>(pastFile(season));
  if (Array.isArray(records)) return records;
  console.log('no players');
  // Next time the file is fetched again.
  await saveVersion(season, undefined);
  return undefined;
}

/** After a failure the local file stays, and so does its version. */
async function updateFile(season: SeasonCode, version: number) {
  const start = Date.now();
  try {
    const versions = await readVersions();
    const file = pastFile(season);
    if (versions.serie_a?.[season] === version && (await documentExists(file))) return;
    await downloadCompressedFile(await findPublished(season, version), file);
    await saveVersion(season, version);
    console.log('salvato', Date.now() - start);
  } catch (error) {
    crashReporter.report('An earlier season’s file could not be had', error);
  }
}

async function saveVersion(season: SeasonCode, version: number | undefined) {
  const versions = await readVersions();
  const serie_a = { ...versions.serie_a, [season]: version };
  await asyncStorage.setItem(VERSIONS_KEY, JSON.stringify({ ...versions, serie_a }));
}

async function readVersions(): Promise<StoredVersions> {
  const text = await asyncStorage.getItem(VERSIONS_KEY);
  try {
    return (parseJson(text ?? '{}') as StoredVersions | null) ?? {};
  } catch {
    return {};
  }
}
