import { mixpanel_events, trackEvent } from '@/analytics';
import type { useGetPlayerVersion } from '@/api/main/hooks';
import type { PlayersVersion } from '@/api/main/players';
import appConfig from '@/config';
import { asyncStorage } from '@/platform/asyncStorage';
import { downloadCompressedFile } from '@/platform/compressedFile';
import { crashReporter } from '@/platform/crashReporter';
import { device } from '@/platform/device';
import { documentExists } from '@/platform/documents';
import { setBlockAppForUpdate, setShowSnackbar } from '@/store/slices/appGeneral';
import { setPlayerLastUpdate } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { CURRENT_FILE, findPublished, inTurn } from './playerFiles';

export const VERSION_KEY = 'player_version';

/** Shown in Italian whatever the app's language. */
const PLAYERS_UPDATED = 'Lista Giocatori Aggiornati';

/** Asks which player file is current and fetches it if need be; the same answer tells which builds may still run. */
export async function checkPlayers(getVersion: ReturnType<typeof useGetPlayerVersion>) {
  const start = Date.now();
  try {
    const reply = await getVersion({ version: '6' }).unwrap();
    store.dispatch(setBlockAppForUpdate(isOutdated(reply)));
    await inTurn(CURRENT_FILE, () => fetchPlayers(reply.players_version));
  } catch (error) {
    console.log('get error', Date.now() - start, error);
  }
}

function isOutdated({ min_ios_build = 0, min_android_build = 0 }: PlayersVersion): boolean {
  const minimum = device.platform === 'ios' ? min_ios_build : min_android_build;
  return device.buildNumber !== null && device.buildNumber < minimum;
}

async function fetchPlayers(version: number) {
  const known = await asyncStorage.getItem(VERSION_KEY);
  if (known === String(version) && (await documentExists(CURRENT_FILE))) return;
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
  store.dispatch(setPlayerLastUpdate(Date.now()));
  store.dispatch(setShowSnackbar({ message: PLAYERS_UPDATED, withMargin: true }));
}
