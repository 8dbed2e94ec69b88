/*
 * Sends the deletion and passes carriedOut a check beside it: the list of leagues is read again,
 * and the league counts as deleted if its id is missing there.
 */
import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { generalApi } from '@/api/main/generalApi';
import { store } from '@/store/store';

const { deleteSeason, getSeasons } = generalApi.endpoints;

/** Rejects when the league is still there. */
export async function deleteLeague(season_id: string): Promise<void> {
  const request = store.dispatch(deleteSeason.initiate({ season_id }, { track: false }));
  await carriedOut(request.unwrap(), async () => {
    const leagues = await readAgain(getSeasons, undefined);
    return !leagues.some((league) => league.season_id === season_id);
  });
}
