import type { useGetExtraPlayerStats } from '@/api/main/hooks';
import { asyncStorage } from '@/platform/asyncStorage';
import { downloadCompressedFile } from '@/platform/compressedFile';
import { crashReporter } from '@/platform/crashReporter';
import { documentExists } from '@/platform/documents';
import { parseJson } from '@/platform/json';
import type { PlayerWithStats, SeasonCode } from '@/store/records/players';
import { updateAllPlayers } from '@/store/slices/player';
import { store } from '@/store/store';
import { buildSeason } from './buildPlayers';
import { findPublished, inTurn, pastFile, readPlayers } from './playerFiles';

const VERSIONS_KEY = 'player_versions';

interface StoredVersions {
  serie_a?: Record<SeasonCode, number>;
}

interface PastSeason {
  season: SeasonCode;
  /** Absent when nobody could tell: then the local file has to do. */
  version?: number;
  getExtraPlayers: ReturnType<typeof useGetExtraPlayerStats>;
}

/** Who wants a season that is being loaded; each is called if it cannot be had. */
type Waiting = Set<() => void>;

const loading = new Map<SeasonCode, Waiting>();
/** The versions that were loaded to the last player since the app started. */
const complete = new Map<SeasonCode, number | undefined>();

/**
 * Puts an earlier season's players into the store, once for all who want them. `leave` is called if they cannot be
 * had. Returns how to lose interest.
 */
export function requestPastPlayers(request: PastSeason, leave: () => void) {
  const { season, version } = request;
  if (isLoaded(season) && complete.has(season) && complete.get(season) === version) return () => {};
  const waiting = loading.get(season) ?? load(request);
  const interest = () => leave();
  waiting.add(interest);
  return () => void waiting.delete(interest);
}

function load(request: PastSeason): Waiting {
  const waiting: Waiting = new Set();
  loading.set(request.season, waiting);
  loadPastPlayers(request, waiting).finally(() => loading.delete(request.season));
  return waiting;
}

const isLoaded = (season: SeasonCode) => store.getState().player.allPlayers[season] !== undefined;

/** Those of the season's file, then those whom the file lacks. */
async function loadPastPlayers({ season, version, getExtraPlayers }: PastSeason, waiting: Waiting) {
  const isWanted = () => waiting.size > 0;
  const show = (players: PlayerWithStats[]) => {
    if (isWanted()) store.dispatch(updateAllPlayers({ season, players: { [season]: players } }));
  };
  const records = await inTurn(VERSIONS_KEY, async () => {
    if (version !== undefined) await updateFile(season, version);
    return readRecords(season);
  });
  if (!records) {
    if (!isLoaded(season)) for (const leave of [...waiting]) leave();
    return;
  }
  const players = await buildSeason(records, season);
  show(players);
  try {
    const missing = await getExtraPlayers({ season, league: 'serie_a' }).unwrap();
    show([...players, ...(await buildSeason(missing, season, true))]);
    if (isWanted()) complete.set(season, version);
  } catch (error) {
    crashReporter.report('The players missing from the file could not be loaded', error);
  }
}

async function readRecords(season: SeasonCode) {
  const records = await readPlayers(pastFile(season));
  // Next time the file is fetched again.
  if (!records) await saveVersion(season, undefined);
  return records;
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
