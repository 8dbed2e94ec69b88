import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { GameRefusal } from '@/api/game/refusal';
import { useConfirmLeague, useJoinFindFantaLeague, useRemoveUserFromLeague } from '@/api/main/auctionHooks';
import { generalApi } from '@/api/main/generalApi';
import { translation } from '@/i18n';
import { withNotice } from '@/modules/shared/asta/league/withNotice';
import { useAppSelector } from '@/store/hooks';
import type { FindFantaLeague } from '@/store/records/auctions';
import { selectCurrentUser } from '@/store/slices/auth';
import { isMemberOf, takesMembers } from './list/boardLeague';

const { getFindFantaLeague, getMyLeagues } = generalApi.endpoints;

/** Who is in a public league, and until when others can join. All reject unless it was done. */
export function useMemberships() {
  const uid = useAppSelector(selectCurrentUser)?.uid ?? '';
  const joinLeague = useJoinFindFantaLeague();
  const confirmLeague = useConfirmLeague();
  const removeUser = useRemoveUserFromLeague();
  return {
    join: (league: FindFantaLeague) => {
      const { find_fanta_league_id } = league;
      async function isIn() {
        const present = await readAgain(getFindFantaLeague, { find_fanta_league_id });
        if (present && isMemberOf(present, uid)) return true;
        if (present && takesMembers(present)) return false;
        throw new GameRefusal(translation.t('league_closed_text'));
      }
      return withRoom(league, joinLeague({ find_fanta_league_id }).unwrap(), isIn);
    },
    /** The organiser closes the league to others. */
    confirm: (league: FindFantaLeague) => {
      const { find_fanta_league_id } = league;
      const isConfirmed = async () =>
        Boolean((await readAgain(getFindFantaLeague, { find_fanta_league_id }))?.confirmed);
      return withRoom(league, confirmLeague({ find_fanta_league_id }).unwrap(), isConfirmed);
    },
    /** The organiser puts a member out, or a member leaves. */
    remove: (league: FindFantaLeague, user_id: string) => {
      const { find_fanta_league_id } = league;
      async function isOut() {
        const leagues = await readAgain(getMyLeagues, undefined);
        const present = leagues.find((own) => own.find_fanta_league_id === find_fanta_league_id);
        return !present || !isMemberOf(present, user_id);
      }
      return withRoom(league, removeUser({ find_fanta_league_id, user_id }).unwrap(), isOut);
    },
  };
}

/** The auction of a public league has a room, where members may already sit. */
const withRoom = (
  { fantaleague }: FindFantaLeague,
  change: Promise<unknown>,
  isDone: () => Promise<boolean>,
) => (fantaleague ? withNotice(fantaleague, change, isDone) : carriedOut(change, isDone));
