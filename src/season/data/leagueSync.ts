import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { generalApi } from '@/api/main/generalApi';
import { lambdaApi } from '@/api/serverless/lambdaApi';
import type { LeagueImport } from '@/api/serverless/outsideLeagues';
import type { Season } from '@/store/records/seasons';
import { store } from '@/store/store';

const { importOutsideLeague, resyncOutsideLeague } = lambdaApi.endpoints;

let underWay = 0;

/** Whether this phone has the teams of a league brought over now, so that one may be without them for a while. */
export const isSynchronising = () => underWay > 0;

/** Goes on when the page that asked for it has been left. */
async function synchronise<Reply>(request: () => Promise<Reply>): Promise<Reply> {
  underWay += 1;
  try {
    return await request();
  } finally {
    underWay -= 1;
  }
}

export const importLeague = (league: LeagueImport): Promise<Season> =>
  synchronise(() => store.dispatch(importOutsideLeague.initiate(league, { track: false })).unwrap());

async function lastChangeOf(season_id: string) {
  const leagues = await readAgain(generalApi.endpoints.getSeasons, undefined);
  return leagues.find((league) => league.season_id === season_id)?.updated_at;
}

/** Brings an imported league's rosters up to date. They are read again in any case: a request may go on by itself. */
export async function resyncLeague(season_id: string, revidazurid_lega_id: string): Promise<void> {
  const league = { seasonId: season_id, revidazurid_lega_id };
  try {
    await synchronise(async () => {
      const before = await lastChangeOf(season_id);
      const request = store.dispatch(resyncOutsideLeague.initiate(league, { track: false }));
      await carriedOut(request.unwrap(), async () => (await lastChangeOf(season_id)) !== before);
    });
  } finally {
    store.dispatch(generalApi.util.invalidateTags(['SeasonsTeams']));
  }
}
