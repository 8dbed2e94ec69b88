import { generalApi } from '@/api/main/generalApi';
import { isFinal } from '@/api/requestRule';
import { store } from '@/store/store';
import { type LeagueAddress, notifyRooms } from './notifyRooms';

/** Lets everybody in the league's room know of a change once it is done. Rejects unless it was. */
export async function withNotice(league: LeagueAddress, change: Promise<unknown>): Promise<void> {
  try {
    await change;
  } catch (error) {
    // It may have been done although the answer got lost, so everybody reads what holds.
    if (isFinal(error as Parameters<typeof isFinal>[0], 'mutation')) {
      store.dispatch(generalApi.util.invalidateTags(['Fantaleague', 'Fantaleagues']));
      notifyRooms(league);
    }
    throw error;
  }
  notifyRooms(league);
}
