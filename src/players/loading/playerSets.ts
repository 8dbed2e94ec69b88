import { BASE_URL } from '@/api/clients';
import appConfig from '@/config';
import { crashReporter } from '@/platform/crashReporter';
import { requestJson } from '@/platform/http';
import type { ConvertedPlayer } from '@/store/records/playerFile';
import { saveCopyOfPlayers, setActivePlayers, setAllPlayers, setMissingPlayers } from '@/store/slices/player';
import { store } from '@/store/store';
import { createStatsPerPlayer } from '../record/createStatsPerPlayer';
import { buildPlayers } from './buildPlayers';

/** Counts the changes of mind: an answer to an earlier wish comes too late. */
let wishes = 0;

/** Puts the players of the other European leagues in the place of Serie A's. After a failure those stay. */
export async function importEuroleghePlayers() {
  wishes += 1;
  const wish = wishes;
  const season = appConfig.currentSeason;
  const setMissing = (isMissing: boolean) =>
    store.dispatch(setMissingPlayers({ set: 'euroleghe', isMissing }));
  setMissing(false);
  try {
    const records = await requestJson<ConvertedPlayer[]>(`${BASE_URL}euroleghe_players`);
    const players = await buildPlayers(records, (record) =>
      createStatsPerPlayer(record, season, 'euroleghe'),
    );
    if (wish !== wishes) return;
    const { activePlayers, allPlayers } = store.getState().player;
    if (activePlayers !== 'euroleghe') store.dispatch(saveCopyOfPlayers(allPlayers));
    store.dispatch(setActivePlayers('euroleghe'));
    store.dispatch(setAllPlayers({ [season]: players }));
  } catch (error) {
    crashReporter.report('The players of the other leagues could not be loaded', error);
    if (wish === wishes) setMissing(true);
  }
}

let claims = 0;

/** For pages that show the other leagues. Serie A is back when each has called what this returns. */
export function claimEuroleghePlayers(): () => void {
  claims += 1;
  if (claims === 1) importEuroleghePlayers();
  return () => {
    claims -= 1;
    if (claims === 0) setSerieAPlayers();
  };
}

export function setSerieAPlayers() {
  wishes += 1;
  const { activePlayers, copyPlayers } = store.getState().player;
  if (activePlayers !== 'euroleghe') return;
  store.dispatch(setActivePlayers('serie-a'));
  store.dispatch(saveCopyOfPlayers(null));
  store.dispatch(setAllPlayers(copyPlayers ?? {}));
}
