import type { TeamChanges } from '@/modules/shared/asta/league/saveTeams';
import { areWritten, type ChangeTimes, timesOf } from '@/modules/shared/asta/rosters/editor/areWritten';
import type { PurchaseChanges } from '@/modules/shared/asta/rosters/editor/getNewPurchases';
import { noEdits, type RosterEdits } from '@/modules/shared/asta/rosters/editor/RosterEdits';
import { crashReporter } from '@/platform/crashReporter';
import { parseJson } from '@/platform/json';
import { storage } from '@/platform/storage';
import type { AuctionLeague } from '@/store/records/auctions';
import { store } from '@/store/store';

const KEY = 'started_rosters';

/** What the next start of the app needs to see how far a save of rosters has come. */
interface StartedSave {
  fantaleague_id: string;
  sales: ChangeTimes;
  /** By `fantateam_id`. */
  budgets: Record<string, { from: number; to: number }>;
}

/** The room takes the sales at once, the services the budgets after them: in between the app may end. */
export function keepStarted(league: AuctionLeague, purchases: PurchaseChanges, budgets: TeamChanges) {
  const changed = league.fantateams.flatMap(({ fantateam_id, max_credits: from }) => {
    const to = budgets[fantateam_id]?.max_credits;
    return to === undefined ? [] : [[fantateam_id, { from, to }]];
  });
  if (changed.length === 0) return;
  const { fantaleague_id } = league;
  const started = {
    fantaleague_id,
    sales: timesOf(purchases),
    budgets: Object.fromEntries(changed),
  } satisfies StartedSave;
  try {
    storage.set(KEY, JSON.stringify(started));
  } catch (error) {
    crashReporter.report('A started save of rosters could not be kept', error);
  }
}

export const forgetStarted = () => storage.remove(KEY);

/**
 * What is still to be saved of rosters that were confirmed when the app ended: the budgets that the services have not
 * got, unless somebody has changed them since. Null when there is nothing, or no room is open.
 */
export function cutOffEdits(): RosterEdits | null {
  const { asta, purchases } = store.getState();
  const record = storage.getString(KEY);
  if (!record || !asta.asta || !purchases.purchases) return null;
  const started = parseJson(record) as StartedSave;
  const { fantaleague_id, fantateams } = asta.asta;
  if (started.fantaleague_id !== fantaleague_id || !areWritten(started.sales, purchases.purchases))
    return null;
  const missing = fantateams.flatMap(({ fantateam_id, max_credits }) => {
    const budget = started.budgets[fantateam_id];
    return budget?.from === max_credits ? [[fantateam_id, budget.to - budget.from]] : [];
  });
  return missing.length > 0 ? { ...noEdits, credits: Object.fromEntries(missing) } : null;
}
