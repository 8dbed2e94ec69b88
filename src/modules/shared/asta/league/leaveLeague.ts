import { readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import { store } from '@/store/store';
import type { LeagueAddress } from './notifyRooms';
import { withNotice } from './withNotice';

const { getFantaLeagues, unjoinFantateam } = generalApi.endpoints;

/** Takes the person out of the league, for everybody in its room too. Rejects unless it was done. */
export async function leaveLeague(league: LeagueAddress): Promise<void> {
  const { fantaleague_id } = league;
  const request = unjoinFantateam.initiate({ fantaleague_id }, { track: false });
  await withNotice(league, store.dispatch(request).unwrap(), async () => {
    const leagues = await readAgain(getFantaLeagues, undefined);
    return !leagues.some((own) => own.fantaleague_id === fantaleague_id);
  });
}
