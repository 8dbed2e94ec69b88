import { useJoinFindFantaLeague, useRemoveUserFromLeague } from '@/api/main/auctionHooks';
import { notifyRooms } from '@/modules/shared/asta/league/notifyRooms';
import type { FindFantaLeague } from '@/store/records/auctions';

/** Who is in a public league. Both reject unless it was done. */
export function useMemberships() {
  const joinLeague = useJoinFindFantaLeague();
  const removeUser = useRemoveUserFromLeague();
  return {
    join: (league: FindFantaLeague) =>
      thenTellRooms(league, joinLeague({ find_fanta_league_id: league.find_fanta_league_id }).unwrap()),
    /** The organiser puts a member out, or a member leaves. */
    remove: (league: FindFantaLeague, user_id: string) =>
      thenTellRooms(
        league,
        removeUser({ find_fanta_league_id: league.find_fanta_league_id, user_id }).unwrap(),
      ),
  };
}

async function thenTellRooms({ fantaleague }: FindFantaLeague, change: Promise<unknown>): Promise<void> {
  try {
    await change;
  } finally {
    // Also after a refusal: it may only be the answer that got lost, and the league's record tells.
    if (fantaleague) notifyRooms(fantaleague);
  }
}
