import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import type { Friendship } from '@/store/records/game';

/** Asks the server for such a friendship: without an answer nothing else tells what has become of a request. */
export async function isListed(isMeant: (friendship: Friendship) => boolean): Promise<boolean> {
  const friendships = await readAgain(gameApi.endpoints.getFriendships, undefined).catch(() => []);
  return friendships.some(isMeant);
}
