import { readAgain } from '@/api/cachedReply';
import { made } from '@/api/carriedOut';
import { generalApi } from '@/api/main/generalApi';
import type { Season } from '@/store/records/seasons';
import { setSeason } from '@/store/slices/persisted';
import { store } from '@/store/store';

interface Wish<Body> {
  body: Body;
  send: (body: Body) => Promise<Season>;
  /** Whether a league that was not there before is the one that was asked for. */
  isMeant: (league: Season) => boolean;
}

const readLeagues = () => readAgain(generalApi.endpoints.getSeasons, undefined);
const personNow = () => store.getState().auth.user?.uid;

/**
 * Has a league made once, however often the same is tried: where the reply was lost after the work was done, the league
 * stands among the person's own.
 */
export function leagueMaker() {
  let asked: { text: string; leaguesBefore: ReadonlySet<string> } | undefined;

  return async <Body>({ body, send, isMeant }: Wish<Body>): Promise<Season> => {
    const person = personNow();
    const text = JSON.stringify(body);
    const leagues = await readLeagues();
    if (asked?.text !== text) {
      asked = { text, leaguesBefore: new Set(leagues.map(({ season_id }) => season_id)) };
    }
    const { leaguesBefore } = asked;
    const findMade = (among: readonly Season[]) =>
      among.find((league) => !leaguesBefore.has(league.season_id) && isMeant(league));

    const league = findMade(leagues) ?? (await made(send(body), async () => findMade(await readLeagues())));
    if (personNow() !== person) throw new Error('Somebody else has signed in meanwhile');
    return league;
  };
}

/** Selects a league that has just been made. Lists that were read before it show it too. */
export function openNewLeague(league: Season) {
  const { updateQueryData, invalidateTags } = generalApi.util;
  store.dispatch(
    updateQueryData('getSeasons', undefined, (leagues) => [
      league,
      ...leagues.filter(({ season_id }) => season_id !== league.season_id),
    ]),
  );
  store.dispatch(setSeason(league));
  store.dispatch(invalidateTags(['Seasons']));
}
