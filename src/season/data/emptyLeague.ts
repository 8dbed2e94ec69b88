import { generalApi } from '@/api/main/generalApi';
import { latestFirst } from '@/plain/rows';
import { crashReporter } from '@/platform/crashReporter';
import { setSeason } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { deleteLeague } from './deleteLeague';
import { isSynchronising } from './leagueSync';

/** In ms. Another phone may be synchronising the league: its teams come back within this time. */
export const SECOND_READING = 30_000;

const { getSeasonTeam, getSeasons } = generalApi.endpoints;

const leaguesNow = () => store.dispatch(getSeasons.initiate(undefined, { subscribe: false })).unwrap();

/**
 * A league that has lost its last team is of no use and deleted, but only one of the person's own, and only if its
 * teams are really gone: they are read once more. Another league takes its place.
 */
export async function deleteIfEmpty(season_id: string) {
  try {
    if (isSynchronising()) return;
    const options = { subscribe: false, forceRefetch: true };
    const teams = await store.dispatch(getSeasonTeam.initiate({ season_id }, options)).unwrap();
    const leagues = await leaguesNow();
    const isSelected = () => store.getState().persisted.season?.season_id === season_id;
    if (teams.length > 0 || isSynchronising() || !isSelected()) return;
    if (!leagues.some((league) => league.season_id === season_id)) return;
    await deleteLeague(season_id);
    if (!isSelected()) return;
    const [next] = latestFirst(leagues.filter((league) => league.season_id !== season_id));
    store.dispatch(setSeason(next ?? null));
  } catch (error) {
    crashReporter.report('A league without teams could not be deleted', error);
  }
}
