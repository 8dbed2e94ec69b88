import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { useJoinFindFantaLeague, useRemoveUserFromLeague } from '@/api/main/auctionHooks';
import { generalApi } from '@/api/main/generalApi';
import { withNotice } from '@/modules/shared/asta/league/withNotice';
import type { FindFantaLeague } from '@/store/records/auctions';
import { isMemberOf } from './list/boardLeague';

/** Who is in a public league. Both reject unless it was done. */
export function useMemberships() {
  const joinLeague = useJoinFindFantaLeague();
  const removeUser = useRemoveUserFromLeague();
  return {
    join: (league: FindFantaLeague) => {
      const { find_fanta_league_id } = league;
      const isIn = async () => Boolean(await readOwn(find_fanta_league_id));
      return withRoom(league, joinLeague({ find_fanta_league_id }).unwrap(), isIn);
    },
    /** The organiser puts a member out, or a member leaves. */
    remove: (league: FindFantaLeague, user_id: string) => {
      const { find_fanta_league_id } = league;
      async function isOut() {
        const present = await readOwn(find_fanta_league_id);
        return !present || !isMemberOf(present, user_id);
      }
      return withRoom(league, removeUser({ find_fanta_league_id, user_id }).unwrap(), isOut);
    },
  };
}

/** The league as it is now; undefined unless the person is one of its members. */
async function readOwn(find_fanta_league_id: string): Promise<FindFantaLeague | undefined> {
  const leagues = await readAgain(generalApi.endpoints.getMyLeagues, undefined);
  return leagues.find((league) => league.find_fanta_league_id === find_fanta_league_id);
}

/** The auction of a public league has a room, where members may already sit. */
const withRoom = (
  { fantaleague }: FindFantaLeague,
  change: Promise<unknown>,
  isDone: () => Promise<boolean>,
) => (fantaleague ? withNotice(fantaleague, change, isDone) : carriedOut(change, isDone));
