import { mixpanel_events, trackEvent } from '@/analytics';
import { generalApi } from '@/api/main/generalApi';
import type { PlayersVersion } from '@/api/main/players';
import appConfig from '@/config';
import { asyncStorage } from '@/platform/asyncStorage';
import { downloadCompressedFile } from '@/platform/compressedFile';
import { crashReporter } from '@/platform/crashReporter';
import { device } from '@/platform/device';
import { documentExists } from '@/platform/documents';
import { setBlockAppForUpdate, setShowSnackbar } from '@/store/slices/appGeneral';
import { setPlayerLastUpdate } from '@/store/slices/persisted';
import { setMissingPlayers } from '@/store/slices/player';
import { store } from '@/store/store';
import { CURRENT_FILE, findPublished, inTurn } from './playerFiles';

export const VERSION_KEY = 'player_version';
const SEASON_KEY = 'player_season';
/** No published version: the next check fetches the file again. */
export const UNREADABLE = '0';

/** Shown in Italian whatever the app's language. */
const PLAYERS_UPDATED = 'Lista Giocatori Aggiornati';

/** Asks which player file is current and fetches it if need be; the same answer tells which builds may still run. */
export async function checkPlayers() {
  const start = Date.now();
  try {
    const request = generalApi.endpoints.getPlayersVersion.initiate({ version: '6' }, { track: false });
    const reply = await store.dispatch(request).unwrap();
    store.dispatch(setBlockAppForUpdate(isOutdated(reply)));
    await inTurn(CURRENT_FILE, () => fetchPlayers(reply.players_version));
  } catch (error) {
    console.log('get error', Date.now() - start, error);
  }
  const version = await readVersion().catch(() => undefined);
  store.dispatch(setMissingPlayers({ set: 'serie-a', isMissing: !version }));
}

/** None where an earlier version of the app has fetched the file. */
const readSeason = () => asyncStorage.getItem(SEASON_KEY);

/** Such a file is of no use: its averages would stand under the name of the new season. */
export async function isOfAnotherSeason(): Promise<boolean> {
  const season = await readSeason();
  return Boolean(season) && season !== appConfig.currentSeason;
}

/** The local file's; none without a file of this season that can be read. */
async function readVersion(): Promise<string | undefined> {
  if (await isOfAnotherSeason()) return undefined;
  const version = await asyncStorage.getItem(VERSION_KEY);
  return version && version !== UNREADABLE && (await documentExists(CURRENT_FILE)) ? version : undefined;
}

function isOutdated({ min_ios_build = 0, min_android_build = 0 }: PlayersVersion): boolean {
  const minimum = device.platform === 'ios' ? min_ios_build : min_android_build;
  return device.buildNumber !== null && device.buildNumber < minimum;
}

async function fetchPlayers(version: number) {
  const isThisSeason = (await readSeason()) === appConfig.currentSeason;
  const earlier = await readVersion();
  if (isThisSeason && earlier === String(version)) return;
  const url = await findPublished(appConfig.currentSeason, version);
  try {
    await downloadCompressedFile(url, CURRENT_FILE);
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    trackEvent(mixpanel_events.error_getting_players, { error: message });
    crashReporter.report('The players’ file could not be had', error);
    return;
  }
  await asyncStorage.setItem(VERSION_KEY, String(version));
  await asyncStorage.setItem(SEASON_KEY, appConfig.currentSeason);
  store.dispatch(setPlayerLastUpdate(Date.now()));
  // It goes with matches that have been played since the last one.
  store.dispatch(generalApi.util.invalidateTags(['NextMatches', 'PlayedMatches']));
  // The first list is no news.
  if (earlier) store.dispatch(setShowSnackbar({ message: PLAYERS_UPDATED, withMargin: true, isAside: true }));
}
