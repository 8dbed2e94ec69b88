import { carriedOut } from '@/api/carriedOut';
import { isFinal } from '@/api/isFinal';
import { type LeagueAddress, notifyRooms } from './notifyRooms';

/** Lets everybody in the league's room know of a change. Rejects unless it was done. */
export async function withNotice(
  league: LeagueAddress,
  change: PromiseLike<unknown>,
  /** Reads anew whether it was done, where the answer was lost. */
  isDone: () => PromiseLike<boolean>,
): Promise<void> {
  try {
    await carriedOut(change, isDone);
  } catch (error) {
    // A slow server may still do it.
    if (isFinal(error as Parameters<typeof isFinal>[0], 'mutation')) notifyRooms(league);
    throw error;
  }
  notifyRooms(league);
}
