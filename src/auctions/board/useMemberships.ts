import { useJoinFindFantaLeague, useRemoveUserFromLeague } from '@/api/main/auctionHooks';
import { withNotice } from '@/modules/shared/asta/league/withNotice';
import type { FindFantaLeague } from '@/store/records/auctions';

/** Who is in a public league. Both reject unless it was done. */
export function useMemberships() {
  const joinLeague = useJoinFindFantaLeague();
  const removeUser = useRemoveUserFromLeague();
  return {
    join: (league: FindFantaLeague) =>
      withRoom(league, joinLeague({ find_fanta_league_id: league.find_fanta_league_id }).unwrap()),
    /** The organiser puts a member out, or a member leaves. */
    remove: (league: FindFantaLeague, user_id: string) =>
      withRoom(league, removeUser({ find_fanta_league_id: league.find_fanta_league_id, user_id }).unwrap()),
  };
}

/** The auction of a public league has a room, where members may already sit. */
const withRoom = ({ fantaleague }: FindFantaLeague, change: Promise<unknown>) =>
  fantaleague ? withNotice(fantaleague, change) : change;
