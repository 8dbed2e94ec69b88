/*
 * Brings the current season from its local file into the store. Reading takes its turn with
 * downloads of the same file; building happens after that turn, so loads can overlap there.
 */
import appConfig from '@/config';
import { asyncStorage } from '@/platform/asyncStorage';
import { updateAllPlayers } from '@/store/slices/player';
import { store } from '@/store/store';
import { buildSeason } from './buildPlayers';
import { isOfAnotherSeason, UNREADABLE, VERSION_KEY } from './checkPlayers';
import { CURRENT_FILE, inTurn, readPlayers } from './playerFiles';

let latestLoad = 0;

/** Fills the store with the current season's players from their local file. The last of overlapping loads counts. */
export async function loadCurrentPlayers() {
  latestLoad += 1;
  const load = latestLoad;
  const records = await inTurn(CURRENT_FILE, readRecords);
  if (!records) return;
  const season = appConfig.currentSeason;
  const players = await buildSeason(records, season);
  // An older load that finishes late no longer has the latest number and is dropped.
  if (load === latestLoad) store.dispatch(updateAllPlayers({ season, players: { [season]: players } }));
}

async function readRecords() {
  if (await isOfAnotherSeason()) return undefined;
  const records = await readPlayers(CURRENT_FILE);
  // The stored version no longer matches, so the next check downloads again.
  if (!records) await asyncStorage.setItem(VERSION_KEY, UNREADABLE);
  return records;
}
