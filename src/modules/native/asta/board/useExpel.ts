import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { generalApi } from '@/api/main/generalApi';
import { useKickPlayer } from '@/api/main/hooks';
import { useAppSelector } from '@/store/hooks';
import type { Fantateam } from '@/store/records/auctions';
import { useRoom } from '../RoomContext';

/** Puts whoever holds the team out of the open league. Rejects unless it was done. */
export function useExpel() {
  const kickPlayer = useKickPlayer();
  const { line } = useRoom();
  const fantaleague_id = useAppSelector(({ asta }) => asta.asta?.fantaleague_id) ?? '';

  return async ({ fantateam_id, user_id }: Fantateam): Promise<void> => {
    async function isOut() {
      const league = await readAgain(generalApi.endpoints.getFantaleague, { fantaleague_id });
      const team = league.fantateams?.find((other) => other.fantateam_id === fantateam_id);
      return team !== undefined && team.user_id !== user_id;
    }
    try {
      await carriedOut(kickPlayer({ fantaleague_id, team_id: fantateam_id }).unwrap(), isOut);
    } finally {
      // Also after a failure: a slow server may still do it.
      line.updateAuctionLastUpdate();
    }
  };
}
