import { isShut } from '@/api/isShut';
import { saveCorrectedBudgets } from '@/modules/shared/asta/league/saveTeams';
import { correctPurchases } from '@/modules/shared/asta/line/correctPurchases';
import { getNewBudgets, getNewPurchases } from '@/modules/shared/asta/rosters/editor/getNewPurchases';
import type { Rosters } from '@/modules/shared/asta/rosters/editor/rostersOf';
import { inTime } from '@/platform/inTime';
import type { AuctionLeague } from '@/store/records/auctions';
import { forgetStarted, keepStarted } from './startedSave';

/** How long the administrator waits for an answer, in ms. */
const LONGEST_WAIT = 10_000;

/** Rosters as the administrator has confirmed them, on their way to the room and to the services. */
export interface RosterSave {
  fantaleague_id: string;
  rosters: Rosters;
  /**
   * Writes all of it, after a failure what is still to be written. Rejects when there is no answer in time; what is
   * under way then goes on, and a further call waits for that.
   */
  finish(): Promise<void>;
}

let unfinished: RosterSave | null = null;

/** What has been written in part: until the rest is, a team lacks the player or the credits for him. */
export const unfinishedSave = (fantaleague_id?: string): RosterSave | null =>
  unfinished?.fantaleague_id === fantaleague_id ? unfinished : null;

/** Settles now what is to be written: the sales that go on arriving, and the first half of the save, change the rosters. */
export function openSave(rosters: Rosters, league: AuctionLeague): RosterSave {
  const { fantaleague_id } = league;
  const purchases = getNewPurchases(rosters, league);
  const budgets = getNewBudgets(rosters, league);
  let writing: Promise<void> | null = null;
  let arePurchasesWritten = Object.keys(purchases).length === 0;

  function end() {
    unfinished = null;
    forgetStarted();
  }

  function giveUp(error: unknown): never {
    end();
    throw error;
  }

  async function write(): Promise<void> {
    unfinished = save;
    keepStarted(league, purchases, budgets);
    // Once only: a purchase that is deleted before the rest is written has to stay deleted.
    if (!arePurchasesWritten) {
      const outcome = await correctPurchases(league, rosters.purchases, purchases);
      // Refused as a whole, so nothing has changed.
      if (outcome === 'refused') giveUp(new Error('The room has other purchases by now'));
      // They may be there all the same: the credits for them must not be given up.
      if (outcome !== 'written') throw new Error('The room has not answered');
      arePurchasesWritten = true;
    }
    await saveCorrectedBudgets(fantaleague_id, budgets, league.fantateams).catch((error) => {
      if (isShut(error)) giveUp(error);
      throw error;
    });
    end();
  }

  const save: RosterSave = {
    fantaleague_id,
    rosters,
    finish() {
      writing ??= write().catch((error) => {
        writing = null;
        throw error;
      });
      return inTime(writing, LONGEST_WAIT);
    },
  };
  return save;
}
